import type { PolicySample } from '../policies/policies';
import { lifeProducts } from '../products/life';

/** This policy's number has digits only, as notifications require. */
const savings: PolicySample = {
  product: 'savings',
  card: { ...lifeProducts.savings.card, NumeroPolizza: '12345678' },
};

/** Policies of several categories, and an unfinished purchase. */
export const policiesForHome: PolicySample[] = [
  { product: 'car' },
  savings,
  { product: 'home' },
  { product: 'health' },
  { product: 'pension' },
  { product: 'travel', button: 'BTT_CONCLUDI_ACQUISTO' },
  { product: 'twoCars', button: 'BTT_RIPR_EMISSIONE' },
];

/** Enables all services that no product includes. */
export const everyExtraService = Object.fromEntries(
  ['40', '41', '42', '43', '54', '55', '56', '57'].map((code) => [code, true]),
);
