import type { Policy } from '../samples/policies';
import type { Endpoints } from './endpoint';

/** Once a payment has been announced, its policy doesn't ask for it any more. */
const settle = (policy: Policy) => {
  if (policy.button?.Tipo === 'BTT_PAGA_RATA') policy.button = undefined;
  else if (policy.button?.Tipo.startsWith('BTT_RINNOVO')) policy.button.Tipo = 'BTT_RIC_RINNOVO_INVIATA';
};

export const notifiche: Endpoints = {
  'ws/NotificheApp/1.0/GetNotifiche': {
    method: 'get',
    needs: 'token',
    required: ['CodiceCliente'],
    answer: ({ person }) => person.notifications,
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

  'ws/NotificheApp/1.0/SendCustomEmailNotification': {
    method: 'post',
    needs: 'key',
    required: ['CodiceMailNonRegistrato', 'CodiceMailRegistrato', 'ParametriMail'],
    answer: ({ params, customers }, { messages }) => {
      const { Mail, CodiceUtente, NumeroPolizza } = params.ParametriMail;
      const policy = customers
        .find(({ client }) => client.CodiceCliente === CodiceUtente)
        ?.policies.find(({ record }) => record.NumeroPolizza === NumeroPolizza);
      if (!Mail || !policy) return { OperationResult: false };
      messages.push({
        to: Mail,
        text: `${params.CodiceMailRegistrato} ${JSON.stringify(params.ParametriMail)}`,
      });
      settle(policy);
      return { OperationResult: true };
    },
  },
};
