import { dropEmpty, expiryRow, numberRow, row, showLastPremium, type Policy } from './rows';

export const getHomeInfo = (policy: Policy) => ({
  headerList: dropEmpty([
    numberRow(policy),
    expiryRow(policy),
    row('addresses', { values: policy.addresses, unique: true }),
  ]),
  ...showLastPremium(policy),
});
