import { appendOtherData, dropEmpty, getLastPremiumTitle, nameRow, numberRow, type Policy } from './rows';

export const getTravelInfo = (policy: Policy) => ({
  headerList: dropEmpty([nameRow(policy), numberRow(policy)]),
  cardList: appendOtherData(policy),
  titlePrize: getLastPremiumTitle(),
});
