import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { fetchGen } from '@/core/backend/fetchGen';
import { device } from '@/platform/device';
import { resetWellnessKeyAction } from './actions';
import { HealthFacade } from './healthFacade';
import { getPeriodToSend, saveLastSend } from './lastSend';
import { fetchOnlinePoints } from './fetchOnlinePoints';
import { getWellnessApiParams } from './getWellnessApiParams';
import { WellnessModel } from './wellnessModel';

/** Sends what was walked since the last time. Resolves to whose it was, or to nothing when it couldn't be sent. */
function* send(): SagaGenerator<string | undefined> {
  const { start, end } = yield* call(getPeriodToSend);
  const data = yield* call(HealthFacade.build().readData, start, end);
  const params = yield* call(WellnessModel.getWellnessParams, data, start, end);
  if (!params) return undefined;
  yield* fetchGen(getWellnessApiParams({ ...params, device: device.os }), { auth: false });
  yield* call(saveLastSend, end);
  return params.clientCode;
}

/** What fails to arrive is sent again the next time. */
export function* postLocalPoints(): SagaGenerator<void> {
  let clientCode: string | undefined;
  try {
    clientCode = yield* send();
  } catch {}
  if (clientCode) yield* fetchOnlinePoints(clientCode);
  else yield* put(resetWellnessKeyAction('loading'));
}
