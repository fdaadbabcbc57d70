import { onLatest } from '@/core/workers/takeActions';
import {
  GET_INSURANCE_DETAIL_AGENCY_LOADING,
  GET_INSURANCE_DETAIL_DOCUMENTS_LOADING,
  GET_INSURANCE_DETAIL_FUNDS_LOADING,
  GET_INSURANCE_DETAIL_LOADING,
  GET_INSURANCE_DETAIL_REFRESH_LOADING,
} from '../actionTypes';
import { getInsuranceDetailDocuments } from '../documents/getInsuranceDetailDocuments';
import { getInsuranceAgency } from './getInsuranceAgency';
import { getInsuranceDetailLoading } from './getInsuranceDetailLoading';
import { getInsuranceDetailRefreshLoading } from './getInsuranceDetailRefreshLoading';
import { getInsuranceFound } from './getInsuranceFound';

export function* actionWatcher() {
  yield onLatest(GET_INSURANCE_DETAIL_LOADING, getInsuranceDetailLoading);
  yield onLatest(GET_INSURANCE_DETAIL_REFRESH_LOADING, getInsuranceDetailRefreshLoading);
  yield onLatest(GET_INSURANCE_DETAIL_AGENCY_LOADING, getInsuranceAgency);
  yield onLatest(GET_INSURANCE_DETAIL_DOCUMENTS_LOADING, getInsuranceDetailDocuments);
  yield onLatest(GET_INSURANCE_DETAIL_FUNDS_LOADING, getInsuranceFound);
}
