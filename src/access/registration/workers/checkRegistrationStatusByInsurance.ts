import { delay } from 'typed-redux-saga';
import { withLoadingModal } from '@/ui/modals/withLoadingModal';
import type { checkRegistrationStatusByInsuranceLoadingAction } from '../actions';
import { checkPolicy } from '../checks/checkPolicy';

const PAUSE = 300;

export function* checkRegistrationStatusByInsurance({
  payload: purpose,
}: ReturnType<typeof checkRegistrationStatusByInsuranceLoadingAction>) {
  yield* delay(PAUSE);
  yield* withLoadingModal(() => checkPolicy(purpose));
}
