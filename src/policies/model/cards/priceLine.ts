import { addDotToPrice } from '@/core/formatters/amounts';
import { localeManager } from '@/core/texts/localeManager';
import { isSavesInsurance } from '../vocabulary/productLines';
import type { InsuranceCardModel } from './insuranceCard';

type Policy = Pick<InsuranceCardModel, 'labelWebType' | 'price' | 'redemptionValue' | 'heapPrize'>;

/** Price of a policy, or value of its savings. Amounts under one euro aren't shown. */
export const obtainPriceLabels = ({ labelWebType, price, redemptionValue, heapPrize }: Policy) => {
  const isSavings = isSavesInsurance(labelWebType);
  const amount = (isSavings ? (redemptionValue ?? heapPrize) : price) ?? 0;
  const [euros, cents] = amount.toFixed(2).split('.');
  if (euros === '0') return { priceLabel: '', priceValue: '', centPriceValue: '' };
  return {
    priceLabel: localeManager(isSavings ? 'insurances.redemption_value' : 'insurances.annual_prize'),
    priceValue: addDotToPrice(euros),
    centPriceValue: cents,
  };
};
