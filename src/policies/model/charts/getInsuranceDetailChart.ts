import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import {
  getInsuranceDetailChartErrorAction,
  getInsuranceDetailChartSuccessAction,
  type getInsuranceDetailChartLoadingAction,
} from '../actions/charts';
import { cacheChart } from '../cache/actions';
import { getCachedCharts } from '../cache/selectors';
import { tellOpenPolicy } from '../openPolicy/tellOpenPolicy';
import { getOpenPolicy } from '../selectors/slice';
import { InsuranceChartModel, type QuotationsRecord } from './insuranceChart';

type Load = ReturnType<typeof getInsuranceDetailChartLoadingAction>;

/** All policies of a product share its chart. */
function* fetchChart({ apiParams }: Load): SagaGenerator<InsuranceChartModel> {
  const productCode = apiParams.params.CodiceProdotto;
  const cached = (yield* select(getCachedCharts))[productCode];
  if (cached) return cached;
  const chart = new InsuranceChartModel(yield* fetchAnswer<QuotationsRecord>(apiParams, { auth: false }));
  yield* put(cacheChart({ productCode, chart }));
  return chart;
}

export function* getInsuranceDetailChart(load: Load) {
  const { key } = yield* select(getOpenPolicy);
  try {
    const chart = yield* fetchChart(load);
    yield* tellOpenPolicy(key, getInsuranceDetailChartSuccessAction(chart));
  } catch {
    yield* tellOpenPolicy(key, getInsuranceDetailChartErrorAction());
  }
}
