import { put, select } from 'typed-redux-saga';
import { getUserInformation } from '@/access/selectors';
import { setAdditionalInfoLoading } from '../actions/pressedButton';
import { getInsuranceDetail, getInsurancesButton, getPressedButton } from '../selectors/slice';

/** The button of the open policy counts as pressed: its screen leads on without telling. */
export function* runSetAdditionalInfo() {
  const { data: detail } = yield* select(getInsuranceDetail);
  if (!detail?.isActive) return;

  // A policy that arrives late, or a reload, must not change what the customer is paying for meanwhile.
  if (yield* select(getPressedButton)) return;

  const user = yield* select(getUserInformation);
  const button = (yield* select(getInsurancesButton))?.[detail.key];
  if (button && user) yield* put(setAdditionalInfoLoading(user, button.info, button.key));
}
