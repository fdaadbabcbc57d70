import { documentsOf } from '../../samples/policies/documents';
import { movements } from '../../samples/policies/movements';
import type { Endpoints } from '../endpoint';
import { findNumberedPolicy, findPolicy, hasKey, readKey } from './findPolicy';

export const detailEndpoints: Endpoints = {
  'ws/PosizioneAssicurativaApp/1.0/GetDettaglioEstesoPolizza': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'ChiavePolizza'],
    handler: ({ person, params }) => findPolicy(person, hasKey(params.ChiavePolizza)).detail,
  },

  'ws/PosizioneAssicurativaApp/1.0/GetTransazioniPolizza': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'NumeroPolizza'],
    handler: ({ person, params }) => {
      findNumberedPolicy(person, params.NumeroPolizza);
      return movements;
    },
  },

  'gateway/MiddlewareDevice/1.0/GetDocumentiByPolizza/v1.0': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'ChiavePolizza', 'PolizzaSingola'],
    handler: ({ person, params, origin }) => {
      const key = readKey(params.ChiavePolizza);
      const { record, hasEveryDocument } = findPolicy(
        person,
        (policy) => policy.record.ChiavePolizza === key,
      );
      return {
        GetDocumentiByPolizzaResult: documentsOf(
          { number: record.NumeroPolizza, isPension: Boolean(params.TipoContratto), hasEveryDocument },
          origin,
        ),
      };
    },
  },

  'gateway/MiddlewareDevice/1.0/GetFondiByPolizza/v1.0': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'ChiavePolizza'],
    handler: ({ person, params }) => {
      const key = decodeURIComponent(params.ChiavePolizza);
      const { detail } = findPolicy(person, (policy) => policy.record.ChiavePolizza === key);
      return { GetFondiByPolizzaResult: detail.Fondi ?? { Fondi: [] } };
    },
  },
};
