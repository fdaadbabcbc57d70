import type { Endpoints } from '../endpoint';
import { readKey } from './findPolicy';

export const listsEndpoints: Endpoints = {
  'ws/PosizioneAssicurativaApp/1.0/GetListaPolizze': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'StatoPolizze'],
    handler: ({ person, params }) =>
      person.policies.filter(({ state }) => state === params.StatoPolizze).map(({ record }) => record),
  },

  'gateway/MiddlewareDevice/1.0/GetBottoniByPolizze/v1.0': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    handler: ({ person, params }) => {
      const keys = String(params.ChiaviPolizza ?? '')
        .split(',')
        .map(readKey);
      const buttons = person.policies.flatMap(({ button }) => button || []);
      return {
        GetBottoniByPolizzeResult: buttons.filter(({ ChiavePolizza }) => keys.includes(ChiavePolizza)),
      };
    },
  },
};
