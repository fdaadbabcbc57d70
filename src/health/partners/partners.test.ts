import { UserModel } from '@/access/models/user';
import { getUrl, type MockResponses, getPayload } from '@/core/backend/testing';
import { getInitialConfiguration } from '@/core/configuration/native';
import { navigateAfterLoading } from '@/core/navigation/loadingModal';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { mockNavigator } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { mockDevice } from '@/platform/testing';
import {
  getInsuranceDetailLoadingAction,
  getInsurancesErrorAction,
  getInsurancesSuccessAction,
} from '@/policies/model/actions';
import { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { minimalDetailRecord } from '@/policies/model/detail/testing';
import { runPolicyWorkers } from '@/policies/model/testing';
import { postMedvolaLoadingAction, startCuralisLoadingAction, startMedvolaV2LoadingAction } from './actions';
import { isAllowedInApp } from '@/ui/web/isAllowedInApp';
import { getCuralisUrl, getMedvolaUrl, getMedvolaV2Url } from './urls';
import { actionWatcher } from './watcher';

jest.useFakeTimers();

const user = new UserModel({
  CodiceCliente: '1',
  CodiceFiscale: 'RSSNNA',
  CodiceTipoCliente: '01',
  CodiceUtenteLogin: 'anna',
  Email: 'anna@example.it',
  IamID: 'I',
  PartitaIva: '9',
});

const info = (values: Record<string, string>) =>
  Object.entries(values).map(([Chiave, Valore]) => ({ Chiave, Valore }));

const cardOf = (number: string) =>
  new InsuranceCardModel({
    ChiavePolizza: `key of ${number}`,
    NumeroPolizza: number,
    InfoAddizionali: info({ codiceAgenziaStandard: '100' }),
  });

const GENERIC = 'Si è verificato un errore. Riprova più tardi';
const insured = { ListaBeni: [{ NomeAssicurato: 'ANNA ROSSI;', RamiGaranzie: [] }] };

/** Runs the partners' workers for a customer with two policies. */
const start = (responses: MockResponses = {}, customer = user) => {
  const app = runPolicyWorkers(
    {
      MedvolaCreateSession: { data: { Success: true, SessionGuid: 'G' } },
      'CuralisCreateSession/v1.0': {
        data: { CuralisCreateSessionResult: { Success: true, SessionGuid: 'G' } },
      },
      GetDettaglioEstesoPolizza: ({ ChiavePolizza }) => ({
        data: {
          ...minimalDetailRecord,
          NumeroPolizza: ChiavePolizza,
          BeniAssicurati: insured,
          InfoAddizionali: info({ prodottoCuralis: 'true', lineeCuralis: 'Visite' }),
        },
      }),
      ...responses,
    },
    { user: customer, accessToken: 'T', cookies: { PD: '1', AM: '2' } },
    actionWatcher,
  );
  const { screens } = mockNavigator();
  return {
    ...app,
    getScreens: () => screens.filter(({ name }) => name !== 'LoadingModal'),
    requestsTo: (end: string) => app.sent.filter((call) => getUrl(call).endsWith(end)).map(getPayload),
  };
};

beforeEach(() => mockDevice({}));

test.each(['te', 'prod'] as const)(
  'in the environment "%s", the pages of partners open inside the app',
  (environment) => {
    Object.assign(getInitialConfiguration(), { environment });
    const page = 'https://www.telemedicine.example/crm';
    const addresses = [getMedvolaUrl(page, 'T'), getMedvolaV2Url('G'), getCuralisUrl('G', 'T')];
    expect(addresses.map((address) => isAllowedInApp(address))).toEqual([true, true, true]);
    const hosts = addresses.map((address) => new URL(address).hostname);
    expect(new Set(hosts).size).toBe(1);
    expect(hosts[0].includes('test')).toBe(environment !== 'prod');
  },
);

test('the URL of each partner contains the session and the company', () => {
  mockDevice({ company: '3' });
  const targetOf = (address: string) => new URL(address).searchParams.get('Target')!;
  const signOn = new URL(getCuralisUrl('G', 'T')).searchParams.get('redirect_url')!;
  [targetOf(getMedvolaV2Url('G')), targetOf(signOn)].forEach((target) =>
    expect(Object.fromEntries(new URL(target).searchParams)).toEqual({ GUID: 'G', C: '3' }),
  );
});

test('the telemedicine opens for the very policy, not for one whose number has the same digits in it', async () => {
  const { dispatch, requestsTo, getScreens } = start();
  dispatch(startMedvolaV2LoadingAction({ type: 'GUARANTEES', insuranceNumber: '12' }));
  dispatch(startMedvolaV2LoadingAction({ type: 'PRODUCT', insuranceNumber: '12' }));
  dispatch(getInsurancesErrorAction(false));
  await advanceTimers();
  expect(getScreens()).toEqual([]);

  dispatch(getInsurancesSuccessAction(['3120', '12'].map(cardOf)));
  await advanceTimers();
  const [session, ...others] = requestsTo('MedvolaCreateSession');
  expect(session).toMatchObject({ ChiavePolizza: 'key of 12', Agenzia: '100', IamId: 'I', UserId: 'anna' });
  expect(JSON.parse(session.JsonMetadata as string)).toMatchObject({ tipoBanner: 'GARANZIA' });
  expect(others).toEqual([]);
  expect(getScreens()).toMatchObject([{ name: 'WebPage', params: { headers: { Cookies: 'PD=1;AM=2;' } } }]);
});

test('from the services the telemedicine fails at once while the policies load', async () => {
  const { dispatch, getScreens } = start();
  dispatch(startMedvolaV2LoadingAction({ type: 'PRODUCT' }));
  await advanceTimers();
  expect(getScreens()).toEqual([{ name: 'Error', params: { title: GENERIC } }]);
});

test('no partner page opens over the screen of a deep link that was followed meanwhile', async () => {
  const MedvolaSSO = () => {
    navigateAfterLoading(() => navigateTo(Screens.yourAgency));
    return { data: { Success: true, Token: 'T', Url: 'https://www.telemedicine.example/crm' } };
  };
  const { dispatch, getScreens } = start({ MedvolaSSO });
  dispatch(postMedvolaLoadingAction('1'));
  await advanceTimers();
  expect(getScreens().map(({ name }) => name)).toEqual(['YourAgency']);
});

test.each([
  ['with a reason', { Success: false, DescrizioneErrore: 'Non attivo' }, 'Non attivo'],
  ['without a reason', { Success: false }, GENERIC],
  ['with a response without an address', { Success: true }, GENERIC],
])('the telemedicine shows an error if it rejects the login %s', async (_, data, title) => {
  const { dispatch, getScreens } = start({ MedvolaSSO: { data } });
  dispatch(postMedvolaLoadingAction('1'));
  await advanceTimers();
  expect(getScreens()).toEqual([{ name: 'Error', params: { title } }]);
});

test('the health network gets the insured persons from the page of a policy only, and leaves the open one alone', async () => {
  const { dispatch, requestsTo, getScreens, insurances } = start();
  dispatch(getInsuranceDetailLoadingAction('open'));
  await advanceTimers();
  dispatch(startCuralisLoadingAction({ insuranceKey: 'A' }));
  await advanceTimers();
  dispatch(startCuralisLoadingAction({ insuranceKey: 'A', fromInsuranceDetail: true }));
  await advanceTimers();
  expect(requestsTo('CuralisCreateSession/v1.0')).toMatchObject([
    { CheckDettaglio: 'true', DatiFamiliari: [], Linee: ['Visite'], NumeroPolizza: 'A', IamID: 'I' },
    { CheckDettaglio: 'false', DatiFamiliari: ['ANNA ROSSI'] },
  ]);
  expect(requestsTo('CuralisCreateSession/v1.0')[0]).not.toHaveProperty('PartitaIVA');
  expect(getScreens().map(({ name }) => name)).toEqual(['WebPage', 'WebPage']);
  expect(insurances().insurance.key).toBe('open');
});

const refusal = { data: { CuralisCreateSessionResult: { Success: false } } };
const agency = { title: expect.stringMatching(/^Curalis non risulta abilitato/), agencyButton: true };

test.each<[string, MockResponses, UserModel, object, number]>([
  ['that the agency has to enable', { 'CuralisCreateSession/v1.0': refusal }, user, agency, 1],
  ['that fails to load', { GetDettaglioEstesoPolizza: { status: 500 } }, user, {}, 0],
  [
    'without its product lines',
    { GetDettaglioEstesoPolizza: { data: minimalDetailRecord } },
    user,
    { title: GENERIC },
    0,
  ],
  ['of an unknown customer', {}, user.with({ iamId: undefined }), { title: GENERIC }, 0],
])('no health network opens for a policy %s', async (_, responses, customer, params, calls) => {
  const { dispatch, requestsTo, getScreens } = start(responses, customer);
  dispatch(startCuralisLoadingAction({ insuranceKey: 'A' }));
  await advanceTimers();
  expect(getScreens()).toEqual([{ name: 'Error', params }]);
  expect(requestsTo('CuralisCreateSession/v1.0')).toHaveLength(calls);
});
