import { throwHttpError } from '../../httpError';
import type { Endpoints } from '../endpoint';
import { findPolicy, hasKey } from './findPolicy';

export const claimsEndpoints: Endpoints = {
  'ws/PosizioneAssicurativaApp/1.0/GetSinistriEstesiByCliente': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    handler: ({ person }) => person.claims.map(({ record }) => record),
  },

  'ws/PosizioneAssicurativaApp/1.0/GetSinistriEstesiByPolizza': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'ChiavePolizza'],
    handler: ({ person, params }) => {
      const { record } = findPolicy(person, hasKey(params.ChiavePolizza));
      return person.claims
        .map((claim) => claim.record)
        .filter(({ ChiavePolizza }) => ChiavePolizza === record.ChiavePolizza);
    },
  },

  'ws/PosizioneAssicurativaApp/1.0/GetDettaglioEstesoSinistroByChiaveSinistro': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'ChiavePolizza', 'ChiaveSinistro'],
    handler: ({ person, params }) =>
      person.claims.find(({ record }) => record.ChiaveSinistro === params.ChiaveSinistro)?.detail ??
      throwHttpError(404, 'Sinistro non trovato.'),
  },
};
