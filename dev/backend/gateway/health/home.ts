import { failure, type Endpoints } from '../endpoint';
import { findNumberedPolicy } from '../policies/findPolicy';
import { takeFiles } from '../requests/uploads';

export const homeEndpoints: Endpoints = {
  'ws/NotificheApp/1.0/SendMailAssistenzaCasa': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'Note', 'TipoPrestazione', 'Telefono', 'NPolizza'],
    handler: (call, world) => {
      const { TipoPrestazione, Note, NPolizza } = call.params;
      const { detail } = findNumberedPolicy(call.person, NPolizza);
      const hasRight = detail.InfoAddizionali?.some(({ Chiave }) => Chiave === 'abilitaAssistenzaCasa');
      if (!hasRight) return failure('La polizza non prevede l’assistenza casa.');
      const text = [`${TipoPrestazione}: ${Note}`, ...takeFiles(call, world)].join('\n');
      world.messages.push({ to: 'assistenza.casa@example.it', text });
      return { Success: true };
    },
  },
};
