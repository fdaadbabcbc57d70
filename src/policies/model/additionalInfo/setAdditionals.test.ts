import { UserModel } from '@/access/models/user';
import type { MockResponses } from '@/core/backend/testing';
import { advanceTimers } from '@/core/workers/testing';
import * as actions from '../actions';
import type { InsuranceButtonModel } from '../cards/insuranceButton';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { runPolicyWorkers } from '../testing';

jest.useFakeTimers();

const user = new UserModel({ Nome: 'Anna' });
const byTransfer = { canalePolizza: 'TRADIZIONALE' };

const press = (key: string, type: string, more: Record<string, string> = {}) =>
  actions.setAdditionalInfoLoading(user, { type, additionalInfo: { agenziaPolizza: '134', ...more } }, key);

const returnAgency: MockResponses[string] = async ({ CodiceAgenzia }) => {
  await new Promise((resolve) => setTimeout(resolve, 500));
  return { data: { CodiceAgenzia, Agenti: [], DatiGeolocalizzazione: {}, DatiIndirizzo: {} } };
};

const run = async (response: MockResponses[string], ...presses: ReturnType<typeof press>[]) => {
  const { dispatch, insurances } = runPolicyWorkers({ GetAgenziaByCodiceCRM: response }, { user });
  dispatch(actions.getInsurancesSuccessAction([]));
  presses.forEach(dispatch);
  await advanceTimers();
  return insurances();
};

test.each([
  ['a renewal by transfer has its agency', press('A', 'BTT_RINNOVO', byTransfer), '134'],
  ['an instalment has its agency', press('A', 'BTT_PAGA_RATA'), '134'],
  ['a renewal on the web needs none', press('A', 'BTT_RINNOVO'), undefined],
])('%s', async (_, pressed, agencyCode) => {
  const { additionalInfo, load } = await run(returnAgency, pressed);
  expect([additionalInfo?.id, additionalInfo?.agency?.agencyCode, load]).toEqual(['A', agencyCode, false]);
});

test('`additionalInfo` is built even if loading the agency fails', async () => {
  const { additionalInfo, load } = await run({ status: 500 }, press('A', 'BTT_PAGA_RATA'));
  expect([additionalInfo?.id, load]).toEqual(['A', false]);
});

test('a late `additionalInfo` does not replace that of a later press', async () => {
  const { additionalInfo } = await run(returnAgency, press('A', 'BTT_PAGA_RATA'), press('B', 'BTT_RINNOVO'));
  expect(additionalInfo?.id).toBe('B');
});

const button = { key: 'A', info: { type: 'BTT_RINNOVO', additionalInfo: {} } } as InsuranceButtonModel;
const buttonsArrive = actions.getInsurancesButtonsSuccessAction({ buttons: { A: button }, insurances: [] });

test('a policy that loads late does not change the payment that is open', async () => {
  const { dispatch, insurances } = runPolicyWorkers({}, { user });
  const arrive = () =>
    dispatch(actions.getInsuranceDetailSuccessAction({ key: 'A', isActive: true } as InsuranceDetailModel));
  dispatch(buttonsArrive);
  dispatch(press('B', 'BTT_RINNOVO'));
  arrive();
  await advanceTimers();
  expect(insurances().additionalInfo?.id).toBe('B');

  dispatch(actions.getInsuranceDetailLoadingAction('A'));
  arrive();
  await advanceTimers();
  expect(insurances().additionalInfo?.id).toBe('A');
});

test.each([
  ['in force', true, 'A', 'A'],
  ['in force without a button', true, 'B', undefined],
  ['in the archive', false, 'A', undefined],
])('the `additionalInfo` of an open policy %s loads without a press', async (_, isActive, key, pressed) => {
  const { dispatch, insurances } = runPolicyWorkers({}, { user });
  dispatch(actions.getInsuranceDetailSuccessAction({ key, isActive } as InsuranceDetailModel));
  dispatch(buttonsArrive);
  await advanceTimers();
  expect(insurances().additionalInfo?.id).toBe(pressed);
});
