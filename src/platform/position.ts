import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { withTimeout } from './withTimeout';
import { type Permission, toStatus } from './permission';

export interface Position {
  lat: number;
  lng: number;
}

const MAX_AGE = 10_000;
/** In milliseconds. The phone itself would never stop searching. */
const TIMEOUT = 20_000;

export const positionPermission: Permission = {
  check: async () => toStatus(await getForegroundPermissionsAsync()),
  request: async () => toStatus(await requestForegroundPermissionsAsync()),
};

const search = async () =>
  (await getLastKnownPositionAsync({ maxAge: MAX_AGE })) ??
  getCurrentPositionAsync({ accuracy: Accuracy.High, mayShowUserSettingsDialog: false });

/** Requires the permission: check it before. */
export const findPosition = async (): Promise<Position> => {
  const { coords } = await withTimeout(search(), TIMEOUT);
  return { lat: coords.latitude, lng: coords.longitude };
};
