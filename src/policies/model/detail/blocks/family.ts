import {
  appendOtherData,
  dropEmpty,
  expiryRow,
  getLastPremiumTitle,
  numberRow,
  row,
  type Policy,
} from './rows';

/** Businesses are shown like families. */
export const getFamilyInfo = (policy: Policy) => {
  const { address, valuesSaves = [], annualPrize } = policy;
  const [first] = valuesSaves;
  return {
    headerList: dropEmpty([
      numberRow(policy),
      expiryRow(policy),
      row('address', { value: address, unique: true }),
    ]),
    cardList: [...appendOtherData(policy), ...valuesSaves],
    titlePrize: first ? first.label : getLastPremiumTitle(),
    annualPrize: first ? first.value : annualPrize,
  };
};
