import { refuse } from '../refusal';
import { failure, type Endpoints } from './endpoint';

const topics = ['LOYALTY', 'PROMOZIONI', 'METEO'];

export const pushNotification: Endpoints = {
  'ws/PushNotificationApp/1.0/RegisterDevice': {
    method: 'post',
    needs: 'key',
    required: ['CodiceCliente', 'AppId', 'DeviceId', 'PushNotifHandler', 'DeviceType'],
    answer: ({ params: { CodiceCliente, DeviceId }, customers }) => {
      const person = customers.find(({ client }) => client.CodiceCliente === CodiceCliente);
      if (!person) return refuse(404, 'Cliente non trovato.');
      if (!person.devices.some(({ IdDispositivo }) => IdDispositivo === DeviceId))
        person.devices.push({
          IdDispositivo: DeviceId,
          DispositivoAbilitatoNotifiche: true,
          ConfigurazioneArgomentoNotifica: topics.map((Codice) => ({ Codice, Abilitato: true })),
        });
      return { OperationResult: true };
    },
  },

  'ws/PushNotificationApp/1.0/GetDatiDispositivoByCliente': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    answer: ({ person }) => ({ Dispositivi: person.devices }),
  },

  'ws/PushNotificationApp/1.0/AbilitazioneArgomentiNotifica': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'IdHardwareDispositivo', 'TipiArgomento', 'DispositivoAbilitatoNotifiche'],
    answer: ({ person, params }) => {
      const device = person.devices.find(
        ({ IdDispositivo }) => IdDispositivo === params.IdHardwareDispositivo,
      );
      if (!device) return failure('Dispositivo non trovato.');
      device.ConfigurazioneArgomentoNotifica = params.TipiArgomento;
      return { Success: true };
    },
  },
};
