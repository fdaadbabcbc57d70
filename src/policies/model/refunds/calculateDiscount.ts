export const toCents = (amount: string) => Math.round(Number(amount.replace(',', '.')) * 100);

/** Amount due after the voucher. All three are texts such as "1200,50". */
export const calculateDiscount = (premium: string, voucher: string) =>
  ((toCents(premium) - toCents(voucher)) / 100).toFixed(2).replace('.', ',');

/** Like `calculateDiscount`, but never negative: the premium may have dropped after the voucher was spent. */
export const getLeftToPay = (premium: string, voucher: string) =>
  toCents(voucher) > toCents(premium) ? '0,00' : calculateDiscount(premium, voucher);

/** Amounts under one euro count as zero. */
export const isNothingLeft = (premium = '') => parseInt(premium, 10) === 0;
