import { randomUUID } from 'node:crypto';
import { NEW_PLACE } from '@/services/weather/actions';
import { throwHttpError } from '../../httpError';
import type { Endpoints } from '../endpoint';

export const weatherEndpoints: Endpoints = {
  'ws/PushNotificationApp/1.0/GetZone': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    handler: ({ person }) => ({ ZoneList: person.weatherPlaces }),
  },

  // Adds a place, or removes the one whose ID is sent.
  'ws/PushNotificationApp/1.0/SetZona': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'IdZona', 'NomeZona'],
    handler: ({ person, params: { IdZona, NomeZona, Latitude, Longitude } }) => {
      if (IdZona !== NEW_PLACE) {
        person.weatherPlaces = person.weatherPlaces.filter((place) => place.IdZona !== IdZona);
        return {};
      }
      if (typeof Latitude !== 'number' || typeof Longitude !== 'number')
        throwHttpError(400, 'Coordinate mancanti.');
      const place = { IdZona: randomUUID(), NomeZona, Latitude, Longitude };
      person.weatherPlaces.push(place);
      return { IdZona: place.IdZona };
    },
  },
};
