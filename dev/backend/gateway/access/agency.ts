import { throwHttpError } from '../../httpError';
import { findAgency } from '../../samples/access/agencies';
import type { Call, Endpoints } from '../endpoint';

const agencyOf = ({ params }: Call) =>
  findAgency(params.CodiceAgenzia) ?? throwHttpError(404, 'Agenzia non trovata.');

export const agencyEndpoints: Endpoints = {
  'ws/GeolocalizzazioneApp/1.0/GetAgenziaByCodiceCRM': {
    method: 'get',
    needs: 'key',
    required: ['CodiceAgenzia'],
    handler: agencyOf,
  },

  'ws/ReteVenditaApp/1.0/GetReteVenditaPerCodice': {
    method: 'get',
    needs: 'key',
    required: ['CodiceAgenzia', 'Data'],
    handler: (call) => ({ Success: true, Agenzia: agencyOf(call) }),
  },
};
