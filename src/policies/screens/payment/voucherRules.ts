import { createPickerItemsFromLabels, getDiscountSizes } from '@/core/formatters/pickerItems';
import { getLeftToPay } from '@/policies/model/refunds/calculateDiscount';

/** No voucher amount is chosen. */
export const INIT_SELECTED_DISCOUNT = '-';

const STEP = 10;

const eurosOf = (amount: string) => parseInt(amount, 10);

/** A premium covered in full, or else all that is left of the vouchers. */
const getWholeAmount = (premium: string, total: string) => {
  if (eurosOf(total) > eurosOf(premium)) return [premium];
  return eurosOf(total) % STEP ? [total] : [];
};

/** The voucher amounts that can be spent on a premium, the highest first. All are texts such as "245,10". */
export const getAvailableDiscounts = (premium?: string, total?: string) => {
  if (premium === undefined || total === undefined) return [];
  const [price, left] = [premium, total].map(eurosOf);
  const highest = Math.min(price, left);
  const steps = getDiscountSizes(highest - (highest % STEP), STEP).map(({ value }) => value);
  const rest = left <= price && left % STEP ? [`${left % STEP},00`] : [];
  const amounts = [...getWholeAmount(premium, total), ...steps, ...rest, INIT_SELECTED_DISCOUNT];
  return createPickerItemsFromLabels([...new Set(amounts)]);
};

/** What is left of an amount once the chosen one is taken from it. */
export const takeDiscount = (amount: string, chosen: string) =>
  chosen === INIT_SELECTED_DISCOUNT ? amount : getLeftToPay(amount, chosen);
