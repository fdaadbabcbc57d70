import type { Person } from '../people';
import type { Policy } from '../samples/policies';
import { failure, type Endpoints } from './endpoint';
import { takeFiles } from './fileStaging';
import { findNumberedPolicy } from './posizioneAssicurativa';
import { spendVoucher } from './vouchers';

/** Once a payment has been announced, its policy doesn't ask for it any more. A renewal has spent its voucher before. */
const settle = (person: Person, policy: Policy, voucher?: string) => {
  const { button } = policy;
  if (button?.Tipo.startsWith('BTT_RINNOVO')) button.Tipo = 'BTT_RIC_RINNOVO_INVIATA';
  if (button?.Tipo !== 'BTT_PAGA_RATA') return;
  policy.button = undefined;
  if (voucher) spendVoucher(person, voucher);
};

export const notifiche: Endpoints = {
  'ws/NotificheApp/1.0/GetNotifiche': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    answer: ({ person }) => person.notifications,
  },

  'ws/NotificheApp/1.0/ContrassegnaNotificaComeLetta': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'IdNotifica'],
    answer: ({ person, params }) => {
      const notice = person.notifications.find(({ IdNotifica }) => IdNotifica === params.IdNotifica);
      if (!notice) return failure('Notifica non trovata.');
      notice.NotificaLetta = true;
      return { Success: true };
    },
  },

  'ws/NotificheApp/1.0/SendEmailByTemplate': {
    method: 'post',
    needs: 'token',
    required: ['To', 'CodiceTemplate', 'ParametriMail'],
    answer: ({ params }, { messages }) => {
      messages.push({
        to: params.To,
        text: `${params.CodiceTemplate} ${JSON.stringify(params.ParametriMail)}`,
      });
      return { Success: true };
    },
  },

  'ws/NotificheApp/1.0/SendMailCancellazioneAccount': {
    method: 'post',
    needs: 'token',
    required: ['CodiceUtenteLogin', 'Email'],
    answer: ({ person, params }, { messages }) => {
      if (params.CodiceUtenteLogin !== person.client.CodiceUtenteLogin)
        return failure('L’account non è quello con cui è stato fatto l’accesso.');
      messages.push({
        to: 'servizio.clienti@example.it',
        text: `Cancellazione dell’account ${person.email}`,
      });
      return { Success: true };
    },
  },

  'ws/NotificheApp/1.0/SendMailAssistenzaCasa': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'Note', 'TipoPrestazione', 'Telefono', 'NPolizza'],
    answer: (call, world) => {
      const { TipoPrestazione, Note, NPolizza } = call.params;
      const { detail } = findNumberedPolicy(call.person, NPolizza);
      const hasRight = detail.InfoAddizionali?.some(({ Chiave }) => Chiave === 'abilitaAssistenzaCasa');
      if (!hasRight) return failure('La polizza non prevede l’assistenza casa.');
      const text = [`${TipoPrestazione}: ${Note}`, ...takeFiles(call, world)].join('\n');
      world.messages.push({ to: 'assistenza.casa@example.it', text });
      return { Success: true };
    },
  },

  'ws/NotificheApp/1.0/SendCustomEmailNotification': {
    method: 'post',
    needs: 'key',
    required: ['CodiceMailNonRegistrato', 'CodiceMailRegistrato', 'ParametriMail'],
    answer: ({ params, customers }, { messages }) => {
      const { Mail, CodiceUtente, NumeroPolizza, ImportoRistorno } = params.ParametriMail;
      const person = customers.find(({ client }) => client.CodiceCliente === CodiceUtente);
      const policy = person?.policies.find(({ record }) => record.NumeroPolizza === NumeroPolizza);
      if (!Mail || !person || !policy) return { OperationResult: false };
      messages.push({
        to: Mail,
        text: `${params.CodiceMailRegistrato} ${JSON.stringify(params.ParametriMail)}`,
      });
      settle(person, policy, ImportoRistorno);
      return { OperationResult: true };
    },
  },
};
