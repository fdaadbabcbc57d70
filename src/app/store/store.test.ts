import { getUserByUserCodeSuccessAction } from '@/access/actions/customer';
import { setIsFontScaling } from '@/access/actions/device';
import { setMfaIsEnabledFromRemote } from '@/access/actions/secondFactor';
import { UserModel } from '@/access/models/user';
import { doLogout } from '@/core/session';
import { setNotificationsRecipientAction } from '@/home/notifications/actions';
import { preview } from '@/platform/preview';
import { setLastSeenSuspensionExpiryDateAction } from '@/policies/model/actions';
import { acceptStep, finishAttempt, startAttempt } from '@/policies/model/renewal/attempts/actions';
import type { AttemptKind } from '@/policies/model/renewal/attempts/state';
import { cleanLocalRequestStatusAction, setResponseMissing } from '@/requests/actions';
import { tooltipsUpdateInfoStatusAction } from '@/ui/tour/actions';

const sent = { agencyCode: '123', code: 49, timestamp: 1 };

/** Creates the store from the persisted state, like a cold start. */
const start = async () => {
  jest.resetModules();
  Object.assign(jest.requireActual('@/platform/preview').preview.settings, preview.settings);
  // After a logout, the app requests the address of the login page.
  const backend = jest.requireActual('@/core/backend/testing') as typeof import('@/core/backend/testing');
  backend.mockEndpoints({ loginEndpoint: { data: {} } });
  const { store } = jest.requireActual('./store') as typeof import('./store');
  const { initFullStore } = jest.requireActual('./initFullStore') as typeof import('./initFullStore');
  const persistor = initFullStore();
  await new Promise<void>((resolve) => {
    const look = () => store.getState()._persist?.rehydrated && resolve();
    store.subscribe(look);
    look();
  });
  return { store, stop: () => persistor.flush() };
};

beforeEach(() => {
  localStorage.clear();
  preview.settings.storagePassphrase = 'nineteen characters';
});

test('a logout keeps the font scale, the tour, the remote switches and the sent requests; the state is still persisted', async () => {
  const { store, stop } = await start();
  store.dispatch(tooltipsUpdateInfoStatusAction({ info: 'weather', status: true }));
  store.dispatch(setMfaIsEnabledFromRemote(false));
  store.dispatch(setIsFontScaling());
  const { tooltips, walkthrough } = store.getState();

  store.dispatch(doLogout());
  const { auth, ...after } = store.getState();
  expect(after.tooltips).toBe(tooltips);
  expect(after.walkthrough).toBe(walkthrough);
  expect(auth).toMatchObject({
    inLogout: true,
    isFontScaling: true,
    mfa: { isAuth: false, isEnabledFromRemote: false },
  });

  store.dispatch(cleanLocalRequestStatusAction([sent]));
  store.dispatch(setResponseMissing(true));
  await stop();
  const later = (await start()).store.getState();
  expect(later.request).toMatchObject({ localRequestsStatus: [sent], isResponseMissing: true });
  expect(later.tooltips.weather).toBe(true);
  expect(later.auth.mfa.isEnabledFromRemote).toBe(true);
});

test('the date on which a reminder was seen is persisted until a logout', async () => {
  const { store, stop } = await start();
  store.dispatch(setLastSeenSuspensionExpiryDateAction());
  await stop();

  // Earlier versions of the app persisted nothing else.
  const { lastSeenSuspensionExpiryDate, _persist } = JSON.parse(localStorage.getItem('persist:insurances')!);
  localStorage.setItem('persist:insurances', JSON.stringify({ lastSeenSuspensionExpiryDate, _persist }));
  const later = await start();
  const { insurances } = later.store.getState();
  expect(insurances).toMatchObject({
    lastSeenSuspensionExpiryDate: expect.any(String),
    attempts: { byId: {} },
  });
  later.store.dispatch(doLogout());
  await later.stop();
  expect((await start()).store.getState().insurances.lastSeenSuspensionExpiryDate).toBeUndefined();
});

test('the customer who gets the notifications of this phone is persisted encrypted, even after a logout', async () => {
  const { store, stop } = await start();
  store.dispatch(setNotificationsRecipientAction('C0077'));
  store.dispatch(doLogout());
  await stop();
  expect(JSON.stringify(localStorage)).not.toContain('C0077');
  expect((await start()).store.getState().notifications.recipient?.clientCode).toBe('C0077');
});

const signIn = (CodiceCliente: string) => getUserByUserCodeSuccessAction(new UserModel({ CodiceCliente }));

const pay = (kind: AttemptKind) => {
  const started = startAttempt(kind, { id: kind, info: { type: '', additionalInfo: {} } });
  const { id } = started.payload;
  return { id, actions: [started, acceptStep(id, 'event')] };
};

test.each([
  ['the same customer', 'C0077', 0, ['price']],
  ['the same customer after a month', 'C0077', 31, []],
  ['another customer', 'C0078', 0, []],
])(
  'an unfinished payment is persisted encrypted, even after a logout: %s can continue it',
  async (_, clientCode, days, expected) => {
    const { store, stop } = await start();
    const [price, renewal] = [pay('price'), pay('renewal')];
    [signIn('C0077'), ...price.actions, ...renewal.actions].forEach(store.dispatch);
    store.dispatch(finishAttempt(renewal.id));
    store.dispatch(doLogout());
    await stop();
    expect(JSON.stringify(localStorage)).not.toContain('C0077');

    const later = (await start()).store;
    const now = Date.now() + days * 24 * 60 * 60 * 1000;
    jest.spyOn(Date, 'now').mockReturnValue(now);
    later.dispatch(signIn(clientCode));
    jest.restoreAllMocks();
    const { byId } = later.getState().insurances.attempts;
    expect(Object.values(byId).map(({ kind }) => kind)).toEqual(expected);
  },
);

test('the tour is persisted encrypted; if it cannot be decrypted, it is reset', async () => {
  const { store, stop } = await start();
  store.dispatch(tooltipsUpdateInfoStatusAction({ info: 'weather', status: true }));
  await stop();
  expect(localStorage.getItem('persist:tooltips')).not.toMatch(/true|homeTutorial/);

  preview.settings.storagePassphrase = 'another passphrase!';
  localStorage.setItem('persist:request', 'not JSON');
  const { tooltips, request } = (await start()).store.getState();
  expect(tooltips.weather).toBe(false);
  expect(request.localRequestsStatus).toEqual([]);
});
