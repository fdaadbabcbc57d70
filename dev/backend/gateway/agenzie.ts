import { refuse } from '../refusal';
import { agencies } from '../samples/agencies';
import type { Call, Endpoints } from './endpoint';

const findAgency = ({ params }: Call) =>
  agencies.find(({ CodiceAgenzia }) => CodiceAgenzia === params.CodiceAgenzia) ??
  refuse(404, 'Agenzia non trovata.');

export const agenzie: Endpoints = {
  'ws/GeolocalizzazioneApp/1.0/GetAgenziaByCodiceCRM': {
    method: 'get',
    needs: 'key',
    required: ['CodiceAgenzia'],
    answer: findAgency,
  },

  'ws/ReteVenditaApp/1.0/GetReteVenditaPerCodice': {
    method: 'get',
    needs: 'key',
    required: ['CodiceAgenzia', 'Data'],
    answer: (call) => ({ Success: true, Agenzia: findAgency(call) }),
  },
};
