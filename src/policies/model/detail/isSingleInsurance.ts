import type { InfoPair } from '../vocabulary/infoPairs';

/** Whether the policy stands by itself, not among others of one contract. */
export const isSingleInsurance = (pairs?: InfoPair[]) =>
  pairs?.some(({ Chiave, Valore }) => Chiave === 'polizzaSingola' && Valore === 'true') ?? false;
