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
  let isWhole = false;
  return loadPart(key, 'accidents', {
    *fetch() {
      const claims = yield* fetchAccidents(apiParams);
      ({ isWhole } = claims);
      return claims.accidents;
    },
    isComplete: () => isWhole,
    success: getInsuranceDetailAccidentsSuccessAction,
    error: getInsuranceDetailAccidentsErrorAction,
  });
};
