import { put, select } from 'typed-redux-saga';
import type { setInsuranceDetailTicketsAction } from '../actions/detail';
import { addInsuranceCacheLoading } from '../cache/actions';
import { getInsuranceDetail } from '../selectors/slice';

/** Keeps a policy whose tickets have just been added to its detail. */
export function* setInsuranceDetailTickets({
  payload: { insuranceNumber },
}: ReturnType<typeof setInsuranceDetailTicketsAction>) {
  const { data: detail } = yield* select(getInsuranceDetail);
  if (detail?.number === insuranceNumber) yield* put(addInsuranceCacheLoading(detail));
}
