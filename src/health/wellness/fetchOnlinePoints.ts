import { put, type SagaGenerator } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  getWellnessOnlinePointsLoadingAction,
  getWellnessOnlinePointsSuccessAction,
  resetWellnessKeyAction,
  setWellnessSyncPhaseAction,
} from './actions';

interface Points {
  responseCosmos: { steps: number };
}

/**
 * Resolves to whether the backend has points of this customer. With `isFirstCheck`, having none is not an
 * error.
 */
export function* fetchOnlinePoints(codiceCliente: string, isFirstCheck = false): SagaGenerator<boolean> {
  yield* put(setWellnessSyncPhaseAction('started'));
  yield* put(getWellnessOnlinePointsLoadingAction());
  try {
    const { responseCosmos } = yield* fetchOrThrow<Points>(
      { apiPath: ApiPaths.getWellness, removeDefault: true, params: { codiceCliente } },
      { auth: false },
    );
    const { steps } = responseCosmos;
    yield* put(setWellnessSyncPhaseAction(isFirstCheck ? 'standby' : 'successful'));
    yield* put(getWellnessOnlinePointsSuccessAction(steps));
    return true;
  } catch {
    if (!isFirstCheck) yield* put(resetWellnessKeyAction('loading'));
    yield* put(setWellnessSyncPhaseAction(isFirstCheck ? 'standby' : 'failed'));
    return false;
  }
}
