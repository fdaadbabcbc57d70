import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { device } from '../device';
import { withTimeout } from '../withTimeout';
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

/** In milliseconds. It doesn't run while Android shows its dialog. */
const REQUEST_TIMEOUT = 5_000;

const requestPrecise = async () => {
  const { android } = await getForegroundPermissionsAsync();
  if (android?.accuracy !== 'fine') await requestForegroundPermissionsAsync();
};

/**
 * Call it before opening a page that needs the position. On Android, the page can only use the precise one,
 * and some versions ignore its own request. Never rejects: the page must open anyway.
 */
export const requestPagePosition = async () => {
  if (device.os === 'android') await withTimeout(requestPrecise(), REQUEST_TIMEOUT).catch(() => {});
};

const search = async () =>
  (await getLastKnownPositionAsync({ maxAge: MAX_AGE })) ??
  getCurrentPositionAsync({ accuracy: Accuracy.High, mayShowUserSettingsDialog: false });

/** Requires the permission: check it before. */
export const findPosition = async (): Promise<Position> => {
  const { coords } = await withTimeout(search(), TIMEOUT);
  return { lat: coords.latitude, lng: coords.longitude };
};
