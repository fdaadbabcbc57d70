import { dropEmpty, nameRow, numberRow, showLastPremium, type Policy } from './rows';

export const getTravelInfo = (policy: Policy) => ({
  headerList: dropEmpty([nameRow(policy), numberRow(policy)]),
  ...showLastPremium(policy),
});
