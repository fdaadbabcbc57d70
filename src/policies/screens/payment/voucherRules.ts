import { createPickerItemsFromLabels, getDiscountSizes } from '@/core/formatters/pickerItems';
import { getLeftToPay } from '@/policies/model/refunds/calculateDiscount';

/** Value of the picker while no amount is selected. */
export const INIT_SELECTED_DISCOUNT = '-';

const STEP = 10;

const eurosOf = (amount: string) => parseInt(amount, 10);

/** The whole premium, if the vouchers cover it. Otherwise everything that is left of them. */
const getWholeAmount = (premium: string, total: string) => {
  if (eurosOf(total) > eurosOf(premium)) return [premium];
  return eurosOf(total) % STEP ? [total] : [];
};

/** Amounts that can be used for a premium, the highest first. All are texts such as "245,10". */
export const getAvailableDiscounts = (premium?: string, total?: string) => {
  if (premium === undefined || total === undefined) return [];
  const [price, left] = [premium, total].map(eurosOf);
  const highest = Math.min(price, left);
  const steps = getDiscountSizes(highest - (highest % STEP), STEP).map(({ value }) => value);
  const rest = left <= price && left % STEP ? [`${left % STEP},00`] : [];
  const amounts = [...getWholeAmount(premium, total), ...steps, ...rest, INIT_SELECTED_DISCOUNT];
  return createPickerItemsFromLabels([...new Set(amounts)]);
};

/** Subtracts the chosen amount, if there is one. */
export const takeDiscount = (amount: string, chosen: string) =>
  chosen === INIT_SELECTED_DISCOUNT ? amount : getLeftToPay(amount, chosen);
