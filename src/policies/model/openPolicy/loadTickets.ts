import { put, select, take } from 'typed-redux-saga';
import { CVN_AGENCY_DEFAULT } from '@/core/configuration/employees';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { getIorpTicketsLoadingAction } from '@/pension/actions';
import { GET_INSURANCE_DETAIL_AGENCY_ERROR, GET_INSURANCE_DETAIL_AGENCY_SUCCESS } from '../actionTypes';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { getInsuranceDetailAgency } from '../selectors/slice';

function* waitForAgency() {
  for (;;) {
    const { loading, data } = yield* select(getInsuranceDetailAgency);
    if (!loading) return data;
    yield* take([GET_INSURANCE_DETAIL_AGENCY_SUCCESS, GET_INSURANCE_DETAIL_AGENCY_ERROR]);
  }
}

function* hasTickets({ iorpProduct, type }: InsuranceDetailModel) {
  if (iorpProduct) return true;
  if (type !== InsuranceTypes.saves) return false;
  const agency = yield* waitForAgency();
  return agency?.agencyCode === CVN_AGENCY_DEFAULT;
}

/** Only pensions and the savings policies of Corvena's employees have tickets. */
export function* loadTickets(detail: InsuranceDetailModel) {
  if (yield* hasTickets(detail)) yield* put(getIorpTicketsLoadingAction(detail.number));
}
