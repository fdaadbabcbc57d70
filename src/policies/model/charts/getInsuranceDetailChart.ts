import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  getInsuranceDetailChartErrorAction,
  getInsuranceDetailChartSuccessAction,
  type getInsuranceDetailChartLoadingAction,
} from '../actions/charts';
import { cacheChart } from '../cache/actions';
import { getCachedCharts } from '../cache/selectors';
import { putIfStillOpen } from '../openPolicy/putIfStillOpen';
import { getOpenPolicy } from '../selectors/slice';
import { InsuranceChartModel, type QuotationsRecord } from './insuranceChart';

type Load = ReturnType<typeof getInsuranceDetailChartLoadingAction>;

/** Policies of the same product share a cached chart. */
function* fetchChart({ apiParams }: Load): SagaGenerator<InsuranceChartModel> {
  const productCode = apiParams.params.CodiceProdotto;
  const cached = (yield* select(getCachedCharts))[productCode];
  if (cached) return cached;
  const chart = new InsuranceChartModel(yield* fetchOrThrow<QuotationsRecord>(apiParams, { auth: false }));
  yield* put(cacheChart({ productCode, chart }));
  return chart;
}

export function* getInsuranceDetailChart(load: Load) {
  const { key } = yield* select(getOpenPolicy);
  try {
    const chart = yield* fetchChart(load);
    yield* putIfStillOpen(key, getInsuranceDetailChartSuccessAction(chart));
  } catch {
    yield* putIfStillOpen(key, getInsuranceDetailChartErrorAction());
  }
}
