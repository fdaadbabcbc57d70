import { failure, type Endpoints } from '../endpoint';

export const accountEndpoints: Endpoints = {
  'ws/NotificheApp/1.0/SendMailCancellazioneAccount': {
    method: 'post',
    needs: 'token',
    required: ['CodiceUtenteLogin', 'Email'],
    handler: ({ person, params }, { messages }) => {
      if (params.CodiceUtenteLogin !== person.client.CodiceUtenteLogin)
        return failure('L’account non è quello con cui è stato fatto l’accesso.');
      messages.push({
        to: 'servizio.clienti@example.it',
        text: `Cancellazione dell’account ${person.email}`,
      });
      return { Success: true };
    },
  },
};
