import type { Endpoints } from '../endpoint';

export const videoCallEndpoints: Endpoints = {
  'ws/PushNotificationApp/1.0/RegisterDeviceBandyer': {
    method: 'post',
    needs: 'key',
    required: ['CodiceCliente', 'TipoAssistenza', 'DeviceId'],
    handler: ({ params }) => ({
      Success: true,
      codBandyer: `video-${params.CodiceCliente}`,
      videoIdentityOperator: 'operatore-1',
    }),
  },

  'ws/PushNotificationApp/1.0/FinalizeRegisterBandyer': {
    method: 'post',
    needs: 'key',
    required: ['CodiceCliente', 'PushNotificationHandler', 'DeviceType', 'BandyerID', 'TipoAssistenza'],
    handler: () => ({ Success: true }),
  },
};
