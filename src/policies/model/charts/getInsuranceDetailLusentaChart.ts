import { fetchAnswer } from '@/core/backend/fetchAnswer';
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
      const answer = yield* fetchAnswer<CounterValueRecord | null>(apiParams);
      if (!answer?.Detail) throw new NoValues();
      return new LusentaChartModel(answer);
    },
    success: getInsuranceDetailLusentaChartSuccessAction,
    error: (failure) =>
      failure instanceof NoValues
        ? getLusentaChartNotFoundError()
        : getInsuranceDetailLusentaChartErrorAction(),
  });
}
