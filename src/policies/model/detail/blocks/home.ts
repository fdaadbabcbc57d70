import {
  appendOtherData,
  dropEmpty,
  expiryRow,
  getLastPremiumTitle,
  numberRow,
  row,
  type Policy,
} from './rows';

export const getHomeInfo = (policy: Policy) => ({
  headerList: dropEmpty([
    numberRow(policy),
    expiryRow(policy),
    row('addresses', { values: policy.addresses, unique: true }),
  ]),
  cardList: appendOtherData(policy),
  titlePrize: getLastPremiumTitle(),
});
