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
  const data: AccidentDetailRecord = {
    ChiaveSinistro: `${ChiaveSinistro}`,
    ChiavePolizza: 'A',
    StatoSinistro: 'ACQUISITO',
    StoricoStati: ['APERTO'],
  };
  return { data };
};

const openPolicy = (key: string) => actions.getInsuranceDetailSuccessAction({ key } as InsuranceDetailModel);

test('lists that load in parallel get their own details, and leave out a claim whose detail fails', async () => {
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
    [undefined, 'CHIUSO'],
    ['3', 'ACQUISITO'],
  ]);
  expect(insurance.accidents.data?.map(({ detail }) => detail?.accidentKey)).toEqual(['4', '1']);
});

test("a policy's claim whose detail failed is loaded again at the next visit", async () => {
  let isLost = true;
  const { dispatch, insurances } = runPolicyWorkers({
    [OF_POLICY]: { data: [claim('1')] },
    [DETAIL]: () => returnDetail({ ChiaveSinistro: isLost ? 'lost' : '1' }),
  });
  dispatch(openPolicy('A'));
  const countClaims = async () => {
    dispatch(actions.getInsuranceDetailAccidentsLoadingAction('A'));
    await advanceTimers();
    return insurances().insurance.accidents.data?.length;
  };
  expect(await countClaims()).toBe(0);
  isLost = false;
  expect(await countClaims()).toBe(1);
});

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
