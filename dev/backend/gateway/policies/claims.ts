import { refuse } from '../../refusal';
import type { Endpoints } from '../endpoint';
import { findPolicy, hasKey } from './findPolicy';

export const claimsEndpoints: Endpoints = {
  'ws/PosizioneAssicurativaApp/1.0/GetSinistriEstesiByCliente': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    answer: ({ person }) => person.claims.map(({ record }) => record),
  },

  'ws/PosizioneAssicurativaApp/1.0/GetSinistriEstesiByPolizza': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'ChiavePolizza'],
    answer: ({ person, params }) => {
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
    answer: ({ person, params }) =>
      person.claims.find(({ record }) => record.ChiaveSinistro === params.ChiaveSinistro)?.detail ??
      refuse(404, 'Sinistro non trovato.'),
  },
};
