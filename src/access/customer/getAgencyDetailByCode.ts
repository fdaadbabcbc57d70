import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  getAgencyDetailByCodeErrorAction,
  getAgencyDetailByCodeSuccessAction,
  type getAgencyDetailByCodeLoadigAction,
} from '../actions/agency';

interface AgencyDetail {
  Success?: boolean;
  Agenzia?: { OrariApertura?: string };
}

export function* getAgencyDetailByCode({ apiParams }: ReturnType<typeof getAgencyDetailByCodeLoadigAction>) {
  try {
    const { Success, Agenzia } = yield* fetchOrThrow<AgencyDetail>(apiParams, { auth: false });
    yield* put(
      Success && Agenzia
        ? getAgencyDetailByCodeSuccessAction(Agenzia.OrariApertura)
        : getAgencyDetailByCodeErrorAction('Missing agency information'),
    );
  } catch (error) {
    yield* put(getAgencyDetailByCodeErrorAction((error as Error).message));
  }
}
