import { put } from 'typed-redux-saga';
import { resetMockDataAction } from '@/core/demo/actions';
import { startDemo } from '@/core/demo/startDemo';
import { withLoadingModal } from '@/ui/modals/withLoadingModal';
import type { setMockRegistryFlowLoading } from '../actions';
import { checkPolicy } from '../checks/checkPolicy';
import { openSignUp } from '../checks/endings';

/** An agent shows the sign-up by policy. */
export function* setMockRegistryFlow({
  payload: { agentId },
}: ReturnType<typeof setMockRegistryFlowLoading>) {
  if (!(yield* startDemo(agentId))) return;
  yield* withLoadingModal(function* () {
    const ending = yield* checkPolicy('toRegister');
    if (ending !== openSignUp) yield* put(resetMockDataAction());
    return ending;
  });
}
