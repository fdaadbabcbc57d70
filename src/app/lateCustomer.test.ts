import type { UnknownAction } from 'redux';
import { getUserByUserCodeLoadingAction } from '@/access/actions/customer';
import { getLoginUrlSuccess, postLoginSuccess } from '@/access/actions/login';
import { changePasswordLoadingAction, postUpdateCCEPreferenceLoadingAction } from '@/access/actions/profile';
import { customerRecord, customerResponses } from '@/access/customer/testing';
import { getPayload, getUrl, mockEndpoints, type MockResponse, respondAfter } from '@/core/backend/testing';
import { mockNavigator } from '@/core/navigation/testing';
import { doLogout } from '@/core/session';
import { advanceTimers, runWorkers } from '@/core/workers/testing';
import { getNotificationsLoading } from '@/home/notifications/actions';
import { postMedvolaLoadingAction } from '@/health/partners/actions';
import { postAgencyRequestLoading, postUserRequestLoadingAction, sendRequest } from '@/requests/actions';
import { getWeatherLocationsLoading, NEW_PLACE, setWeatherLocationLoading } from '@/services/weather/actions';
import { rootReducer } from './store/rootReducer';
import { rootWatcher } from './store/rootWatcher';

jest.useFakeTimers();

const CODE = 'GetCodiceClienteByCodiceUtenteLogin';
const RECORD = 'GetClienteByCodiceCliente';
const KEYS = 'GetClienteAnagraficaConChiaviAnagrafica';

const responses: Record<string, MockResponse> = {
  ...customerResponses,
  [RECORD]: { data: { ...customerRecord, IamID: 'iam' } },
  HomeInsurance: { data: { Success: true, LeadList: [] } },
  MedvolaSSO: { data: { Success: true, Token: 'T', Url: 'https://www.telemedicine.example/crm' } },
};

type Reply = () => MockResponse | Promise<MockResponse>;

/** Signs in while the backend responds to one of the requests with `reply`. */
const signIn = async (path: string, reply: Reply) => {
  const { shown } = mockNavigator({ top: 'Home' });
  const backend = { reply };
  const sent = mockEndpoints({ ...responses, [path]: () => backend.reply() });
  const { dispatch } = runWorkers(rootReducer, rootWatcher);
  const logIn = async () => {
    dispatch(getLoginUrlSuccess({ url: 'https://id.example/v1.0/token' }));
    dispatch(postLoginSuccess('id', 'Bearer', 'access', 'refresh', 'anna@example.it', 'secret', false));
    dispatch(getUserByUserCodeLoadingAction());
    await jest.advanceTimersByTimeAsync(4000);
  };
  await logIn();
  return {
    dispatch,
    logIn,
    backend,
    shown,
    find: (end: string) => sent.find((call) => getUrl(call).endsWith(end)),
    count: (end: string) => sent.filter((call) => getUrl(call).endsWith(end)).length,
  };
};

test.each<[string, string, UnknownAction, string, object]>([
  ['the notifications', CODE, getNotificationsLoading(), 'GetNotifiche', { CodiceCliente: '77' }],
  ['the weather alerts', CODE, getWeatherLocationsLoading(), 'GetZone', { CodiceCliente: '77' }],
  [
    'a new weather alert',
    CODE,
    setWeatherLocationLoading(NEW_PLACE, 'Milano'),
    'SetZona',
    { CodiceCliente: '77' },
  ],
  [
    'a new password',
    RECORD,
    changePasswordLoadingAction({ OldPwd: 'old', NewPwd: 'new' }),
    'ChangePwdCIAM',
    { IamId: 'iam' },
  ],
  [
    'a change of contacts',
    RECORD,
    sendRequest({ requestType: 'edit_contact_data' }),
    'InvioModuloRichiesta',
    { CodiceAgenzia: '120' },
  ],
  ['an appointment', RECORD, postAgencyRequestLoading({}), 'PrendiAppuntamento', { Nome: 'Anna' }],
  ['a call-back', KEYS, postUserRequestLoadingAction({}), 'creaTelefonata', { ccuChiamante: 'ccu' }],
  [
    'a consent to electronic documents',
    KEYS,
    postUpdateCCEPreferenceLoadingAction(true),
    'SalvaConsensoContrattualeElettronico',
    { Kmnv: 'key' },
  ],
])(
  "the request for %s contains the customer's data, even if they load late or only after a retry",
  async (_, late, action, path, expected) => {
    for (const reply of [() => respondAfter(5000, responses[late]), () => ({ status: 500 })]) {
      const { dispatch, backend, find } = await signIn(late, reply);
      backend.reply = () => responses[late];
      dispatch(action);
      await advanceTimers();
      expect(getPayload(find(path)!)).toMatchObject(expected);
    }
  },
);

type App = Awaited<ReturnType<typeof signIn>>;

test.each<[string, string, UnknownAction, (app: App) => unknown]>([
  ['a call-back', KEYS, postUserRequestLoadingAction({}), ({ find }) => find('creaTelefonata')],
  [
    'a consent to electronic documents',
    KEYS,
    postUpdateCCEPreferenceLoadingAction(true),
    ({ find }) => find('SalvaConsensoContrattualeElettronico'),
  ],
  [
    'a request',
    'HomeInsurance',
    sendRequest({ requestType: 'other_request' }),
    ({ find }) => find('InvioModuloRichiesta'),
  ],
  ['a partner page', 'auth/session', postMedvolaLoadingAction('77'), ({ shown }) => shown() === 'WebPage'],
])('%s waits for %s, but not for long', async (_, path, action, isDone) => {
  const app = await signIn(path, () => new Promise(() => {}));
  app.dispatch(action);
  await advanceTimers();
  expect(isDone(app)).toBeFalsy();
  await advanceTimers();
  expect(isDone(app)).toBeTruthy();
});

test('a request that a logout interrupted is not sent again, however late the backend reports it', async () => {
  const { dispatch, backend, logIn, count, shown } = await signIn(
    'HomeInsurance',
    () => responses.HomeInsurance,
  );
  const send = () => dispatch(sendRequest({ requestType: 'other_request', insuranceNumber: 'P' }));
  const LeadList = [{ CodiceAgenzia: '120', NumeroPolizza: 'P', Azione: '49' }];
  backend.reply = () => respondAfter(20_000, { data: { Success: true, LeadList } });
  send();
  dispatch(doLogout());
  await logIn();
  send();
  await jest.advanceTimersByTimeAsync(30_000);
  expect(count('InvioModuloRichiesta')).toBe(1);
  expect(shown()).toBe('RequestAlreadyMadeModal');
});
