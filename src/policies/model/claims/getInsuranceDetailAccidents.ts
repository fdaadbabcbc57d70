import {
  getInsuranceDetailAccidentsErrorAction,
  getInsuranceDetailAccidentsSuccessAction,
  type getInsuranceDetailAccidentsLoadingAction,
} from '../actions/detailParts';
import { loadPart } from '../openPolicy/loadPart';
import { fetchAccidents } from './fetchAccidents';

export const getInsuranceDetailAccidents = ({
  payload: key,
  apiParams,
}: ReturnType<typeof getInsuranceDetailAccidentsLoadingAction>) => {
  let isComplete = false;
  return loadPart(key, 'accidents', {
    *fetch() {
      const claims = yield* fetchAccidents(apiParams);
      ({ isComplete } = claims);
      return claims.accidents;
    },
    isComplete: () => isComplete,
    success: getInsuranceDetailAccidentsSuccessAction,
    error: getInsuranceDetailAccidentsErrorAction,
  });
};
