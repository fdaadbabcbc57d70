import { getUserByUserCodeSuccessAction } from '@/access/actions/customer';
import { UserModel } from '@/access/models/user';
import { runFeature } from '@/access/testing';
import { ApiPaths } from '@/core/backend/apiPaths';
import { getUrl, type MockResponses, getPayload } from '@/core/backend/testing';
import { clock } from '@/core/clock';
import { getSavedValues, saveValues } from '@/core/configuration/native';
import { getMockDataSuccessAction } from '@/core/demo/actions';
import { postEncryptSuccess } from '@/core/encryption/actions';
import { advanceTimers } from '@/core/workers/testing';
import { backgroundFetch } from '@/platform/lifecycle/backgroundFetch';
import { healthStore } from '@/platform/permissions/healthStore';
import { mockDevice, setVisibility } from '@/platform/testing';
import { activateWellnessAction, setWellnessIsAvailableAction, setWellnessIsEnabledAction } from './actions';
import { dismissOthers, join } from './participant';
import { wellnessReducer } from './reducer';
import { wellnessInitialState } from './state';
import { actionWatcher } from './watcher';

const now = new Date(2026, 5, 10, 14, 7, 50);
const EVENTS = 'events/wellness/messages';
const points = (steps: number) => ({ data: { responseCosmos: { steps } } });

const user = new UserModel({
  CodiceCliente: '77',
  ConvenzioniAttive: [
    {
      CodiceConvenzione: 'CW',
      DataInizioValidita: '2026-01-01T00:00:00Z',
      DataFineValidita: '2027-01-01T00:00:00Z',
      Polizza: '7',
    },
  ],
});

const start = (responses: MockResponses = {}, customer = user) => {
  const app = runFeature(
    {
      [ApiPaths.encryptAES]: { data: { Result: 'cipher' } },
      [ApiPaths.getWellness]: points(120),
      [EVENTS]: { status: 201 },
      ...responses,
    },
    { wellness: wellnessReducer },
    actionWatcher,
  );
  app.dispatch(getUserByUserCodeSuccessAction(customer));
  const callsTo = (end: string) => app.sent.filter((call) => getUrl(call).endsWith(end));
  return { ...app, callsTo, wellness: () => app.getState().wellness };
};

const logIn = async (responses?: MockResponses) => {
  const app = start(responses);
  app.dispatch(setWellnessIsAvailableAction(true));
  await advanceTimers();
  return app;
};

let scheduled: jest.SpyInstance;

beforeEach(() => {
  jest.restoreAllMocks();
  jest.useFakeTimers();
  jest.spyOn(clock, 'now').mockReturnValue(now.getTime());
  scheduled = jest.spyOn(backgroundFetch, 'configure');
  localStorage.clear();
  document.body.replaceChildren();
  mockDevice({});
});

const refused = { status: 404 };
const offered = { isAvailable: true };
const taking = { isAvailable: true, isEnabled: true, syncPhase: 'successful', syncedPoints: 120 };

test.each<[string, () => unknown, MockResponses, object, { posts?: number }]>([
  ['with points', () => {}, {}, { ...taking, syncType: 'hidden' }, { posts: 1 }],
  ['who never joined', () => {}, { [ApiPaths.getWellness]: refused }, offered, {}],
  ['whose code is not encrypted', () => {}, { [ApiPaths.encryptAES]: refused }, {}, {}],
  [
    'who joined, but whose points fail to load',
    () => join('77'),
    { [ApiPaths.getWellness]: refused },
    { ...offered, isEnabled: true, syncPhase: 'failed' },
    { posts: 1 },
  ],
  [
    'on an Android phone without a health store',
    () => mockDevice({ health: 'missing' }),
    {},
    { ...offered, syncedPoints: 120 },
    {},
  ],
  [
    'with an iPhone that provides no steps',
    () => mockDevice({ os: 'ios', steps: '0' }),
    {},
    { ...offered, syncedPoints: 120 },
    {},
  ],
  [
    'on an iPad',
    () => mockDevice({ os: 'ios', tablet: 'true' }),
    {},
    { ...offered, syncPhase: 'successful', syncedPoints: 120 },
    {},
  ],
  [
    'on an iPad, whose points fail to load',
    () => mockDevice({ os: 'ios', tablet: 'true' }),
    { [ApiPaths.getWellness]: { data: {} } },
    { ...offered, syncPhase: 'failed' },
    {},
  ],
])(
  'after the login, the programme has the right state for a customer %s',
  async (_, arrange, responses, state, { posts = 0 }) => {
    await arrange();
    const { wellness, callsTo } = await logIn(responses);
    expect(wellness()).toEqual({ ...wellnessInitialState, ...state });
    expect([callsTo(EVENTS).length, scheduled.mock.calls.length]).toEqual([posts, posts]);
  },
);

test('steps since the last time are sent, and steps during the request are sent the next time', async () => {
  const time = jest.spyOn(clock, 'now').mockReturnValue(new Date(2026, 5, 1).getTime());
  await join('77');
  time.mockReturnValue(now.getTime());
  await saveValues('lastDate', '08-06-2026 10:15');
  const { callsTo } = await logIn({
    [EVENTS]: () => {
      jest.spyOn(clock, 'now').mockReturnValue(now.getTime() + 180_000);
      return { status: 201 };
    },
  });
  const [post] = callsTo(EVENTS);
  expect(getPayload(post)).toEqual({
    clientCode: 'cipher',
    insurances: [{ initialDate: '2026-01-01T00:00:00.000Z', endDate: '2027-01-01T00:00:00.000Z', id: '7' }],
    healthData: {
      steps: {
        value: 4000,
        startDate: new Date(2026, 5, 8, 10, 15).toISOString(),
        endDate: now.toISOString(),
      },
      workouts: [],
    },
    device: 'android',
  });
  expect(post.headers.get('x-Gateway-APIKey')).toBeUndefined();
  expect(await getSavedValues('lastDate')).toBe('10-06-2026 14:07');
});

test.each([
  ['who may join', true],
  ['who may not join', false],
])('after another customer has joined, a customer %s sends nothing at the login', async (_, isOffered) => {
  await logIn();
  const stopped = jest.spyOn(backgroundFetch, 'stop');
  const read = jest.spyOn(healthStore, 'readSteps');
  const { dispatch, callsTo } = start({ [ApiPaths.getWellness]: refused }, user.with({ clientCode: '78' }));
  dispatch(setWellnessIsAvailableAction(isOffered));
  await advanceTimers();
  expect(stopped).toHaveBeenCalled();
  expect([read.mock.calls, callsTo(EVENTS)]).toEqual([[], []]);
});

const yesterday = new Date(2026, 5, 9, 14, 7, 50);
const lastSend = new Date(2026, 5, 8, 10, 15);

test.each<[string, Date, () => unknown]>([
  ['of the last 24 hours, if no other customer joined on this phone', yesterday, () => {}],
  [
    'from now on, if another customer joined on this phone before',
    now,
    async () => {
      await join('78');
      await saveValues('lastDate', '08-06-2026 10:15');
    },
  ],
  [
    'since the last time, if another customer only logged in meanwhile',
    lastSend,
    async () => {
      await join('77');
      await saveValues('lastDate', '08-06-2026 10:15');
      await dismissOthers('78');
    },
  ],
])('a customer with 0 points who has joined sends the steps %s', async (_, start, arrange) => {
  await arrange();
  const { callsTo } = await logIn({ [ApiPaths.getWellness]: points(0) });
  const steps = { startDate: start.toISOString() };
  expect(getPayload(callsTo(EVENTS)[0])).toMatchObject({ healthData: { steps } });
});

test('if Android still shows its dialog for notifications at the login, the steps are requested after it', async () => {
  setVisibility('hidden');
  const authorize = jest.spyOn(healthStore, 'authorize');
  const { wellness } = await logIn();
  expect(authorize).not.toHaveBeenCalled();

  setVisibility('visible');
  await advanceTimers();
  expect(wellness()).toMatchObject(taking);
});

test('a text that is encrypted for another request is not used as the client code', async () => {
  const { dispatch } = start();
  dispatch(setWellnessIsAvailableAction(true));
  dispatch(postEncryptSuccess('a policy'));
  await advanceTimers();
  expect(JSON.parse((await getSavedValues('wellness'))!)).toMatchObject({ clientCode: 'cipher' });
});

test('an error of the event service keeps the session, and its period is sent again days later', async () => {
  const { types, wellness, callsTo } = await logIn({ [EVENTS]: { status: 401 } });
  expect(callsTo(EVENTS)).toHaveLength(1);
  expect(types().filter((type) => /LOGOUT|TOKEN/.test(type))).toEqual([]);
  expect(wellness().loading).toBe('none');

  jest.spyOn(clock, 'now').mockReturnValue(new Date(2026, 5, 15).getTime());
  const [post] = (await logIn()).callsTo(EVENTS);
  const steps = { startDate: yesterday.toISOString() };
  expect(getPayload(post)).toMatchObject({ healthData: { steps } });
});

test('the demo shows points, and neither sends nor stores data of the agent', async () => {
  const app = start();
  const mockData = {
    [ApiPaths.encryptAES]: { Result: 'cipher' },
    [ApiPaths.getWellness]: { responseCosmos: { steps: 7 } },
  };
  app.dispatch(getMockDataSuccessAction({ mockData }));
  app.dispatch(setWellnessIsAvailableAction(true));
  await advanceTimers();
  app.dispatch(setWellnessIsEnabledAction(true));
  await advanceTimers();
  expect(app.wellness()).toMatchObject({ ...taking, syncedPoints: 7, loading: 'none' });
  expect([app.sent, scheduled.mock.calls, await getSavedValues('wellness')]).toEqual([[], [], undefined]);
});

const alertText = () => document.querySelector('dialog')?.textContent ?? '';
const NO_DATA = 'Non sono riuscito a leggere alcun dato.';

test.each([
  ['an iPhone with steps', { os: 'ios' }, true, [true], ''],
  ['an iPhone without steps', { os: 'ios', steps: '0' }, true, [], NO_DATA],
  ['an iPhone without steps, from the settings', { os: 'ios', steps: '0' }, false, [false], ''],
  ['an iPhone that denies access', { os: 'ios', health: 'refused' }, true, [], NO_DATA],
  ['an Android phone without steps', { steps: '0' }, true, [true], ''],
  ['an Android phone that no longer asks for access', { health: 'blocked' }, true, [], NO_DATA],
  ['the same phone, from the settings', { health: 'blocked' }, false, [], NO_DATA],
] as const)(
  'joining sets the state and shows an error if there is no data: %s',
  async (_, pose, isFromHome, enabled, said) => {
    mockDevice(pose);
    const { dispatch, actions } = start();
    const onFailed = jest.fn();
    const openHealthApp = jest.spyOn(healthStore, 'openSettings').mockResolvedValue(undefined);
    dispatch(activateWellnessAction(isFromHome ? onFailed : undefined));
    await advanceTimers();
    const told = actions.filter(({ type }) => type === 'SET_WELLNESS_IS_ENABLED');
    expect(told).toEqual(enabled.map(setWellnessIsEnabledAction));
    expect(alertText()).toContain(said);
    document.querySelector('dialog button')?.dispatchEvent(new MouseEvent('click'));
    expect(isFromHome ? onFailed : openHealthApp).toHaveBeenCalledTimes(said ? 1 : 0);
  },
);

test('a denied permission on Android shows no message', async () => {
  mockDevice({ health: 'refused' });
  const { dispatch, types } = start();
  dispatch(activateWellnessAction(() => {}));
  await advanceTimers();
  expect([types().at(-1), alertText()]).toEqual(['ACTIVATE_WELLNESS', '']);
});
