import type { MockResponse } from '@/core/backend/testing';
import { advanceTimers } from '@/core/workers/testing';
import * as actions from '../actions';
import type { InsuranceCardModel } from '../cards/insuranceCard';
import type { DetailRecord } from '../detail/detailRecord';
import { minimalDetailRecord } from '../detail/testing';
import { info } from '../vocabulary/testing';
import { agency, car, runWithPolicies } from './testing';

jest.useFakeTimers({ now: new Date(2026, 5, 1) });

const savings: Partial<DetailRecord> = { EtichettaWeb: 'Per il risparmio', NumeroPolizzaAIA: '77' };
const pension: Partial<DetailRecord> = {
  EtichettaWeb: 'Per la previdenza complementare',
  ...info({ tipoContrattoVitaPip: '06' }),
};

const open = actions.getInsuranceDetailLoadingAction;
const leave = actions.cancelInsuranceDetail;

const parts = {
  GET_INSURANCE_DETAIL_AGENCY_LOADING: 'agency',
  GET_INSURANCE_MOVEMENTS_LOADING: 'movements',
  GET_INSURANCE_DETAIL_LUSENTA_CHART_LOADING: 'worth',
  GET_INSURANCE_DETAIL_CHART_LOADING: 'funds chart',
  GET_INSURANCE_DETAIL_ACCIDENTS_LOADING: 'claims',
  GET_INSURANCE_DETAIL_DOCUMENTS_LOADING: 'documents',
  GET_INSURANCE_DETAIL_FUNDS_SUCCESS: 'funds',
  GET_IORP_TICKETS_LOADING: 'tickets',
} as Record<string, string>;

test.each<[string, Partial<DetailRecord>, string[]]>([
  ['a car', car, ['agency', 'claims', 'documents']],
  ['savings', savings, ['agency', 'movements', 'documents']],
  [
    'savings with a cash account',
    { ...savings, ...info({ contoPolizzaCash: 'true' }) },
    ['agency', 'movements', 'worth', 'documents'],
  ],
  [
    'savings in funds',
    {
      ...savings,
      CodiceTariffa: 'T',
      ...info({ tipoProdottoZepta: 'Z' }),
      Fondi: { Fondi: [{ CodiceFondo: '1', DescrizioneFondo: 'Uno' }] },
    },
    ['agency', 'movements', 'funds chart', 'documents', 'funds'],
  ],
  [
    "an employee's savings",
    { ...savings, CodiceAgenziaPolizza: '259' },
    ['agency', 'movements', 'documents', 'tickets'],
  ],
  ["an employee's car", { ...car, CodiceAgenziaPolizza: '259' }, ['agency', 'claims', 'documents']],
  [
    "savings of the other company's employee",
    { ...savings, CodiceAgenziaPolizza: '905' },
    ['agency', 'movements', 'documents'],
  ],
  ['a pension', pension, ['agency', 'movements', 'documents', 'tickets']],
])('opening %s loads the right parts', async (_, record, expected) => {
  const { dispatch, types } = runWithPolicies({ A: record });
  dispatch(open('A'));
  await advanceTimers();
  expect(types().flatMap((type) => parts[type] ?? [])).toEqual(expected);
});

test('opening a policy sends the expected requests', async () => {
  const { dispatch, requestsTo } = runWithPolicies({
    'A/+': {
      ...savings,
      DataDecorrenzaPolizza: '2020-01-01T00:00:00',
      ...info({ contoPolizzaCash: 'true', polizzaSingola: 'true' }),
    },
  });
  dispatch(open('A/+'));
  await advanceTimers();
  expect(requestsTo('GetDocumentiByPolizza')).toEqual([
    expect.objectContaining({
      ChiavePolizza: 'A%2F%2B',
      DataPolizza: '2020-01-01T00:00:00',
      PolizzaSingola: true,
      NumeroDiPolizzaAIA: '77',
    }),
  ]);
});

test.each([
  ['A', '134/1'],
  ['B', ''],
])('policy "%s", whose response has no number, opens with that of the list: "%s"', async (key, number) => {
  const unnumbered = { ...car, NumeroPolizza: undefined };
  const { dispatch, policy } = runWithPolicies({ A: unnumbered, B: unnumbered });
  dispatch(actions.getInsurancesSuccessAction([{ id: 'A', insuranceNumber: '134/1' } as InsuranceCardModel]));
  dispatch(open(key));
  await advanceTimers();
  expect(policy().detail.data?.number).toBe(number);
});

test('a policy is loaded once, until it is renamed', async () => {
  const { dispatch, requestsTo, policy } = runWithPolicies({ A: car });
  for (const [name, calls] of [
    [undefined, 1],
    [undefined, 1],
    ['Mia', 2],
    [undefined, 2],
  ] as const) {
    dispatch(open('A', true, name));
    await advanceTimers();
    expect(requestsTo('GetDettaglioEstesoPolizza')).toHaveLength(calls);
    expect(policy()).toMatchObject({
      detail: { loading: false, data: { key: 'A' } },
      agency: { loading: false, data: { agencyCode: '100' } },
      documents: { loading: false, data: [{}] },
    });
  }
  expect(requestsTo('GetAgenziaByCodiceCRM')).toHaveLength(1);
  expect(requestsTo('GetDocumentiByPolizza')).toHaveLength(1);
});

test('two policies opened after each other never mix', async () => {
  const { dispatch, policy } = runWithPolicies({ A: pension, B: { ...car, CodiceAgenziaPolizza: '200' } });
  dispatch(open('A'));
  await jest.advanceTimersByTimeAsync(150);
  dispatch(open('B'));
  dispatch(leave('A'));
  await jest.advanceTimersByTimeAsync(50);
  expect(policy().agency.data).toBeUndefined();
  await advanceTimers();
  expect(policy()).toMatchObject({ detail: { data: { key: 'B' } }, agency: { data: { agencyCode: '200' } } });
  expect(policy().detail.data?.iorpExtension).toBeUndefined();
});

test('closing a policy cancels its requests', async () => {
  const { dispatch, policy } = runWithPolicies({ A: car });
  dispatch(open('A'));
  dispatch(leave('A'));
  await advanceTimers();
  expect(policy().detail).toEqual({ loading: false, error: false, loadingRefresh: false });
});

test.each([
  ['GetDettaglioEstesoPolizza', 'detail', { ...minimalDetailRecord, ...savings }],
  ['GetAgenziaByCodiceCRM', 'agency', agency],
  ['GetDocumentiByPolizza/v1.0', 'documents', { GetDocumentiByPolizzaResult: [{}] }],
  ['GetTransazioniPolizza', 'movements', { DatiTransazionePolizza: {} }],
] as const)('%s fails, and is requested again when the policy is opened again', async (path, part, data) => {
  const reply: MockResponse = {};
  const { dispatch, policy } = runWithPolicies({ A: savings }, { [path]: reply });
  for (const trouble of [{ status: 500 }, { status: 200, data: [] }]) {
    Object.assign(reply, trouble);
    dispatch(open('A'));
    await advanceTimers();
    expect(policy()[part]).toMatchObject({ loading: false, error: true });
  }

  Object.assign(reply, { data });
  dispatch(open('A'));
  await advanceTimers();
  expect(policy()[part]).toMatchObject({ loading: false, error: false, data: expect.anything() });
});
