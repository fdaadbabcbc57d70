import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { fetchGen } from '@/core/backend/fetchGen';
import { device } from '@/platform/device';
import { resetWellnessKeyAction } from './actions';
import { HealthFacade } from './healthFacade';
import { getPeriodToSend, saveLastSend } from './lastSend';
import { fetchOnlinePoints } from './fetchOnlinePoints';
import { getWellnessApiParams } from './getWellnessApiParams';
import { WellnessModel } from './wellnessModel';

/**
 * Sends the steps since the last time. Resolves to the encrypted client code, or undefined if nothing was
 * sent.
 */
function* send(): SagaGenerator<string | undefined> {
  const { start, end } = yield* call(getPeriodToSend);
  // If the first request fails, the next one begins at the same time, not 24 hours before the new attempt.
  yield* call(saveLastSend, start);
  const data = yield* call(HealthFacade.build().readData, start, end);
  const params = yield* call(WellnessModel.getWellnessParams, data, start, end);
  if (!params) return undefined;
  yield* fetchGen(getWellnessApiParams({ ...params, device: device.os }), { auth: false });
  yield* call(saveLastSend, end);
  return params.clientCode;
}

/** After an error, the next call sends the same period again. */
export function* postLocalPoints(): SagaGenerator<void> {
  let clientCode: string | undefined;
  try {
    clientCode = yield* send();
  } catch {}
  if (clientCode) yield* fetchOnlinePoints(clientCode);
  else yield* put(resetWellnessKeyAction('loading'));
}
