import type { Endpoints } from './endpoint';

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
};
