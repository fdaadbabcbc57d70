import { refuse } from '../refusal';
import type { Endpoints } from './endpoint';

/** Policies and claims. */
export const posizioneAssicurativa: Endpoints = {
  'ws/PosizioneAssicurativaApp/1.0/GetListaPolizze': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'StatoPolizze'],
    answer: ({ person, params }) =>
      person.policies.filter(({ state }) => state === params.StatoPolizze).map(({ record }) => record),
  },

  'gateway/MiddlewareDevice/1.0/GetBottoniByPolizze/v1.0': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    answer: ({ person, params }) => {
      const keys = String(params.ChiaviPolizza ?? '')
        .split(',')
        .map(decodeURIComponent);
      const buttons = person.policies.flatMap(({ button }) => button || []);
      return {
        GetBottoniByPolizzeResult: buttons.filter(({ ChiavePolizza }) => keys.includes(ChiavePolizza)),
      };
    },
  },

  'ws/PosizioneAssicurativaApp/1.0/GetSinistriEstesiByCliente': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    answer: ({ person }) => person.claims.map(({ record }) => record),
  },

  'ws/PosizioneAssicurativaApp/1.0/GetDettaglioEstesoSinistroByChiaveSinistro': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'ChiavePolizza', 'ChiaveSinistro'],
    answer: ({ person, params }) =>
      person.claims.find(({ record }) => record.ChiaveSinistro === params.ChiaveSinistro)?.detail ??
      refuse(404, 'Sinistro non trovato.'),
  },
};
