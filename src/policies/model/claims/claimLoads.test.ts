import type { AccidentRecord } from '@/policies/model/claims/accident';
import type { AccidentDetailRecord } from '@/policies/model/claims/accidentDetail';
import { advanceTimers } from '@/core/workers/testing';
import * as actions from '../actions';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { runPolicyWorkers } from '../testing';

jest.useFakeTimers();

const OF_CUSTOMER = 'GetSinistriEstesiByCliente';
const OF_POLICY = 'GetSinistriEstesiByPolizza';
const DETAIL = 'GetDettaglioEstesoSinistroByChiaveSinistro';

const claim = (ChiaveSinistro: string, EsitoSinistro = 'APERTO'): AccidentRecord => ({
  ChiaveSinistro,
  ChiavePolizza: 'A',
  EsitoSinistro,
});

/** Responds after a delay. Claim "lost" has no detail. */
const returnDetail = async ({ ChiaveSinistro }: Record<string, unknown>) => {
  await new Promise((resolve) => setTimeout(resolve, 10));
  if (ChiaveSinistro === 'lost') return { status: 500 };
  const data: Partial<AccidentDetailRecord> = {
    // Written in another way than in the list.
    ChiaveSinistro: `0${ChiaveSinistro}`,
    StatoSinistro: 'ACQUISITO',
    StoricoStati: ['APERTO'],
  };
  return { data };
};

const openPolicy = (key: string) => actions.getInsuranceDetailSuccessAction({ key } as InsuranceDetailModel);

test('lists that load in parallel get their own details, and keep a claim whose detail fails', async () => {
  const { dispatch, insurances } = runPolicyWorkers({
    [OF_CUSTOMER]: { data: [claim('1'), claim('lost'), claim('2', 'CHIUSO'), claim('3')] },
    [OF_POLICY]: { data: [claim('4'), claim('1')] },
    [DETAIL]: returnDetail,
  });
  dispatch(openPolicy('A'));
  dispatch(actions.getAccidentsByUserLoadingAction());
  dispatch(actions.getInsuranceDetailAccidentsLoadingAction('A'));
  await advanceTimers();

  const { accidents, loadAccidents, errorAccidents, insurance } = insurances();
  expect({ loadAccidents, errorAccidents }).toEqual({ loadAccidents: false, errorAccidents: false });
  expect(accidents.map(({ detail, result }) => [detail?.accidentKey, result])).toEqual([
    ['1', 'ACQUISITO'],
    [undefined, 'APERTO'],
    [undefined, 'CHIUSO'],
    ['3', 'ACQUISITO'],
  ]);
  expect(insurance.accidents.data?.map(({ detail }) => detail?.accidentKey)).toEqual(['4', '1']);
});

test.each([{ status: 500 }, { data: '' }, { data: [] }, { data: {} }, { data: { StoricoStati: 'APERTO' } }])(
  "a policy's claim whose detail fails (%j) stays listed, and loads it again at the next visit",
  async (failure) => {
    let isLost = true;
    const { dispatch, insurances } = runPolicyWorkers({
      [OF_POLICY]: { data: [claim('1')] },
      [DETAIL]: () => (isLost ? failure : returnDetail({ ChiaveSinistro: '1' })),
    });
    dispatch(openPolicy('A'));
    const loadStatuses = async () => {
      dispatch(actions.getInsuranceDetailAccidentsLoadingAction('A'));
      await advanceTimers();
      return insurances().insurance.accidents.data?.map(({ result }) => result);
    };
    expect(await loadStatuses()).toEqual(['APERTO']);
    isLost = false;
    expect(await loadStatuses()).toEqual(['ACQUISITO']);
  },
);

test.each([{ status: 500 }, { data: '' }, { data: {} }])(
  'a list that fails to load (%j) ends its loading state',
  async (reply) => {
    const { dispatch, insurances } = runPolicyWorkers({ [OF_CUSTOMER]: reply, [OF_POLICY]: reply });
    dispatch(openPolicy('A'));
    dispatch(actions.getAccidentsByUserLoadingAction());
    dispatch(actions.getInsuranceDetailAccidentsLoadingAction('A'));
    await advanceTimers();
    expect(insurances()).toMatchObject({ accidents: [], loadAccidents: false, errorAccidents: true });
    expect(insurances().insurance.accidents).toEqual({ loading: false, error: true, data: [] });
  },
);

test.each([
  ['a pending detail is stored if the customer closes another claim', '2', '1'],
  ['a pending detail is dropped if the customer closes its claim', '1', undefined],
])('%s', async (_, left, arrived) => {
  const { dispatch, insurances } = runPolicyWorkers({ [DETAIL]: returnDetail });
  dispatch(actions.getAccidentDetailLoadingAction('A', '1'));
  dispatch(actions.cancelAccidentDetail(left));
  await advanceTimers();
  expect(insurances().accidentDetail?.accidentKey).toBe(arrived);
});
