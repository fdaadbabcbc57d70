import type { PolicySample } from '../policies/policies';
import { lifeProducts } from '../products/life';

/** Its number is one that notices can name: digits only. */
const savings: PolicySample = {
  product: 'savings',
  card: { ...lifeProducts.savings.card, NumeroPolizza: '12345678' },
};

/** A bit of everything, a purchase to finish among it. */
export const policiesForHome: PolicySample[] = [
  { product: 'car' },
  savings,
  { product: 'home' },
  { product: 'health' },
  { product: 'pension' },
  { product: 'travel', button: 'BTT_CONCLUDI_ACQUISTO' },
  { product: 'twoCars', button: 'BTT_RIPR_EMISSIONE' },
];

/** Of the services that no product brings with it, all. */
export const everyExtraService = Object.fromEntries(
  ['40', '41', '42', '43', '54', '55', '56', '57'].map((code) => [code, true]),
);
