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
}: ReturnType<typeof getInsuranceDetailAccidentsLoadingAction>) =>
  loadPart(key, 'accidents', {
    fetch: () => fetchAccidents(apiParams),
    success: getInsuranceDetailAccidentsSuccessAction,
    error: getInsuranceDetailAccidentsErrorAction,
  });
