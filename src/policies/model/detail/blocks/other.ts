import {
  appendOtherData,
  dropEmpty,
  dropTitled,
  expiryRow,
  headWith,
  numberRow,
  row,
  type Policy,
} from './rows';

const TITLE = 'Premio';

export const getOtherInfo = (policy: Policy) => {
  const { plates, models, annualPrize, valuesSaves = [] } = policy;
  const rows = appendOtherData(policy);
  return {
    headerList: dropEmpty([
      numberRow(policy),
      expiryRow(policy),
      row('plate', { values: plates }),
      row('model', { values: models }),
    ]),
    ...(annualPrize
      ? { titlePrize: TITLE, annualPrize, cardList: dropTitled(rows, TITLE) }
      : headWith(valuesSaves[0], [...rows, ...valuesSaves])),
  };
};
