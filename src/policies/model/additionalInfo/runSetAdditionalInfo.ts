import { put, select } from 'typed-redux-saga';
import { getUserInformation } from '@/access/selectors';
import { setAdditionalInfoLoading } from '../actions/pressedButton';
import { getInsuranceDetail, getInsurancesButton, getPressedButton } from '../selectors/slice';

/**
 * Builds `additionalInfo` as soon as the open policy's detail and buttons have loaded, so that its renewal
 * and payment screens find it without a press.
 */
export function* runSetAdditionalInfo() {
  const { data: detail } = yield* select(getInsuranceDetail);
  if (!detail?.isActive) return;

  // A late response or a reload must not replace the data that the customer is paying with.
  if (yield* select(getPressedButton)) return;

  const user = yield* select(getUserInformation);
  const button = (yield* select(getInsurancesButton))?.[detail.key];
  if (button && user) yield* put(setAdditionalInfoLoading(user, button.info, button.key));
}
