import { settle } from '@/core/workers/testing';
import * as actions from '../actions';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { runPolicies } from '../testing';

jest.useFakeTimers();

const QUOTATIONS = 'GetQuotazioniFondo';
const COUNTER_VALUE = 'AndamentoControValore';

const quotations = {
  QuotazioniFondoComune: [
    {
      Grafico: { TitoloGrafico: '(Anno 2026)' },
      ValoriGriglia: { Righe: [{ LabelRiga: '1', LabelRiga2: 'Gennaio', Valori: ['10,5'] }] },
      ValoriColonne: { AltreColonne: { Colonne: [{ Testo: 'LINEA' }] } },
    },
  ],
};
const counterValue = { Detail: "Controvalore=[['01-Jan-2026',100,0]]" };

const open = (key: string) => actions.getInsuranceDetailSuccessAction({ key } as InsuranceDetailModel);
const loadFunds = () => actions.getInsuranceDetailChartLoadingAction('C50A');
const loadWorth = () => actions.getInsuranceDetailLusentaChartLoadingAction('A', 'polizza=1');

test.each([
  ['funds', loadFunds, QUOTATIONS, { data: quotations }, ['Linea'], false],
  ['funds', loadFunds, QUOTATIONS, { data: '' }, undefined, true],
  ['funds', loadFunds, QUOTATIONS, { status: 500 }, undefined, true],
  ['worth', loadWorth, COUNTER_VALUE, { data: counterValue }, ['Controvalore'], false],
  ['worth', loadWorth, COUNTER_VALUE, { data: '' }, undefined, false],
  ['worth', loadWorth, COUNTER_VALUE, { status: 500 }, undefined, true],
])('the chart of the %s ends its load (%#)', async (_, load, path, reply, chartKeys, error) => {
  const { dispatch, insurances } = runPolicies({ [path]: reply });
  dispatch(open('A'));
  dispatch(load());
  await settle();
  const { chart } = insurances().insurance;
  expect(chart).toMatchObject({ loading: false, error });
  expect(chart.data?.chartKeys).toEqual(chartKeys);
});

test('a product is asked for its chart once, and never draws it for a policy opened meanwhile', async () => {
  const { dispatch, insurances, sent } = runPolicies({ [QUOTATIONS]: { data: quotations } });
  dispatch(open('A'));
  dispatch(loadFunds());
  dispatch(actions.getInsuranceDetailLoadingAction('B'));
  await settle();
  expect(insurances().insurance.chart.data).toBeUndefined();

  dispatch(open('A'));
  dispatch(loadFunds());
  await settle();
  expect(insurances().insurance.chart.data).toBeDefined();
  expect(sent.filter(({ url }) => url?.endsWith(QUOTATIONS))).toHaveLength(1);
});

test('a chart of funds that fails takes none away, however early the other one came', async () => {
  const { dispatch, insurances } = runPolicies({
    [COUNTER_VALUE]: { data: counterValue },
    [QUOTATIONS]: { status: 500 },
  });
  for (let visit = 0; visit < 2; visit += 1) {
    dispatch(actions.getInsuranceDetailLoadingAction('A'));
    dispatch(loadWorth());
    dispatch(loadFunds());
    await settle();
    expect(insurances().insurance.chart).toMatchObject({ error: false, data: expect.anything() });
  }
});
