import { throwHttpError } from '../../httpError';
import { counterValues, quotationsOf } from '../../samples/policies/charts';
import { findProduct } from '../../samples/products';
import type { Endpoints } from '../endpoint';
import { findPolicy } from './findPolicy';

export const chartsEndpoints: Endpoints = {
  'ws/PosizioneAssicurativaApp/1.0/AndamentoControValore': {
    method: 'get',
    needs: 'token',
    required: ['Key', 'Value'],
    handler: ({ person, params }) => {
      const question = /^polizza=(.+),data_dal=01\/01\/1900,data_al=31\/12\/\d{4},freq=S$/.exec(params.Value);
      if (params.Key !== 'andamento_indice_fondo' || !question) return throwHttpError(400, 'Domanda errata.');
      findPolicy(person, ({ detail }) => detail.NumeroPolizzaAIA === question[1]);
      return counterValues;
    },
  },

  'ws/AnagraficaParametriApp/1.0/GetQuotazioniFondo': {
    method: 'get',
    needs: 'key',
    required: ['CodiceProdotto'],
    handler: ({ params }) => {
      const product = findProduct(params.CodiceProdotto) ?? throwHttpError(404, 'Prodotto non trovato.');
      return quotationsOf(Boolean(product.detail?.Fondi));
    },
  },
};
