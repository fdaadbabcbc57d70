import type { Person } from '../people';
import { refuse } from '../refusal';
import { counterValues } from '../samples/charts';
import { movements } from '../samples/movements';
import type { Policy } from '../samples/policies';
import type { Endpoints } from './endpoint';

/** One of the customer's own. */
export const findPolicy = ({ policies }: Person, isMeant: (policy: Policy) => boolean) =>
  policies.find(isMeant) ?? refuse(404, 'Polizza non trovata.');

export const findNumberedPolicy = (person: Person, number: string) =>
  findPolicy(person, ({ record }) => record.NumeroPolizza === number);

const hasKey =
  (key: string) =>
  ({ record }: Policy) =>
    record.ChiavePolizza === key;

/** Policies and claims. */
export const posizioneAssicurativa: Endpoints = {
  'ws/PosizioneAssicurativaApp/1.0/GetListaPolizze': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'StatoPolizze'],
    answer: ({ person, params }) =>
      person.policies.filter(({ state }) => state === params.StatoPolizze).map(({ record }) => record),
  },

  'ws/PosizioneAssicurativaApp/1.0/GetDettaglioEstesoPolizza': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'ChiavePolizza'],
    answer: ({ person, params }) => findPolicy(person, hasKey(params.ChiavePolizza)).detail,
  },

  'ws/PosizioneAssicurativaApp/1.0/GetTransazioniPolizza': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'NumeroPolizza'],
    answer: ({ person, params }) => {
      findNumberedPolicy(person, params.NumeroPolizza);
      return movements;
    },
  },

  'ws/PosizioneAssicurativaApp/1.0/AndamentoControValore': {
    method: 'get',
    needs: 'token',
    required: ['Key', 'Value'],
    answer: ({ person, params }) => {
      const question = /^polizza=(.+),data_dal=01\/01\/1900,data_al=31\/12\/\d{4},freq=S$/.exec(params.Value);
      if (params.Key !== 'andamento_indice_fondo' || !question) return refuse(400, 'Domanda errata.');
      findPolicy(person, ({ detail }) => detail.NumeroPolizzaAIA === question[1]);
      return counterValues;
    },
  },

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
