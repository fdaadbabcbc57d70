/** Either company gives these codes to products of its own. */
export const IORPProducts = {
  palinor: '06',
  orbisel: '04R',
  orbiselTax: '04T',
  brivano: '04R',
  vandro: '04T',
} as const;

type IORPProduct = (typeof IORPProducts)[keyof typeof IORPProducts];

const codes = Object.values(IORPProducts);

/** The product that a contract's code names; two characters may stand for a longer code. */
export const checkIORPProduct = (code?: string): IORPProduct | undefined =>
  codes.find((product) => (code?.length === 2 ? product.startsWith(code) : product === code));
