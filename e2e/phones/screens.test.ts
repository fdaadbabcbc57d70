import { format } from 'node:util';
import { postLoginLoading } from '@/access/actions/login';
import { setMfaIsEnabledFromRemote } from '@/access/actions/secondFactor';
import { loggedOutModals, loginRoutes, pushRoutes, signedInModals } from '@/app/stacks/routes';
import { store } from '@/app/store/store';
import { isOnTop, tryGoBack, navigateBack, navigateTo } from '@/core/navigation/navigator';
import type { PlainScreenName } from '@/core/navigation/routeParams';
import { type ScreenName, Screens } from '@/core/navigation/screens';
import { openApp, settle } from './openApp';
import { customer, params } from './params';
import { listUnreachable, press } from './press';

const withoutScreen: Partial<Record<ScreenName, string>> = {
  Main: 'holds the tabs',
  BookingPageInfo: 'no stack has it',
  Chart: 'no stack has it',
  EditInsurance: 'no stack has it',
  First: 'no stack has it',
};

const loggedOut = { Login: 'none', ...loginRoutes, ...loggedOutModals };
const signedIn = { ...pushRoutes, ...signedInModals };
const names = Object.values(Screens).filter((name) => !(name in withoutScreen));

/** The navigator warns of routes that share a name, and of parameters that are functions: the app has both. */
const expected = /screens with the same name|Non-serializable values/;

const logged: string[] = [];

const log = (...parts: unknown[]) => {
  const text = format(...parts);
  if (!expected.test(text)) logged.push(text);
};

const expectNoFaults = () => expect([...logged.splice(0), ...listUnreachable()]).toEqual([]);

const open = async (name: ScreenName) => {
  const given = (params as Partial<Record<ScreenName, object>>)[name];
  navigateTo(name as PlainScreenName, given as undefined);
  await settle();
};

const visit = async (name: ScreenName) => {
  await open(name);
  expectNoFaults();
  if (isOnTop(name)) return;
  // Some screens open an explanation over themselves.
  navigateBack();
  await settle();
  expect(isOnTop(name)).toBe(true);
  expectNoFaults();
};

let close: () => Promise<unknown>;

beforeAll(async () => {
  Object.assign(console, { error: log, warn: log });
  close = await openApp();
});

afterEach(async () => {
  while (tryGoBack()) await settle();
  expect(logged.splice(0)).toEqual([]);
});

afterAll(() => close());

describe('before the login', () => {
  test.each(names.filter((name) => name in loggedOut))('%s', visit);
});

describe('after the login', () => {
  beforeAll(async () => {
    store.dispatch(setMfaIsEnabledFromRemote(false));
    store.dispatch(postLoginLoading({ username: customer.email, password: customer.password, mfa: false }));
    await settle();
  });

  test.each([
    ['Home', ['Continua', 'Continua', 'Fine']],
    ['Insurance', ['Continua', 'Fine']],
  ] as const)('the tour of %s', async (name, buttons) => {
    await open(name);
    for (const button of buttons) {
      expectNoFaults();
      await press(button);
    }
  });

  test.each(names.filter((name) => name in signedIn || !(name in loggedOut)))('%s', visit);

  test.each([
    ['Requests', 'Aggiungi allegato', 'Annulla'],
    ['ProfileEdit', 'Condizione professionale', 'Altra condizione'],
    ['Profile', 'Esci', 'Annulla'],
    ['Insurance', 'Gestisci la tua polizza', 'Chiudi'],
  ] as const)('the sheet that %s opens by "%s"', async (name, button, choice) => {
    await open(name);
    await press(button);
    expectNoFaults();
    await press(choice);
  });
});
