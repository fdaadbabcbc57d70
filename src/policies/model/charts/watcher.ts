import { onLatest } from '@/core/workers/takeActions';
import {
  GET_INSURANCE_DETAIL_CHART_LOADING,
  GET_INSURANCE_DETAIL_LUSENTA_CHART_LOADING,
} from '../actionTypes';
import { getInsuranceDetailChart } from './getInsuranceDetailChart';
import { getInsuranceDetailLusentaChart } from './getInsuranceDetailLusentaChart';

export function* actionWatcher() {
  yield onLatest(GET_INSURANCE_DETAIL_CHART_LOADING, getInsuranceDetailChart);
  yield onLatest(GET_INSURANCE_DETAIL_LUSENTA_CHART_LOADING, getInsuranceDetailLusentaChart);
}
