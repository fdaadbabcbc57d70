import { refuse } from '../../refusal';
import { findAgency } from '../../samples/access/agencies';
import type { Call, Endpoints } from '../endpoint';

const agencyOf = ({ params }: Call) =>
  findAgency(params.CodiceAgenzia) ?? refuse(404, 'Agenzia non trovata.');

export const agencyEndpoints: Endpoints = {
  'ws/GeolocalizzazioneApp/1.0/GetAgenziaByCodiceCRM': {
    method: 'get',
    needs: 'key',
    required: ['CodiceAgenzia'],
    answer: agencyOf,
  },

  'ws/ReteVenditaApp/1.0/GetReteVenditaPerCodice': {
    method: 'get',
    needs: 'key',
    required: ['CodiceAgenzia', 'Data'],
    answer: (call) => ({ Success: true, Agenzia: agencyOf(call) }),
  },
};
