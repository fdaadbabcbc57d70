import type { Action } from 'redux';
import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { getUserInformation } from '@/access/selectors';
import { ApiPaths } from '@/core/backend/apiPaths';
import { expectList } from '@/core/backend/expectList';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { getSysDataFormatted } from '@/core/formatters/dates';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { closeRoute } from '@/core/navigation/navigator';
import { untilInterrupted } from '@/core/workers/untilInterrupted';
import { getInsuranceDetailLoadingAction } from '@/policies/model/actions';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { getOrFetchDetail } from '@/policies/model/openPolicy/getOrFetchDetail';
import { failure } from '@/ui/modals/withLoadingModal';
import {
  beginOpenAccidentErrorAction,
  beginOpenAccidentSuccessAction,
  getCoveredGuaranteesSuccessAction,
  type beginOpenAccidentAction,
} from '../actions';
import { RESET_OPEN_ACCIDENT } from '../actionTypes';
import { type GuaranteeRecord, readCoveredGuarantees } from '../home/causals/readCoveredGuarantees';

interface Response {
  Esito?: { CodiceEsito?: string };
  GaranzieCoperte?: GuaranteeRecord[];
}

function* loadCoveredGuarantees({ number }: InsuranceDetailModel) {
  const user = yield* select(getUserInformation);
  const { Esito, GaranzieCoperte } = yield* fetchOrThrow<Response>({
    apiPath: ApiPaths.getCoveredGuarantees,
    method: 'post',
    params: {
      NumeroPolizza: number,
      CodiceAgenzia: user?.agencyCode,
      DataEvento: getSysDataFormatted(),
    },
  });
  if (Esito?.CodiceEsito === 'KO') throw new Error('The covered guarantees were refused');
  return readCoveredGuarantees(expectList(GaranzieCoperte, Boolean(Esito)));
}

function* load({ payload: { insuranceKey, screen } }: ReturnType<typeof beginOpenAccidentAction>) {
  const policy = yield* getOrFetchDetail(getInsuranceDetailLoadingAction(insuranceKey));
  if (policy.type === InsuranceTypes.home) {
    try {
      yield* put(getCoveredGuaranteesSuccessAction(yield* loadCoveredGuarantees(policy)));
    } catch {
      yield* put(beginOpenAccidentErrorAction());
      failure({ onAcknowledgePress: () => closeRoute(screen) })();
      return;
    }
  }
  yield* put(beginOpenAccidentSuccessAction(policy));
}

export function* beginOpenAccident(begin: ReturnType<typeof beginOpenAccidentAction>): SagaGenerator<void> {
  try {
    yield* untilInterrupted(load(begin), ({ type }: Action) => type === RESET_OPEN_ACCIDENT);
  } catch {
    yield* put(beginOpenAccidentErrorAction());
  }
}
