import { call, put, select } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { isTemporaryError } from '@/core/backend/httpClient';
import { getDeviceUniqueId } from '@/core/configuration/native';
import { getUseMockData } from '@/core/demo/selectors';
import {
  getNotificationsConfigsLoadingAction,
  setNotificationsRecipientAction,
} from '@/home/notifications/actions';
import { getNotificationsToken, registerRemoteNotifications } from '@/platform/thirdParty/push';
import {
  registerDeviceErrorAction,
  registerDeviceLoadingAction,
  registerDeviceRefusedAction,
  registerDeviceSuccessAction,
} from '../actions/device';
import { getClientCode } from '../selectors';

/** Asks for the permission to send push notifications, then registers the device with the backend. */
export function* regDeviceFlow() {
  const isAllowed = yield* call(registerRemoteNotifications);
  if (!isAllowed) return;
  const pushToken = yield* call(getNotificationsToken);
  const deviceId = yield* call(getDeviceUniqueId);
  yield* put(registerDeviceLoadingAction(pushToken, deviceId));
}

export function* registerDevice({ apiParams }: ReturnType<typeof registerDeviceLoadingAction>) {
  try {
    const { OperationResult } = yield* fetchOrThrow<{ OperationResult?: boolean }>(apiParams, {
      auth: false,
    });
    if (!OperationResult) {
      yield* put(registerDeviceRefusedAction());
      return;
    }
    const clientCode = yield* select(getClientCode);
    const isDemo = yield* select(getUseMockData);
    if (clientCode && !isDemo) yield* put(setNotificationsRecipientAction(clientCode));
    yield* put(registerDeviceSuccessAction());
    yield* put(getNotificationsConfigsLoadingAction());
  } catch (error) {
    yield* put(registerDeviceErrorAction());
    if (!isTemporaryError(error)) yield* put(registerDeviceRefusedAction());
  }
}
