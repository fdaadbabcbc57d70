import { appendOtherData, dropEmpty, expiryRow, numberRow, row, showLastPremium, type Policy } from './rows';

/** Header and card of family and business policies. */
export const getFamilyInfo = (policy: Policy) => {
  const { address, valuesSaves = [] } = policy;
  const [first] = valuesSaves;
  return {
    headerList: dropEmpty([
      numberRow(policy),
      expiryRow(policy),
      row('address', { value: address, unique: true }),
    ]),
    ...(first
      ? {
          cardList: [...appendOtherData(policy), ...valuesSaves],
          titlePrize: first.label,
          annualPrize: first.value,
        }
      : showLastPremium(policy)),
  };
};
