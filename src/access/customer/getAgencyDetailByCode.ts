import { put } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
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
    const { Success, Agenzia } = yield* fetchAnswer<AgencyDetail>(apiParams, { auth: false });
    yield* put(
      Success && Agenzia
        ? getAgencyDetailByCodeSuccessAction(Agenzia.OrariApertura)
        : getAgencyDetailByCodeErrorAction('Missing agency information'),
    );
  } catch (failure) {
    yield* put(getAgencyDetailByCodeErrorAction((failure as Error).message));
  }
}
