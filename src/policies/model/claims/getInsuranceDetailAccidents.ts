import {
  getInsuranceDetailAccidentsErrorAction,
  getInsuranceDetailAccidentsSuccessAction,
  type getInsuranceDetailAccidentsLoadingAction,
} from '../actions/detailParts';
import { loadPart } from '../openPolicy/loadPart';
import { fetchAccidents } from './fetchAccidents';

type Load = ReturnType<typeof getInsuranceDetailAccidentsLoadingAction>;

export function* getInsuranceDetailAccidents({ payload: key, apiParams }: Load) {
  yield* loadPart(key, 'accidents', {
    fetch: () => fetchAccidents(apiParams),
    success: getInsuranceDetailAccidentsSuccessAction,
    error: getInsuranceDetailAccidentsErrorAction,
  });
}
