import { type MockResponse, respondAfter } from '@/core/backend/testing';
import type { RootState } from '@/core/state';
import { advanceTimers } from '@/core/workers/testing';
import * as actions from '../actions';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { getDetailChart } from '../selectors/slice';
import { runPolicyWorkers } from '../testing';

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

const openPolicy = (key: string) => actions.getInsuranceDetailSuccessAction({ key } as InsuranceDetailModel);
const loadFunds = () => actions.getInsuranceDetailChartLoadingAction('C50A');
const loadWorth = () => actions.getInsuranceDetailLusentaChartLoadingAction('A', 'polizza=1');

test.each([
  ['chart', loadFunds, QUOTATIONS, { data: quotations }, ['Linea'], false],
  ['chart', loadFunds, QUOTATIONS, { data: '' }, undefined, true],
  ['chart', loadFunds, QUOTATIONS, { status: 500 }, undefined, true],
  ['counterValueChart', loadWorth, COUNTER_VALUE, { data: counterValue }, ['Controvalore'], false],
  ['counterValueChart', loadWorth, COUNTER_VALUE, { data: '' }, undefined, false],
  ['counterValueChart', loadWorth, COUNTER_VALUE, { status: 500 }, undefined, true],
] as const)(
  'the part `%s` of the open policy stores its chart or the error (%#)',
  async (part, load, path, reply, chartKeys, error) => {
    const { dispatch, insurances } = runPolicyWorkers({ [path]: reply });
    dispatch(openPolicy('A'));
    dispatch(load());
    await advanceTimers();
    const { [part]: chart } = insurances().insurance;
    expect(chart).toMatchObject({ loading: false, error });
    expect(chart.data?.chartKeys).toEqual(chartKeys);
  },
);

test('the chart of a product is loaded once, and never shown for a policy opened meanwhile', async () => {
  const { dispatch, insurances, sent } = runPolicyWorkers({ [QUOTATIONS]: { data: quotations } });
  dispatch(openPolicy('A'));
  dispatch(loadFunds());
  dispatch(actions.getInsuranceDetailLoadingAction('B'));
  await advanceTimers();
  expect(insurances().insurance.chart.data).toBeUndefined();

  dispatch(openPolicy('A'));
  dispatch(loadFunds());
  await advanceTimers();
  expect(insurances().insurance.chart.data).toBeDefined();
  expect(sent.filter(({ url }) => url?.endsWith(QUOTATIONS))).toHaveLength(1);
});

test.each<[string, MockResponse, number, MockResponse, string[]]>([
  [
    'value, even if the quotations arrive first',
    { data: counterValue },
    200,
    { data: quotations },
    ['Controvalore'],
  ],
  [
    'value, even if the quotations arrive last',
    { data: counterValue },
    50,
    { data: quotations },
    ['Controvalore'],
  ],
  ['value, if there are no quotations', { data: counterValue }, 50, { status: 404 }, ['Controvalore']],
  ['quotations, if there is no value', { data: '' }, 200, { data: quotations }, ['Linea']],
  ['quotations, if the value fails to load', { status: 404 }, 200, { data: quotations }, ['Linea']],
])('a policy with two charts shows only one: its %s', async (_, worth, delay, funds, chartKeys) => {
  const { dispatch, getState } = runPolicyWorkers({
    [COUNTER_VALUE]: () => respondAfter(delay, worth),
    [QUOTATIONS]: () => respondAfter(100, funds),
  });
  const shown = new Set<string[]>();
  dispatch(openPolicy('A'));
  dispatch(loadWorth());
  dispatch(loadFunds());
  for (let time = 0; time < 5000; time += 50) {
    await jest.advanceTimersByTimeAsync(50);
    const { data } = getDetailChart(getState() as unknown as RootState);
    if (data) shown.add(data.chartKeys);
  }
  expect([...shown]).toEqual([chartKeys]);
});
