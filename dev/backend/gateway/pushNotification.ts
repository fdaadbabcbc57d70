import { randomUUID } from 'node:crypto';
import { notificationTopics } from '@/home/notifications/models/notificationsConfig';
import { NEW_PLACE } from '@/services/weather/actions';
import { refuse } from '../refusal';
import { failure, type Endpoints } from './endpoint';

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
          ConfigurazioneArgomentoNotifica: notificationTopics.map((Codice) => ({ Codice, Abilitato: true })),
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

  'ws/PushNotificationApp/1.0/GetZone': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    answer: ({ person }) => ({ ZoneList: person.weatherPlaces }),
  },

  // It adds a place, or removes the one that it is given by its number.
  'ws/PushNotificationApp/1.0/SetZona': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'IdZona', 'NomeZona'],
    answer: ({ person, params: { IdZona, NomeZona, Latitude, Longitude } }) => {
      if (IdZona !== NEW_PLACE) {
        person.weatherPlaces = person.weatherPlaces.filter((place) => place.IdZona !== IdZona);
        return {};
      }
      if (typeof Latitude !== 'number' || typeof Longitude !== 'number') refuse(400, 'Coordinate mancanti.');
      const place = { IdZona: randomUUID(), NomeZona, Latitude, Longitude };
      person.weatherPlaces.push(place);
      return { IdZona: place.IdZona };
    },
  },

  'ws/PushNotificationApp/1.0/RegisterDeviceBandyer': {
    method: 'post',
    needs: 'key',
    required: ['CodiceCliente', 'TipoAssistenza', 'DeviceId'],
    answer: ({ params }) => ({
      Success: true,
      codBandyer: `video-${params.CodiceCliente}`,
      videoIdentityOperator: 'operatore-1',
    }),
  },

  'ws/PushNotificationApp/1.0/FinalizeRegisterBandyer': {
    method: 'post',
    needs: 'key',
    required: ['CodiceCliente', 'PushNotificationHandler', 'DeviceType', 'BandyerID', 'TipoAssistenza'],
    answer: () => ({ Success: true }),
  },
};
