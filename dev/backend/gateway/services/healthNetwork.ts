import { throwHttpError } from '../../httpError';
import {
  doctorsBySpecialization,
  facilitiesAbroad,
  findDoctors,
  findFacilities,
} from '../../samples/services/healthFacilities';
import type { Call, Endpoints } from '../endpoint';

const services: Record<string, (params: Call['params']) => unknown> = {
  getStrutture: (params) => ({ Strutture: findFacilities(params) }),
  getStruttureEstere: ({ Nazione }) => ({ Strutture: facilitiesAbroad[Nazione] ?? [] }),
  getListaNazioni: () => ({ Nazioni: Object.keys(facilitiesAbroad) }),
  getListaBranche: (params) => ({ Branche: [...new Set(findDoctors(params).map(({ Branca }) => Branca))] }),
  getListaMedici: (params) => ({
    Medici: findDoctors(params).map(({ Nome, Cognome }) => ({ Nome, Cognome })),
  }),
  getDettaglioMediciSottobranche: ({ CodStruttura }) => ({
    DettaglioMediciSottobranca: doctorsBySpecialization(CodStruttura),
  }),
};

/** A single endpoint for all services of the health network, chosen by `ServiceId`. */
export const healthNetworkEndpoints: Endpoints = {
  'ws/GeolocalizzazioneApp/1.0/DispatcherBaApp': {
    method: 'get',
    needs: 'key',
    required: ['ServiceId', 'FunctionId'],
    handler: ({ params }) =>
      services[params.ServiceId]?.(params) ??
      throwHttpError(404, `Servizio ${params.ServiceId} sconosciuto.`),
  },

  'ws/CatalogoProdottiApp/1.0/GetCodiciLumoProdottiSanitari': {
    method: 'get',
    needs: 'key',
    handler: () => [
      { Descrizione: 'Salute Piena', ElencoClumo: ['17401', '17402'] },
      { Descrizione: 'Benessere Vicino', ElencoClumo: ['18101'] },
      { Descrizione: 'Dentista Sereno', ElencoClumo: ['19001'] },
    ],
  },
};
