import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  getInsuranceDetailLusentaChartErrorAction,
  getInsuranceDetailLusentaChartSuccessAction,
  getLusentaChartNotFoundError,
  type getInsuranceDetailLusentaChartLoadingAction,
} from '../actions/charts';
import { loadPart } from '../openPolicy/loadPart';
import { LusentaChartModel, type CounterValueRecord } from './lusentaChart';

type Load = ReturnType<typeof getInsuranceDetailLusentaChartLoadingAction>;

class NoValues extends Error {}

export function* getInsuranceDetailLusentaChart({ payload: key, apiParams }: Load) {
  yield* loadPart(key, 'chart', {
    *fetch() {
      const response = yield* fetchOrThrow<CounterValueRecord | null>(apiParams);
      if (!response?.Detail) throw new NoValues();
      return new LusentaChartModel(response);
    },
    success: getInsuranceDetailLusentaChartSuccessAction,
    error: (failure) =>
      failure instanceof NoValues
        ? getLusentaChartNotFoundError()
        : getInsuranceDetailLusentaChartErrorAction(),
  });
}
