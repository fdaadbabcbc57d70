import type { Person } from '../../people';
import { extendedNumberOf } from '../../samples/policies/buttons';
import type { Policy } from '../../samples/policies/policies';
import { contractKeyOf } from '../access/customer';
import { failure, type Endpoints } from '../endpoint';
import { findPolicy } from './findPolicy';
import { spendVoucher } from './vouchers';

const hasExtendedNumber =
  (number?: string) =>
  ({ record }: Policy) =>
    extendedNumberOf(record) === number;

/**
 * The customer has sent the payment's summary e-mail: a renewal's button now says so, an instalment's is
 * removed. Only instalments spend their voucher here; renewals did in `GestioneEventoPreventivo`.
 */
const completePayment = (person: Person, policy: Policy, voucher?: string) => {
  const { button } = policy;
  if (button?.Tipo.startsWith('BTT_RINNOVO')) button.Tipo = 'BTT_RIC_RINNOVO_INVIATA';
  if (button?.Tipo !== 'BTT_PAGA_RATA') return;
  policy.button = undefined;
  if (voucher) spendVoucher(person, voucher);
};

export const renewalEndpoints: Endpoints = {
  'ws/PreventivoApp/1.0/GestioneEventoPreventivo': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'Evento', 'Polizza', 'Preventivo', 'ChiavePolizza'],
    handler: ({ person, params }) => {
      const { Evento, Polizza, Preventivo } = params;
      findPolicy(person, hasExtendedNumber(Polizza.NumeroPolizza));
      if (Preventivo.Knmnv !== contractKeyOf(person, Preventivo.CodiceAgenzia))
        return failure('I dati non corrispondono.');
      if (Evento.ImportoCoupon && !spendVoucher(person, Evento.ImportoCoupon))
        return failure('Buono non disponibile.');
      return { Success: true };
    },
  },

  'ws/MefApp/1.0/SendPreventivo': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'Preventivo'],
    handler: ({ person, params }) => {
      const { button } = findPolicy(person, hasExtendedNumber(params.Preventivo.NumeroPolizza));
      if (button?.Tipo !== 'BTT_CHIEDI_RINNOVO') return failure('Richiesta già inviata.');
      button.Tipo = 'BTT_IN_ATTESA';
      return { Success: true };
    },
  },

  'ws/NotificheApp/1.0/SendCustomEmailNotification': {
    method: 'post',
    needs: 'key',
    required: ['CodiceMailNonRegistrato', 'CodiceMailRegistrato', 'ParametriMail'],
    handler: ({ params, customers }, { messages }) => {
      const { Mail, CodiceUtente, NumeroPolizza, ImportoRistorno } = params.ParametriMail;
      const person = customers.find(({ client }) => client.CodiceCliente === CodiceUtente);
      const policy = person?.policies.find(({ record }) => record.NumeroPolizza === NumeroPolizza);
      if (!Mail || !person || !policy) return { OperationResult: false };
      messages.push({
        to: Mail,
        text: `${params.CodiceMailRegistrato} ${JSON.stringify(params.ParametriMail)}`,
      });
      completePayment(person, policy, ImportoRistorno);
      return { OperationResult: true };
    },
  },
};
