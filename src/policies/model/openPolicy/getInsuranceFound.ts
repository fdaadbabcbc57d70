import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  getInsuranceDetailFundsError,
  getInsuranceDetailFundsSuccess,
  type getInsuranceDetailFundsLoading,
} from '../actions/detailParts';
import type { FundsRecord } from '../detail/detailRecord';
import { loadPart } from './loadPart';

interface Answer {
  GetFondiByPolizzaResult?: FundsRecord;
}

export const getInsuranceFound = ({
  payload: key,
  apiParams,
}: ReturnType<typeof getInsuranceDetailFundsLoading>) =>
  loadPart(key, 'funds', {
    *fetch() {
      return (yield* fetchOrThrow<Answer>(apiParams)).GetFondiByPolizzaResult;
    },
    success: getInsuranceDetailFundsSuccess,
    error: getInsuranceDetailFundsError,
  });
