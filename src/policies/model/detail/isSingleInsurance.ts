import type { InfoPair } from '../vocabulary/infoPairs';

/** False if the policy is one of several in a contract. */
export const isSingleInsurance = (pairs?: InfoPair[]) =>
  pairs?.some(({ Chiave, Valore }) => Chiave === 'polizzaSingola' && Valore === 'true') ?? false;
