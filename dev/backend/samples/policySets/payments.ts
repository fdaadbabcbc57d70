import type { PolicySample } from '../policies/policies';

/**
 * Every kind of renewal and payment, at the customer's agency, at another one, and at one without a bank
 * account.
 */
export const policiesForPayments = (otherAgency: string, withoutIban: string): PolicySample[] => [
  { product: 'car', premium: 245.1, info: { bozzaTvVendibile: 'false' } },
  { product: 'home', button: 'BTT_RINNOVO', expiresInDays: 20, info: { canalePolizza: 'WEB' } },
  { product: 'twoCars', button: 'BTT_RINNOVO', info: { bloccoIncasso: 'true' } },
  { product: 'travel', button: 'BTT_IN_ATTESA' },
  { product: 'business', expiresInDays: 30, info: { ggMora: '0' } },
  { product: 'profession', expiresInDays: 50, info: { ggMora: '0' } },
  {
    product: 'health',
    button: 'BTT_PAGA_RATA',
    agency: otherAgency,
    info: { importoTotaleTitolo: '80,5' },
  },
  { product: 'healthNetwork', button: 'BTT_PAGA_RATA', agency: withoutIban },
  { product: 'boat', button: 'BTT_NULL' },
  { product: 'moped', button: 'BTT_VIS_APPUNTAMENTO' },
];
