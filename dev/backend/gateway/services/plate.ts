import { platesOf } from '../../samples/policies/plates';
import type { Endpoints } from '../endpoint';

/** For this plate the response has no `VeicoloAssicurato`. */
const UNTOLD = 'YY000YY';

export const plateEndpoints: Endpoints = {
  'ws/VeicoliApp/1.0/VerificaCoperturaTarga': {
    method: 'get',
    needs: 'key',
    required: ['Targa'],
    handler: ({ params: { Targa } }, { people }) => {
      const insured = people.flatMap(({ policies }) => policies.filter(({ state }) => state === 'V'));
      return Targa === UNTOLD ? {} : { VeicoloAssicurato: insured.flatMap(platesOf).includes(Targa) };
    },
  },
};
