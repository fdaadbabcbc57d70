import { withLoadingModal } from '@/ui/modals/withLoadingModal';
import type { checkRegistrationStatusByInsuranceLoadingAction } from '../actions';
import { checkPolicy } from '../checks/checkPolicy';

export function* checkRegistrationStatusByInsurance({
  payload: { purpose, input },
}: ReturnType<typeof checkRegistrationStatusByInsuranceLoadingAction>) {
  yield* withLoadingModal(() => checkPolicy(purpose, input));
}
