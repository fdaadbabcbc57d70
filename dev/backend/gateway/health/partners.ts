import { randomUUID } from 'node:crypto';
import { failure, type Endpoints } from '../endpoint';
import { findNumberedPolicy } from '../policies/findPolicy';

/** Sessions with the partners for video visits and for finding doctors. */
export const partnersEndpoints: Endpoints = {
  'ws/AreaRiservataApp/1.0/MedvolaSSO': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    handler: ({ person }) =>
      person.services['54']
        ? { Success: true, Token: randomUUID(), Url: 'https://test.telemedicine.example/crm' }
        : failure('Il servizio di telemedicina non è attivo.'),
  },

  'ws/AreaRiservataApp/1.0/MedvolaCreateSession': {
    method: 'get',
    needs: 'token',
    required: ['Agenzia', 'ChiavePolizza', 'IamId', 'NumeroPolizza', 'UserId', 'JsonMetadata'],
    handler: ({ person, params }) => {
      findNumberedPolicy(person, params.NumeroPolizza);
      return { Success: true, SessionGuid: randomUUID() };
    },
  },

  'gateway/MiddlewareDevice/1.0/CuralisCreateSession/v1.0': {
    method: 'post',
    needs: 'token',
    required: [
      'CheckDettaglio',
      'CodiceFiscale',
      'CodiceTipoUtente',
      'EMail',
      'IamID',
      'Linee',
      'NumeroPolizza',
    ],
    handler: ({ person, params }) => {
      const { detail } = findNumberedPolicy(person, params.NumeroPolizza);
      const isEnabled = detail.InfoAddizionali?.some(
        ({ Chiave, Valore }) => Chiave === 'polizzaCuralis' && Valore === 'true',
      );
      return {
        CuralisCreateSessionResult: isEnabled
          ? { Success: true, SessionGuid: randomUUID() }
          : { Success: false },
      };
    },
  },
};
