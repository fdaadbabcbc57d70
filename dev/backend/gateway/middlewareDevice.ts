import { refuse } from '../refusal';
import { documentsOf } from '../samples/documents';
import type { Endpoints } from './endpoint';
import { findPolicy } from './posizioneAssicurativa';

/** These services want keys encoded once more than a query is: "/" and "+" would cut them short. */
const readKey = (text: string) =>
  /[/+]/.test(text) ? refuse(400, 'La chiave non è codificata.') : decodeURIComponent(text);

/** What else is known of the policies in the lists. */
export const middlewareDevice: Endpoints = {
  'gateway/MiddlewareDevice/1.0/GetBottoniByPolizze/v1.0': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    answer: ({ person, params }) => {
      const keys = String(params.ChiaviPolizza ?? '')
        .split(',')
        .map(readKey);
      const buttons = person.policies.flatMap(({ button }) => button || []);
      return {
        GetBottoniByPolizzeResult: buttons.filter(({ ChiavePolizza }) => keys.includes(ChiavePolizza)),
      };
    },
  },

  'gateway/MiddlewareDevice/1.0/GetDocumentiByPolizza/v1.0': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'ChiavePolizza', 'PolizzaSingola'],
    answer: ({ person, params, origin }) => {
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
    answer: ({ person, params }) => {
      const key = decodeURIComponent(params.ChiavePolizza);
      const { detail } = findPolicy(person, (policy) => policy.record.ChiavePolizza === key);
      return { GetFondiByPolizzaResult: detail.Fondi ?? { Fondi: [] } };
    },
  },
};
