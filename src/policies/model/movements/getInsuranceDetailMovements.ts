import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  getInsuranceDetailMovementsError,
  getInsuranceDetailMovementsSuccess,
  type getInsuranceDetailMovementsLoading,
} from '../actions/detailParts';
import { loadPart } from '../openPolicy/loadPart';
import { InsuranceMovementsModel, type MovementsRecord } from './insuranceMovements';

export const getInsuranceDetailMovements = ({
  payload: key,
  apiParams,
}: ReturnType<typeof getInsuranceDetailMovementsLoading>) =>
  loadPart(key, 'movements', {
    *fetch() {
      return new InsuranceMovementsModel(yield* fetchOrThrow<MovementsRecord>(apiParams));
    },
    success: getInsuranceDetailMovementsSuccess,
    error: getInsuranceDetailMovementsError,
  });
