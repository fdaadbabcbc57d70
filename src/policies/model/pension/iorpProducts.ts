/** The companies use the same codes for different products. */
export const IORPProducts = {
  palinor: '06',
  orbisel: '04R',
  orbiselTax: '04T',
  brivano: '04R',
  vandro: '04T',
} as const;

type IORPProduct = (typeof IORPProducts)[keyof typeof IORPProducts];

const codes = Object.values(IORPProducts);

/** Finds the product of a contract code. Codes of two characters match the start of a longer one. */
export const checkIORPProduct = (code?: string): IORPProduct | undefined =>
  codes.find((product) => (code?.length === 2 ? product.startsWith(code) : product === code));
