import {
  getPermissionsAsync,
  IosAuthorizationStatus,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from 'expo-notifications';
import { type Permission, toStatus } from './permission';

/** Notices that an iPhone delivers quietly arrive, too. */
const read = (answer: NotificationPermissionsStatus) =>
  answer.ios?.status === IosAuthorizationStatus.PROVISIONAL ? 'granted' : toStatus(answer);

export const notificationPermission: Permission = {
  check: async () => read(await getPermissionsAsync()),
  request: async () =>
    read(
      await requestPermissionsAsync({
        ios: { allowAlert: true, allowBadge: true, allowSound: true },
      }),
    ),
};
