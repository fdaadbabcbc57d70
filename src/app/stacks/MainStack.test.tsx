import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore, type UnknownAction } from 'redux';
import { postLoginSuccess } from '@/access/actions/login';
import {
  getSmsChallengeVerifySuccessAction,
  setMfaIsEnabledFromRemote as codes,
} from '@/access/actions/secondFactor';
import { getMockDataSuccessAction, setUseMockDataRegFlow } from '@/core/demo/actions';
import { openLoadingModal, openLoadingScreen } from '@/core/navigation/loadingModal';
import {
  closeScreens,
  getTopRoute,
  getRoutesClosedBy,
  navigateBack,
  navigateTo,
  setNavigator,
} from '@/core/navigation/navigator';
import type { PlainScreenName } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { doLogout } from '@/core/session';
import { setBookingFlowAction } from '@/health/booking/actions';
import { BookingFlowType, initBookingFlow } from '@/health/booking/models/bookingFlow';
import { mockDevice } from '@/platform/testing';
import { PushNotificationBanner } from '../banners/PushNotificationBanner';
import { useDeepLinks } from '../deepLinks';
import { rootReducer } from '../store/rootReducer';
import { fullScreen } from './headers';
import { loadLazyParts } from './lazy';
import { MainStack } from './MainStack';
import { pushRoutes } from './routes';

const logIn = (isReviewUser = false) => postLoginSuccess('id', 'Bearer', 'a', 'r', 'e', 'p', isReviewUser);

const Linked = () => {
  useDeepLinks();
  return <MainStack />;
};

const start = async (company: '1' | '3') => {
  mockDevice({ company });
  const store = createStore(rootReducer);
  render(
    <Provider store={store}>
      <NavigationContainer navigationInChildEnabled onUnhandledAction={() => {}} ref={setNavigator}>
        <Linked />
      </NavigationContainer>
      <PushNotificationBanner />
    </Provider>,
  );
  await act(async () => {});
  return (...actions: UnknownAction[]) => act(async () => actions.forEach(store.dispatch));
};

const openLink = (detail: string) =>
  act(async () => void window.dispatchEvent(new CustomEvent('url', { detail })));

const pressNotice = async (title: string) => {
  const detail = { title, payload: { title } };
  // The banner closes after five seconds, which a busy machine may need to find it.
  jest.useFakeTimers();
  await act(async () => void window.dispatchEvent(new CustomEvent('push', { detail })));
  act(() => jest.advanceTimersByTime(0));
  fireEvent.click(screen.getByLabelText(title));
  jest.useRealTimers();
};

beforeAll(loadLazyParts);

test.each([
  ['1', 'Home', 'the token alone', [logIn()]],
  ['3', 'Login', 'the token without the SMS code', [logIn()]],
  ['3', 'Home', 'the token and the SMS code', [logIn(), getSmsChallengeVerifySuccessAction()]],
  [
    '3',
    'Login',
    'the SMS code of an earlier login',
    [logIn(), getSmsChallengeVerifySuccessAction(), logIn()],
  ],
  ['3', 'Home', 'codes that are switched on after the login', [codes(false), logIn(), codes(true)]],
  ['3', 'Home', 'the login of a reviewer', [logIn(true)]],
  ['3', 'Home', 'the login of an agent', [postLoginSuccess('', '', '', '', '', '', false)]],
  ['3', 'Login', 'a password and the demo of a sign-up', [logIn(), setUseMockDataRegFlow({ agentId: 'A3' })]],
  ['3', 'Login', 'a password and the data of a demo', [logIn(), getMockDataSuccessAction({ mockData: {} })]],
] as const)('the app of company %s shows "%s" after %s', async (company, screen, _, actions) => {
  const dispatch = await start(company);
  expect(getTopRoute()?.name).toBe('Login');
  await dispatch(...actions);
  expect(getTopRoute()?.name).toBe(screen);
});

test('a logout closes every signed-in screen, and the next login opens the tabs', async () => {
  const dispatch = await start('1');
  await dispatch(logIn());
  await act(async () => navigateTo(Screens.archive));
  await act(async () => navigateTo(Screens.error));
  await dispatch(doLogout());
  expect(getTopRoute()?.name).toBe('Login');
  await dispatch(logIn());
  expect(getTopRoute()?.name).toBe('Home');
});

test('a link opened before the login navigates after it, later links at once', async () => {
  const dispatch = await start('1');
  await openLink('cvn://main/polizza/6');
  expect(getTopRoute()?.name).toBe('Login');
  await dispatch(logIn());
  expect(getTopRoute()).toMatchObject({ name: 'InsuranceSelect', params: { type: 6 } });

  await openLink('cvn://main/tabs/menu');
  expect(getTopRoute()?.name).toBe('Menu');
  await openLink('cvn://main/rovix24?insurancePlates=AA000AA');
  expect(getTopRoute()).toMatchObject({ name: 'TowTruckPlates', params: {} });
  await openLink('cvn://main/polizza/');
  expect(getTopRoute()?.name).toBe('TowTruckPlates');
  await openLink('cvn://main/tabs');
  expect(getTopRoute()?.name).toBe('Home');
});

test('a link shows its list even if a modal is open', async () => {
  const dispatch = await start('1');
  await dispatch(logIn());
  await act(async () => navigateTo(Screens.infoWeather));
  await openLink('cvn://main/archivio_sinistri');
  expect(getTopRoute()?.name).toBe('AccidentsArchive');
});

test.each([
  ['a link', () => openLink('cvn://main/la_tua_agenzia'), 'YourAgency'],
  ['a notification', () => pressNotice('Promozione'), 'Notifications'],
])('%s navigates after the pending response, under its modal', async (_, open, name) => {
  const dispatch = await start('1');
  await dispatch(logIn());
  let closeLoading = () => {};
  await act(async () => void (closeLoading = openLoadingModal()));
  await open();
  expect(getTopRoute()?.name).toBe('LoadingModal');

  await act(async () => {
    closeLoading();
    navigateTo(Screens.success);
  });
  expect(getTopRoute()?.name).toBe('Success');
  await act(async () => navigateBack());
  expect(getTopRoute()?.name).toBe(name);
});

const policy = { number: '1', key: 'K', guarantees: [], raw: {} } as never;
const openRequest = () => navigateTo(Screens.requests, { type: 'other_request', title: '' });
const openChangeFrom = (list: 'Archive' | 'Insurance') => () => {
  navigateTo(list, { id: 'K' } as never);
  navigateTo(Screens.cancellation, { policy });
};

test.each([
  ['a tab', () => openLink('cvn://main/tabs/menu'), openRequest, 'Menu'],
  ['the notifications', () => pressNotice('Promozione'), openRequest, 'Notifications'],
  ['a page', () => openLink('cvn://main/la_tua_agenzia'), openRequest, 'YourAgency'],
  ['a list', () => openLink('cvn://main/archivio_sinistri'), openRequest, 'AccidentsArchive'],
  ['a screen below', () => openLink('cvn://main/archivio_polizze'), openChangeFrom('Archive'), 'Archive'],
  ['other policies', () => openLink('cvn://main/polizza/2'), openChangeFrom('Insurance'), 'InsuranceSelect'],
])('navigating to %s asks before it closes an open form', async (_, open, begin, name) => {
  const dispatch = await start('1');
  await dispatch(logIn());
  await act(async () => begin());
  const form = getTopRoute()?.name;
  const answer = async (text: string) => {
    await open();
    await act(async () => fireEvent.click(screen.getByText(text)));
    return getTopRoute()?.name;
  };
  expect(await answer('Continua modifica')).toBe(form);
  expect(await answer('Elimina')).toBe(name);
});

/** Screens above the tabs and below the modals. */
const getPushed = () =>
  getRoutesClosedBy(Screens.menu)
    .map(({ name }) => name)
    .filter((name) => name in pushRoutes);

test.each<[string, PlainScreenName, ('Booking' | 'BookingDetails' | 'BookingHomeProfessionalSummary')[]]>([
  ['apri_prenotazione_prestazione', 'BookingInsurances', ['Booking', 'BookingDetails']],
  ['assistenza_casa', 'BookingHomeInsurances', ['BookingHomeProfessionalSummary']],
])(
  'the link %s asks before it closes an open form of its kind, and keeps all other forms',
  async (link, list, form) => {
    const dispatch = await start('1');
    await dispatch(logIn(), setBookingFlowAction(initBookingFlow(BookingFlowType.recovery, policy)));
    await act(async () => openChangeFrom('Insurance')());
    await act(async () => form.forEach((name) => navigateTo(name, { insuranceId: 'K' })));
    await openLink('cvn://main/archivio_sinistri');

    const answer = async (text: string) => {
      await openLink(`cvn://main/${link}`);
      await act(async () => fireEvent.click(screen.getByText(text)));
      return getPushed();
    };
    const others = ['Insurance', 'Cancellation'];
    expect(await answer('Continua modifica')).toEqual([...others, ...form, 'AccidentsArchive']);
    expect(await answer('Elimina')).toEqual([...others, 'AccidentsArchive', list]);
  },
);

test('a link to a new claim keeps the open claim, but not the list it was opened from', async () => {
  const dispatch = await start('1');
  await dispatch(logIn());
  const follow = () => openLink('cvn://main/apri_sinistro');
  await follow();
  await act(async () => navigateTo(Screens.openAccidentSummary));
  await follow();
  expect(getPushed()).toEqual(['OpenAccidentSummary', 'OpenAccidentInsurances']);
});

test('a link that closes no form does not ask', async () => {
  const dispatch = await start('1');
  await dispatch(logIn());
  await act(async () => navigateTo(Screens.cancellation, { policy }));
  await openLink('cvn://main/la_tua_agenzia');
  await act(async () => navigateBack());
  expect(getTopRoute()?.name).toBe('Cancellation');
});

const endSession = () => navigateTo(Screens.error, { title: 'Sessione scaduta', doLogoutOnClick: true });

test.each([
  ['a modal demands the sign-up', () => navigateTo(Screens.logoutModal)],
  ['the session is being renewed', openLoadingScreen],
  ['the session is expired', endSession],
  [
    'another error covers the one about the expired session',
    () => {
      endSession();
      navigateTo(Screens.error);
    },
  ],
])('neither a link nor a notification navigates while %s', async (_, open) => {
  const dispatch = await start('1');
  await dispatch(logIn());
  await act(async () => open());
  const modals = getRoutesClosedBy();
  await openLink('cvn://main/tabs/menu');
  await openLink('cvn://main/archivio_sinistri');
  await pressNotice('Promozione');
  expect(getRoutesClosedBy()).toEqual(modals);
});

test('a session that expires during the question about an open form stays closed', async () => {
  const dispatch = await start('1');
  await dispatch(logIn());
  await act(async () => openRequest());
  await openLink('cvn://main/tabs/menu');
  await act(async () => endSession());
  await act(async () => fireEvent.click(screen.getByText('Elimina')));
  expect(getTopRoute()?.params).toMatchObject({ title: 'Sessione scaduta' });
});

test.each([
  ['a late response opens another screen', () => navigateTo(Screens.archive)],
  ['a late response closes error modals', () => closeScreens(Screens.error)],
  [
    'the customer goes to the agency from an error above it',
    () => fireEvent.click(screen.getByText('Vai in agenzia')),
  ],
])('the message about the expired session logs out if %s', async (_, close) => {
  const dispatch = await start('1');
  await dispatch(logIn());
  await act(async () => endSession());
  await act(async () => navigateTo(Screens.error, { agencyButton: true }));
  await act(async () => void close());
  expect(getTopRoute()?.name).toBe('Login');
});

test('signed-in screens unmount at logout even with animations', async () => {
  Object.assign(fullScreen, { animation: 'slide_from_bottom' });
  const dispatch = await start('1');
  await dispatch(logIn());
  expect(screen.getByText('I tuoi aggiornamenti')).toBeTruthy();
  await dispatch(doLogout());
  expect(screen.queryByText('I tuoi aggiornamenti')).toBeNull();
});
