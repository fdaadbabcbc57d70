import { tickets } from '../samples/tickets';
import type { Endpoints } from './endpoint';
import { findPolicy } from './posizioneAssicurativa';

/** What customers ask their pension funds for. */
export const quarvo: Endpoints = {
  'ws/QuarvoService/1.0/GetListaTicketIORP': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente', 'NumeroPolizza'],
    answer: ({ person, params }) => {
      findPolicy(person, ({ record }) => record.NumeroPolizza === params.NumeroPolizza);
      return { Success: true, Tickets: { IORPTicket: tickets } };
    },
  },

  'ws/GenerazioneDocumentiService/1.0/IncrementaVisualizzazioniQuestionarioIorp': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'NumeroPolizza', 'ResettaVisualizzazioni'],
    answer: ({ person, params }) => {
      findPolicy(person, ({ record }) => record.NumeroPolizza === params.NumeroPolizza);
      return { Success: true };
    },
  },
};
