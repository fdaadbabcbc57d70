import { throwHttpError } from '../../httpError';
import { decryptParam } from '../encryption';
import type { Endpoints } from '../endpoint';

export const wellnessEndpoints: Endpoints = {
  'gateway/VelmoraWellness/1.0/datiMovimento': {
    method: 'get',
    needs: 'key',
    withoutDefaults: true,
    required: ['codiceCliente'],
    handler: ({ params }, { people }) => {
      const code = decryptParam(params.codiceCliente);
      const person = people.find(({ client }) => client.CodiceCliente === code);
      return person?.movePoints === undefined
        ? throwHttpError(404, 'Nessun dato di movimento.')
        : { responseCosmos: { steps: person.movePoints } };
    },
  },
};
