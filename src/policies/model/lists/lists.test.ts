import type { UnknownAction } from 'redux';
import { respondAfter } from '@/core/backend/testing';
import { advanceTimers } from '@/core/workers/testing';
import * as actions from '../actions';
import type { ButtonRecord, InsuranceRecord } from '../cards/insuranceRecord';
import { runPolicyWorkers } from '../testing';

jest.useFakeTimers();

const LIST = 'GetListaPolizze';
const BUTTONS = 'GetBottoniByPolizze/v1.0';

const policy = (ChiavePolizza: string, lastDay?: string): InsuranceRecord => ({
  ChiavePolizza,
  DataScadenza: lastDay && `${lastDay}T00:00:00`,
});
const button = (ChiavePolizza: string, Tipo = 'BTT_RINNOVO'): ButtonRecord => ({
  ChiavePolizza,
  Tipo,
  InfoAddizionali: [],
});
const refused = { status: 500 };

type Responses = Parameters<typeof runPolicyWorkers>[0];

const run = async (responses: Responses, ...loads: UnknownAction[]) => {
  const app = runPolicyWorkers(responses);
  for (const load of loads) {
    app.dispatch(load);
    await jest.advanceTimersByTimeAsync(10);
  }
  await advanceTimers();
  return app;
};

const keys = (cards: { id: string }[]) => cards.map(({ id }) => id).join();

test('policies are sorted by expiry date, and each has its buttons', async () => {
  const { insurances, sent } = await run(
    {
      [LIST]: {
        data: [
          policy('late', '2027-01-01'),
          policy('endless'),
          { ...policy('a/+', '2026-01-01'), CodiceTipoScatolaNera: '01' },
          policy('b', '2026-01-01'),
        ],
      },
      [BUTTONS]: {
        data: { GetBottoniByPolizzeResult: [button('a/+', 'BTT_PAGA_RATA'), button('b'), button('a/+')] },
      },
    },
    actions.getInsurancesLoadingAction(),
  );
  const { list, load, buttons } = insurances();
  expect(keys(list)).toBe('b,a/+,late,endless');
  expect(sent[1].params.ChiaviPolizza).toBe('b,a%2F%2B,late,endless');
  expect(list.map(({ button: first }) => first?.info.type)).toEqual([
    'BTT_RINNOVO',
    'BTT_PAGA_RATA',
    undefined,
    undefined,
  ]);
  expect(buttons.data?.['a/+'].info).toEqual({
    type: 'BTT_RINNOVO',
    additionalInfo: { scatolaNera: '01' },
  });
  expect({ load, loading: buttons.loading }).toEqual({ load: false, loading: false });
});

const noButtons = { GetBottoniByPolizzeResult: [] };

test('of two overlapping loads only the later one counts', async () => {
  const lists = [respondAfter(50, { data: [policy('old')] }), { data: [policy('new')] }];
  const { insurances } = await run(
    { [LIST]: () => lists.shift()!, [BUTTONS]: { data: noButtons } },
    actions.getInsurancesLoadingAction(),
    actions.getInsurancesLoadingAction(),
  );
  expect(keys(insurances().list)).toBe('new');
});

test('buttons that arrive while a new list loads are ignored', async () => {
  const lists = [{ data: [policy('old')] }, respondAfter(100, { data: [policy('new')] })];
  const { types } = await run(
    { [LIST]: () => lists.shift()!, [BUTTONS]: () => respondAfter(50, { data: noButtons }) },
    actions.getInsurancesLoadingAction(),
    actions.getInsurancesLoadingAction(),
  );
  expect(types().slice(-3)).toEqual([
    'GET_INSURANCES_SUCCESS',
    'GET_INSURANCES_BUTTONS_LOADING',
    'GET_INSURANCES__BUTTONS_SUCCESS',
  ]);
  expect(types().filter((type) => type === 'GET_INSURANCES__BUTTONS_SUCCESS')).toHaveLength(1);
});

test('loading the archive does not cancel loading the policies in force', async () => {
  const { insurances } = await run(
    { [LIST]: ({ StatoPolizze }) => respondAfter(50, { data: [policy(String(StatoPolizze))] }) },
    actions.getInsurancesLoadingAction(),
    actions.getInsurancesLoadingAction(false),
    actions.getInsurancesToPurchaseLoading(),
  );
  const { list, listArchive, quotations } = insurances();
  expect([list, listArchive, quotations].map(keys)).toEqual(['V', 'A', 'P']);
});

test('a refresh also loads the archive, the policies to buy, and the buttons', async () => {
  const { insurances, types } = await run(
    {
      [LIST]: ({ StatoPolizze, CodiceApplicazione }) => ({
        data: [policy(StatoPolizze === 'V' ? String(CodiceApplicazione) : 'other')],
      }),
      [BUTTONS]: { data: noButtons },
    },
    actions.getInsurancesRefreshLoadingAction(),
  );
  const { list, listArchive, quotations, refreshInsurances, buttons } = insurances();
  expect([list, listArchive, quotations].map(keys)).toEqual(['MWNEWANALYTICS', 'other', 'other']);
  expect(refreshInsurances).toMatchObject({ refreshInsuranceLoading: false, refreshedInsurances: [{}] });
  expect(buttons).toMatchObject({ loading: false, error: false });
  expect(types()).not.toContain('GET_INSURANCES_LOADING');
});

test.each<[string, UnknownAction, Responses, object]>([
  [
    'policies in force',
    actions.getInsurancesLoadingAction(),
    { [LIST]: refused },
    { load: false, errorList: true, buttons: { loading: false, error: true } },
  ],
  [
    'policies in force without a response',
    actions.getInsurancesLoadingAction(),
    { [LIST]: {} },
    { load: false, errorList: true },
  ],
  [
    'the archive',
    actions.getInsurancesLoadingAction(false),
    { [LIST]: refused },
    { loadArchive: false, errorArchive: true, errorList: false },
  ],
  ['what is to be bought', actions.getInsurancesToPurchaseLoading(), {}, { loadQuotations: false }],
  [
    'buttons',
    actions.getInsurancesLoadingAction(),
    { [LIST]: { data: [policy('a')] }, [BUTTONS]: { data: {} } },
    { list: [{ id: 'a' }], errorList: false, buttons: { loading: false, error: true } },
  ],
  [
    'a refresh',
    actions.getInsurancesRefreshLoadingAction(),
    { [LIST]: refused },
    { refreshInsurances: { refreshInsuranceLoading: false, refreshInsuranceError: true } },
  ],
  [
    'a refresh without a response',
    actions.getInsurancesRefreshLoadingAction(),
    { [LIST]: {} },
    { refreshInsurances: { refreshInsuranceLoading: false, refreshInsuranceError: true } },
  ],
])('a failed load of %s ends', async (_, load, responses, expected) => {
  const { insurances } = await run(responses, load);
  expect(insurances()).toMatchObject(expected);
});
