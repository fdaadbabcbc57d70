import { call, delay, put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { getDeviceUniqueId } from '@/core/configuration/native';
import {
  getNotificationsConfigsErrorAction,
  type getNotificationsConfigsLoadingAction,
  getNotificationsConfigsMissingAction,
  getNotificationsConfigsSuccessAction,
} from '../actions';
import { type DeviceRecord, readNotificationsConfig } from '../models/notificationsConfig';

/** Several changes in a row cause one request only. */
const DEBOUNCE_DELAY = 1000;

export function* getNotificationsConfigs({
  apiParams,
}: ReturnType<typeof getNotificationsConfigsLoadingAction>) {
  try {
    yield* delay(DEBOUNCE_DELAY);
    const { Dispositivi } = yield* fetchOrThrow<{ Dispositivi?: DeviceRecord[] }>(apiParams);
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
