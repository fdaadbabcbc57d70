import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { getUserByUserCodeLoadingAction } from '@/access/actions/customer';
import { postLoginError, postLoginSuccess } from '@/access/actions/login';
import { getMockDataErrorAction, getMockDataSuccessAction, type StartDemoAction } from '@/core/demo/actions';
import { RESET_MOCK_DATA } from '@/core/demo/actionTypes';
import { getIsRegFlow } from '@/core/demo/selectors';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { untilInterrupted } from '@/core/workers/untilInterrupted';
import { fetchDemo } from './fetchDemo';

/**
 * Loads the demo data for an agent, then signs them in, unless they demonstrate the recovery or the sign-up.
 */
export function* loadDemo({ payload }: StartDemoAction): SagaGenerator<void> {
  const signsIn = !(yield* select(getIsRegFlow));
  const demo = yield* untilInterrupted(fetchDemo(payload.agentId), RESET_MOCK_DATA);

  if ('failure' in demo) {
    yield* put(getMockDataErrorAction());
    if (signsIn) yield* put(postLoginError());
    navigateTo(Screens.error, { title: demo.failure });
    return;
  }

  yield* put(getMockDataSuccessAction(demo));
  if (signsIn) {
    yield* put(postLoginSuccess('', '', '', '', '', '', false));
    yield* put(getUserByUserCodeLoadingAction());
  }
}
