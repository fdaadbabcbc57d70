import { call, delay, put } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { getDeviceUniqueId } from '@/core/configuration/native';
import {
  getNotificationsConfigsErrorAction,
  type getNotificationsConfigsLoadingAction,
  getNotificationsConfigsMissingAction,
  getNotificationsConfigsSuccessAction,
} from '../actions';
import { type DeviceRecord, readNotificationsConfig } from '../models/notificationsConfig';

/** Several wishes in a row make one call. */
const PAUSE = 1000;

export function* getNotificationsConfigs({
  apiParams,
}: ReturnType<typeof getNotificationsConfigsLoadingAction>) {
  try {
    yield* delay(PAUSE);
    const { Dispositivi } = yield* fetchAnswer<{ Dispositivi?: DeviceRecord[] }>(apiParams);
    const deviceId = yield* call(getDeviceUniqueId);
    const device = Dispositivi?.find(({ IdDispositivo }) => IdDispositivo === deviceId);
    yield* put(
      device
        ? getNotificationsConfigsSuccessAction(readNotificationsConfig(device))
        : getNotificationsConfigsMissingAction(),
    );
  } catch {
    yield* put(getNotificationsConfigsErrorAction());
  }
}
