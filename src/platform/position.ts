import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { inTime } from './inTime';
import { type Permission, toStatus } from './permission';

export interface Position {
  lat: number;
  lng: number;
}

const OLDEST = 10_000;
/** The phone itself would look for ever. */
const PATIENCE = 20_000;

export const positionPermission: Permission = {
  check: async () => toStatus(await getForegroundPermissionsAsync()),
  request: async () => toStatus(await requestForegroundPermissionsAsync()),
};

const search = async () =>
  (await getLastKnownPositionAsync({ maxAge: OLDEST })) ??
  getCurrentPositionAsync({ accuracy: Accuracy.High, mayShowUserSettingsDialog: false });

/** Where the phone is. Only whoever has the permission may ask. */
export const findPosition = async (): Promise<Position> => {
  const { coords } = await inTime(search(), PATIENCE);
  return { lat: coords.latitude, lng: coords.longitude };
};
