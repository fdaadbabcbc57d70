import { readEach } from '@/core/backend/readEach';

export interface HealthProductRecord {
  Descrizione: string;
  ElencoClumo?: string[];
}

/** Products of the customer's policies; all products if there are none. */
export const readHealthProducts = (
  records: HealthProductRecord[],
  policies: readonly { productLumoCode?: string }[],
) => {
  const products = readEach(records, ({ Descrizione, ElencoClumo = [] }) => ({
    isOwned: policies.some(({ productLumoCode }) => productLumoCode && ElencoClumo.includes(productLumoCode)),
    product: { name: Descrizione, type: ElencoClumo.join('|') },
  }));
  const owned = products.filter(({ isOwned }) => isOwned);
  return (owned.length > 0 ? owned : products).map(({ product }) => product);
};
