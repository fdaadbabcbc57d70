import {
  getPermissionsAsync,
  IosAuthorizationStatus,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from 'expo-notifications';
import { type Permission, toStatus } from './permission';

/** Provisional permission on iOS counts as granted: notifications arrive, but quietly. */
const read = (permissions: NotificationPermissionsStatus) =>
  permissions.ios?.status === IosAuthorizationStatus.PROVISIONAL ? 'granted' : toStatus(permissions);

export const notificationPermission: Permission = {
  check: async () => read(await getPermissionsAsync()),
  request: async () =>
    read(
      await requestPermissionsAsync({
        ios: { allowAlert: true, allowBadge: true, allowSound: true },
      }),
    ),
};
