import { findProduct } from '../samples/products';
import { macroSectors, workConditions } from '../samples/professions';
import { refuse } from '../refusal';
import { quotationsOf } from '../samples/charts';
import type { Endpoints } from './endpoint';

export const anagraficaParametri: Endpoints = {
  'ws/AnagraficaParametriApp/1.0/GetCondizioniProfessionali': {
    method: 'get',
    needs: 'token',
    answer: () => workConditions,
  },
  'ws/AnagraficaParametriApp/1.0/GetMacroAttivita': {
    method: 'get',
    needs: 'token',
    answer: () => macroSectors,
  },
  'ws/AnagraficaParametriApp/1.0/GetQuotazioniFondo': {
    method: 'get',
    needs: 'key',
    required: ['CodiceProdotto'],
    answer: ({ params }) => {
      const product = findProduct(params.CodiceProdotto) ?? refuse(404, 'Prodotto non trovato.');
      return quotationsOf(Boolean(product.detail?.Fondi));
    },
  },
};
