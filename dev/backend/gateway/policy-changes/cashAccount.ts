import { readInfoPairs } from '@/policies/model/vocabulary/infoPairs';
import { type Endpoints, failure } from '../endpoint';
import { findNumberedPolicy } from '../policies/findPolicy';

const toNumber = (amount = '') => Number(amount.replaceAll('.', '').replace(',', '.'));

/** Withdrawals from a cash account, and changes of its plan. */
export const cashAccountEndpoints: Endpoints = {
  'ws/PosizioneAssicurativaApp/1.0/GestionePianoContopolizzaCash': {
    method: 'post',
    needs: 'token',
    required: ['CodiceCliente', 'IdPolizza', 'Importo'],
    handler: ({ person, params }) => {
      const { IdPolizza, Importo, Iban, CodiceStato, Frazionamento } = params;
      const { detail } = findNumberedPolicy(person, IdPolizza);
      const account = readInfoPairs(detail.InfoAddizionali ?? []);
      if (account.contoPolizzaCash !== 'true') return failure('La polizza non ha un conto.');
      if (!/^[1-9]\d*(\.\d\d)?$/.test(Importo)) return failure("L'importo non è valido.");

      if (Iban === undefined) {
        const isKnown = CodiceStato === account.codiceStato && Frazionamento;
        return isKnown ? { Success: true } : failure('Il piano non può essere cambiato.');
      }
      if (Iban !== account.iban) return failure('Il conto corrente non è quello della polizza.');
      if (Number(Importo) > toNumber(account.capitaleDisponibile))
        return failure("L'importo supera il capitale disponibile.");
      return { Success: true };
    },
  },
};
