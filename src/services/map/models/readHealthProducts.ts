import { readEach } from '@/core/backend/readEach';

export interface HealthProductRecord {
  Descrizione: string;
  ElencoClumo?: string[];
}

/** Those that the customer has; all of them where he has none. */
export const readHealthProducts = (
  records: HealthProductRecord[],
  policies: readonly { productLumoCode?: string }[],
) => {
  const products = readEach(records, ({ Descrizione, ElencoClumo = [] }) => ({
    isHis: policies.some(({ productLumoCode }) => productLumoCode && ElencoClumo.includes(productLumoCode)),
    product: { name: Descrizione, type: ElencoClumo.join('|') },
  }));
  const his = products.filter(({ isHis }) => isHis);
  return (his.length > 0 ? his : products).map(({ product }) => product);
};
