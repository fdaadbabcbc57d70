import { UserModel } from '@/access/models/user';
import type { MockResponse } from '@/core/backend/testing';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { mockNavigator } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { open } from '@/platform/lifecycle/links';
import { getInsuranceDetailSuccessAction } from '@/policies/model/actions';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { runPolicyWorkers } from '@/policies/model/testing';
import { navigateToIorpQuotationWebsiteAction } from '../actions';
import { actionWatcher } from '../watcher';

jest.mock('@/platform/lifecycle/links', () => ({ open: jest.fn() }));
jest.useFakeTimers();

beforeEach(() => jest.mocked(open).mockClear());

const user = new UserModel({ Nome: 'Anna', CodiceFiscale: 'RSSNNA80A41F205X', Datanascita: '1980-01-01' });

const policy = {
  number: '77',
  productCode: 'C50A',
  iorpProduct: '06',
  valuesSaves: [{ label: 'Totale Premi', value: '8.600,00 €' }],
  funds: {
    Fondi: [
      { CodiceFondo: 'A', Percentuale: '40.5' },
      { CodiceFondo: 'B', Percentuale: '9,5' },
      { CodiceFondo: 'C', Percentuale: '50' },
    ],
  },
  iorpExtension: { supplementaryPension: { amountAccrued: '9000', programmedInvestmentProfileValue: '3' } },
} as unknown as InsuranceDetailModel;

const encrypted: MockResponse = { data: { Result: 'a+b/c=' } };

const start = (insurance: Partial<InsuranceDetailModel> = {}, response = encrypted) => {
  const screens = mockNavigator({ top: 'Insurance' });
  const app = runPolicyWorkers(
    {
      EncryptAES: async () => {
        await new Promise((done) => setTimeout(done, 100));
        return response;
      },
    },
    { user },
    actionWatcher,
  );
  app.dispatch(getInsuranceDetailSuccessAction({ ...policy, ...insurance }));
  return { ...app, ...screens, press: () => app.dispatch(navigateToIorpQuotationWebsiteAction()) };
};

test('two quick presses open one page, which knows the customer and the pension', async () => {
  const { press, sent } = start();
  press();
  press();
  await advanceTimers();

  expect(jest.mocked(open).mock.calls).toEqual([
    [expect.stringMatching(/\/preventivatore-palinor\?quotationInfo=a\+b\/c=$/)],
  ]);
  expect(JSON.parse(JSON.parse(sent[0].data).Data)).toEqual({
    action: 'previcomp',
    nome: 'Anna',
    codiceFiscale: 'RSSNNA80A41F205X',
    sesso: 'Femminile',
    tariffa: 'C50',
    edizione: 'A',
    cumuloPremi: '8.600,00',
    numeroAdesione: '77',
    maturato: '9000',
    dataNascita: '01/01/1980',
    codiceFondo1: 'A',
    percentualeFondo1: '40.5',
    codiceFondo3: 'C',
    percentualeFondo3: '50',
    profiloInvestimento: '3',
  });
});

test.each<[string, Partial<InsuranceDetailModel>, MockResponse]>([
  ['a product without a page', { iorpProduct: 'X' }, encrypted],
  ['a policy without its pension', { iorpExtension: undefined }, encrypted],
  ['a failed encryption', {}, { data: {} }],
])('%s ends in an error', async (_, insurance, response) => {
  const { press, shown } = start(insurance, response);
  press();
  await advanceTimers();
  expect(shown()).toBe('Error');
  expect(open).not.toHaveBeenCalled();
});

test("the website doesn't open if the customer has navigated on", async () => {
  const { press, shown } = start();
  press();
  navigateTo(Screens.yourAgency);
  await advanceTimers();
  expect(shown()).toBe('YourAgency');
  expect(open).not.toHaveBeenCalled();
});
