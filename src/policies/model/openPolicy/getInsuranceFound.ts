import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  getInsuranceDetailFundsError,
  getInsuranceDetailFundsSuccess,
  type getInsuranceDetailFundsLoading,
} from '../actions/detailParts';
import type { FundsRecord } from '../detail/detailRecord';
import { loadPart } from './loadPart';

interface Response {
  GetFondiByPolizzaResult?: FundsRecord;
}

export const getInsuranceFound = ({
  payload: key,
  apiParams,
}: ReturnType<typeof getInsuranceDetailFundsLoading>) =>
  loadPart(key, 'funds', {
    *fetch() {
      return (yield* fetchOrThrow<Response>(apiParams)).GetFondiByPolizzaResult;
    },
    success: getInsuranceDetailFundsSuccess,
    error: getInsuranceDetailFundsError,
  });
