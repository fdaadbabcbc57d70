import { format } from 'node:util';
import { loggedOutModals, loginRoutes, pushRoutes, signedInModals } from '@/app/stacks/routes';
import { isOnTop, navigateBack } from '@/core/navigation/navigator';
import { type ScreenName, Screens } from '@/core/navigation/screens';
import { closeScreens, openApp, openScreen, settle, signIn } from './openApp';
import { onAndroid, onIphones } from './platformTests';
import { listMoved } from './nativeParents';
import { listUnreachable, press } from './press';
import { listViews } from './renderer';
import { isAndroid } from './screen';

const withoutScreen: Partial<Record<ScreenName, string>> = {
  Main: 'contains the tabs',
  BookingPageInfo: 'not in any navigator',
  Chart: 'not in any navigator',
  EditInsurance: 'not in any navigator',
  First: 'not in any navigator',
};

const loggedOut = { Login: 'none', ...loginRoutes, ...loggedOutModals };
const signedIn = { ...pushRoutes, ...signedInModals };
const names = Object.values(Screens).filter((name) => !(name in withoutScreen));

/** React Navigation warns of nested routes with one name, and of functions as parameters. Both are needed. */
const ignored = /screens with the same name|Non-serializable values/;

/** Errors and warnings of React Native. */
const logged: string[] = [];

const log = (...parts: unknown[]) => {
  const text = format(...parts);
  if (!ignored.test(text)) logged.push(text);
};

/** Since the last call. */
const listFaults = () => [...logged.splice(0), ...listMoved()];

const expectNoProblems = () => expect([...listFaults(), ...listUnreachable()]).toEqual([]);

const visit = async (name: ScreenName) => {
  await openScreen(name);
  expectNoProblems();
  if (isOnTop(name)) return;
  // Some screens first open an info screen, which covers them.
  navigateBack();
  await settle();
  expect(isOnTop(name)).toBe(true);
  expectNoProblems();
};

/** Text colours of the status bar that the native screens ask for. */
const listStatusBars = () => listViews().flatMap(({ props }) => props.statusBarStyle ?? []);

let close: () => Promise<unknown>;

beforeAll(async () => {
  Object.assign(console, { error: log, warn: log });
  close = await openApp();
});

afterEach(async () => {
  await closeScreens();
  expect(listFaults()).toEqual([]);
});

afterAll(() => close());

describe('before the login', () => {
  test.each(names.filter((name) => name in loggedOut))('%s', visit);

  onAndroid('password managers and SMS codes reach the fields: no native screen contains them', async () => {
    await openScreen('PasswordRecovery');
    expect(listViews().filter(({ name }) => name.startsWith('RNSScreen'))).toEqual([]);
  });
});

describe('after the login', () => {
  beforeAll(signIn);

  test.each([
    ['Home', ['Continua', 'Continua', 'Fine']],
    ['Insurance', ['Continua', 'Fine']],
  ] as const)('the tour of %s', async (name, buttons) => {
    await openScreen(name);
    for (const button of buttons) {
      expectNoProblems();
      await press(button);
    }
  });

  test.each(names.filter((name) => name in signedIn || !(name in loggedOut)))('%s', visit);

  onIphones.each([
    ['Quotation', 'light'],
    ['Archive', 'dark'],
  ] as const)('the text of the status bar over %s is %s', async (name, color) => {
    await openScreen(name);
    expect([...new Set(listStatusBars())]).toEqual([color]);
  });

  test('screen readers read the page of a carousel, which iPhones would take for a percentage', () => {
    const dots = listViews().find(({ props }) => props.accessibilityRole === 'adjustable')!;
    expect(dots.props.accessibilityValue).toEqual(
      isAndroid ? { min: 1, max: 3, now: 1 } : { text: '1 di 3' },
    );
  });

  test('screen readers say which tab is selected', () => {
    const tabs = ['Home', 'Profilo', 'Servizi', 'Notifiche', 'Menu'];
    const selected = listViews().filter(({ props }) => props.accessibilityState?.selected);
    const names = selected.map(({ props }) => props.accessibilityLabel);
    expect(names.filter((name) => tabs.includes(name))).toEqual(['Home']);
  });

  test('a web page goes on scrolling after a swipe', async () => {
    await openScreen('WebPage');
    const page = listViews().find(({ name }) => name === 'RNCWebView')!;
    // Android needs no rate.
    expect(page.props.decelerationRate).toBe(isAndroid ? undefined : 0.998);
  });

  test.each([
    ['Requests', 'Aggiungi allegato', 'Annulla'],
    ['ProfileEdit', 'Condizione professionale', 'Altra condizione'],
    ['Profile', 'Esci', 'Annulla'],
    ['Insurance', 'Gestisci la tua polizza', 'Chiudi'],
  ] as const)('the sheet that %s opens by "%s"', async (name, button, choice) => {
    await openScreen(name);
    await press(button);
    expectNoProblems();
    await press(choice);
  });
});
