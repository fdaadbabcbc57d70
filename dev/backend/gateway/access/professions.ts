import { macroSectors, workConditions } from '../../samples/access/professions';
import type { Endpoints } from '../endpoint';

export const professionsEndpoints: Endpoints = {
  'ws/AnagraficaParametriApp/1.0/GetCondizioniProfessionali': {
    method: 'get',
    needs: 'token',
    handler: () => workConditions,
  },

  'ws/AnagraficaParametriApp/1.0/GetMacroAttivita': {
    method: 'get',
    needs: 'token',
    handler: () => macroSectors,
  },
};
