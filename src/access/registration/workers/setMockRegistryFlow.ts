import { startDemo } from '@/core/demo/startDemo';
import { withLoadingModal } from '@/ui/modals/withLoadingModal';
import type { setMockRegistryFlowLoading } from '../actions';
import { checkPolicy } from '../checks/checkPolicy';

/** Demo of the sign-up by policy, started by an agent. */
export function* setMockRegistryFlow({
  payload: { agentId },
}: ReturnType<typeof setMockRegistryFlowLoading>) {
  yield* withLoadingModal(function* () {
    if (!(yield* startDemo(agentId))) return undefined;
    return yield* checkPolicy('toRegister', { fiscalCodeOrPIvaToCheck: agentId, insuranceNumber: agentId });
  });
}
