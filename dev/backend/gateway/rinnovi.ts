import { extendedNumberOf } from '../samples/buttons';
import type { Policy } from '../samples/policies';
import { contractKeyOf } from './cliente';
import { failure, type Endpoints } from './endpoint';
import { findPolicy } from './posizioneAssicurativa';
import { spendVoucher } from './vouchers';

const hasExtendedNumber =
  (number?: string) =>
  ({ record }: Policy) =>
    extendedNumberOf(record) === number;

/** Renewals, and their prices. */
export const rinnovi: Endpoints = {
  'ws/PreventivoApp/1.0/GestioneEventoPreventivo': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'Evento', 'Polizza', 'Preventivo', 'ChiavePolizza'],
    answer: ({ person, params }) => {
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
    answer: ({ person, params }) => {
      const { button } = findPolicy(person, hasExtendedNumber(params.Preventivo.NumeroPolizza));
      if (button?.Tipo !== 'BTT_CHIEDI_RINNOVO') return failure('Richiesta già inviata.');
      button.Tipo = 'BTT_IN_ATTESA';
      return { Success: true };
    },
  },
};
