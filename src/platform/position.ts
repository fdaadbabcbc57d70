import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { type Permission, toStatus } from './permission';

export interface Position {
  lat: number;
  lng: number;
}

const OLDEST = 10_000;
const PATIENCE = 20_000;

export const positionPermission: Permission = {
  check: async () => toStatus(await getForegroundPermissionsAsync()),
  request: async () => toStatus(await requestForegroundPermissionsAsync()),
};

/** The phone itself would look for ever. */
const inTime = <Result>(search: Promise<Result>) => {
  let timer: ReturnType<typeof setTimeout>;
  const timeUp = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The phone has not found out where it is.')), PATIENCE);
  });
  return Promise.race([search, timeUp]).finally(() => clearTimeout(timer));
};

const search = async () =>
  (await getLastKnownPositionAsync({ maxAge: OLDEST })) ??
  getCurrentPositionAsync({ accuracy: Accuracy.High, mayShowUserSettingsDialog: false });

/** Where the phone is. Only whoever has the permission may ask. */
export const findPosition = async (): Promise<Position> => {
  const { coords } = await inTime(search());
  return { lat: coords.latitude, lng: coords.longitude };
};
