import type { Endpoints } from './endpoint';

export const pushNotification: Endpoints = {
  'ws/PushNotificationApp/1.0/RegisterDevice': {
    method: 'post',
    needs: 'key',
    required: ['CodiceCliente', 'AppId', 'DeviceId', 'PushNotifHandler', 'DeviceType'],
    answer: () => ({ OperationResult: true }),
  },
};
