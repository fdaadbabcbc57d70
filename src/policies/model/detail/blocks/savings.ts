import { getOrderedSavesValues } from '../savesValues';
import { appendOtherData, dropEmpty, expiryRow, headWith, nameRow, numberRow, type Policy } from './rows';

/** Pensions don't end on a date that matters to the customer. */
const hasExpiry = ({ formattedExpiredDate, iorpProduct }: Policy) =>
  !iorpProduct && formattedExpiredDate !== 'Invalid date';

export const getSavesInfo = (policy: Policy) => {
  const number = numberRow(policy);
  const values = getOrderedSavesValues(policy.valuesSaves);
  return {
    headerList: dropEmpty([
      nameRow(policy),
      { ...number, label: `${number.label} ` },
      ...(hasExpiry(policy) ? [{ ...expiryRow(policy), unique: true }] : []),
    ]),
    ...headWith(values[0], [...appendOtherData(policy), ...values]),
  };
};
