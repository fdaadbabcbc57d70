import { put, select } from 'typed-redux-saga';
import { getUserInformation } from '@/access/selectors';
import { setAdditionalInfoLoading } from '../actions/pressedButton';
import { getInsuranceDetail, getInsurancesButton } from '../selectors/slice';

/** The button of the open policy counts as pressed: its screen leads on without telling. */
export function* runSetAdditionalInfo() {
  const { data: detail } = yield* select(getInsuranceDetail);
  const user = yield* select(getUserInformation);
  const button = detail?.isActive && (yield* select(getInsurancesButton))?.[detail.key];
  if (button && user) yield* put(setAdditionalInfoLoading(user, button.info, button.key));
}
