import { onEvery, onLatest } from '@/core/workers/takeActions';
import {
  GET_ACCIDENT_DETAIL_LOADING,
  GET_ACCIDENTS_BY_USER_LOADING,
  GET_INSURANCE_DETAIL_ACCIDENTS_LOADING,
} from '../actionTypes';
import { getAccidentDetail } from './getAccidentDetail';
import { getAccidentsByUser } from './getAccidentsByUser';
import { getInsuranceDetailAccidents } from './getInsuranceDetailAccidents';

export function* actionWatcher() {
  yield onLatest(GET_ACCIDENTS_BY_USER_LOADING, getAccidentsByUser);
  yield onLatest(GET_INSURANCE_DETAIL_ACCIDENTS_LOADING, getInsuranceDetailAccidents);
  yield onEvery(GET_ACCIDENT_DETAIL_LOADING, getAccidentDetail);
}
