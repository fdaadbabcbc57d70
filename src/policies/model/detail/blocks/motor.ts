import { dropEmpty, expiryRow, numberRow, row, showLastPremium, type Policy } from './rows';

export const getAutoInfo = (policy: Policy) => {
  const { plates = [], models = [] } = policy;
  const vehicles = plates.flatMap((plate, index) => [
    row('plate', { value: plate }),
    row('model', { value: models[index] }),
  ]);
  return {
    headerList: dropEmpty([numberRow(policy), expiryRow(policy), ...vehicles]),
    ...showLastPremium(policy),
  };
};
