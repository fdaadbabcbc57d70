import { refuse } from '../refusal';
import type { Endpoints } from './endpoint';

const topics = ['LOYALTY', 'PROMOZIONI', 'METEO'];

export const pushNotification: Endpoints = {
  'ws/PushNotificationApp/1.0/RegisterDevice': {
    method: 'post',
    needs: 'key',
    required: ['CodiceCliente', 'AppId', 'DeviceId', 'PushNotifHandler', 'DeviceType'],
    answer: ({ params, customers }) => {
      const person = customers.find(({ client }) => client.CodiceCliente === params.CodiceCliente);
      if (!person) return refuse(404, 'Cliente non trovato.');
      if (!person.devices.includes(params.DeviceId)) person.devices.push(params.DeviceId);
      return { OperationResult: true };
    },
  },

  'ws/PushNotificationApp/1.0/GetDatiDispositivoByCliente': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    answer: ({ person }) => ({
      Dispositivi: person.devices.map((IdDispositivo) => ({
        IdDispositivo,
        DispositivoAbilitatoNotifiche: true,
        ConfigurazioneArgomentoNotifica: topics.map((Codice) => ({ Codice, Abilitato: true })),
      })),
    }),
  },
};
