export const toCents = (amount: string) => Math.round(Number(amount.replace(',', '.')) * 100);

/** What a voucher leaves to pay of a premium; all three are texts such as "1200,50". */
export const calculateDiscount = (premium: string, voucher: string) =>
  ((toCents(premium) - toCents(voucher)) / 100).toFixed(2).replace('.', ',');

/** A premium may have fallen since its voucher was spent: then nothing is left to pay. */
export const getLeftToPay = (premium: string, voucher: string) =>
  toCents(voucher) > toCents(premium) ? '0,00' : calculateDiscount(premium, voucher);

/** Less than a euro counts as nothing left to pay. */
export const isNothingLeft = (premium = '') => parseInt(premium, 10) === 0;
