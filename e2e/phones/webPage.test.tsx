import { getTopRoute, navigateTo } from '@/core/navigation/navigator';
import { nativeModules } from './nativeModules';
import { onIphones } from './platformTests';
import { wait } from './render';
import { listViews, send } from './renderer';
import { pressArrow, renderScreens } from './renderScreens';
import { isAndroid } from './screen';

/** Calls of the app to the web view and to the system, in this order. */
const calls: string[] = [];

nativeModules.RNCWebViewModule.shouldStartLoadWithLockIdentifier = (isAllowed: boolean) =>
  calls.push(isAllowed ? 'load' : 'block');
nativeModules[isAndroid ? 'IntentAndroid' : 'LinkingManager'].openURL = async (url: string) =>
  calls.push(url);

/** The swipes that close a screen, by their tags. */
const swipes = new Map<number, { enabled: boolean }>();

Object.assign(nativeModules.RNGestureHandlerModule, {
  createGestureHandler: (_: string, tag: number, swipe: { enabled: boolean }) => swipes.set(tag, swipe),
  setGestureHandlerConfig: (tag: number, swipe: { enabled: boolean }) => swipes.set(tag, swipe),
});

let requestOnAndroid: (event: object) => void;

Object.assign(globalThis, {
  RN$registerCallableModule: (
    name: string,
    load: () => { onShouldStartLoadWithRequest: typeof requestOnAndroid },
  ) => {
    if (name === 'RNCWebViewMessagingModule') requestOnAndroid = load().onShouldStartLoadWithRequest;
  },
});

const { AppWebView } = jest.requireActual<typeof import('@/ui/web/AppWebView')>('@/ui/web/AppWebView');

const SHOP = 'https://corvena.example/pay';
const BANK = 'https://bank.example/card';
const CODE = 'https://code.example/sms';

const WebPage = () => <AppWebView source={{ uri: SHOP }} />;

const findPage = () => listViews().find(({ name }) => name === 'RNCWebView')!;

/** Returns whether the page loads this address. */
const request = async (url: string, navigationType: string) => {
  calls.splice(0);
  if (isAndroid) {
    const { messagingModuleName } = findPage().props;
    requestOnAndroid({ messagingModuleName, nativeEvent: { url, loading: true, lockIdentifier: 1 } });
  } else {
    const event = { url, navigationType, isTopFrame: true, lockIdentifier: 1 };
    send(findPage(), 'topShouldStartLoadWithRequest', event);
  }
  await wait();
  return calls[0] === 'load';
};

interface Load {
  by: 'app' | 'link' | 'form' | 'script';
  /** All but the first are redirects. */
  to: string[];
  /** A download ends without a new page. A slow page has not ended when the next load starts. */
  type?: 'download' | 'slow';
}

const navigationTypes = { app: 'other', link: 'click', form: 'formsubmit', script: 'other' };

/** An iPhone asks about every address, then reports its start. */
const startOnIphone = async ({ by, to }: Load) => {
  for (const url of to) {
    if (!(await request(url, navigationTypes[by]))) return false;
    send(findPage(), 'topLoadingStart', { url, loading: true });
  }
  return true;
};

/** Android doesn't ask about the app's own addresses and about forms, but about their redirects. */
const startOnAndroid = async ({ by, to, type }: Load) => {
  const [first, ...redirects] = to;
  let isAllowed = by === 'app' || by === 'form' || (await request(first, by));
  send(findPage(), 'topLoadingProgress', { progress: 0.1 });
  for (const url of redirects) isAllowed &&= await request(url, by);
  // Only once the new page has arrived.
  if (isAllowed && type !== 'download')
    send(findPage(), 'topLoadingStart', { url: to.at(-1), loading: true });
  return isAllowed;
};

/** Sends the events of the phone's web view, in its order. */
const load = async (visit: Load) => {
  const isAllowed = await (isAndroid ? startOnAndroid : startOnIphone)(visit);
  if (isAllowed && visit.type === 'slow') return;
  send(findPage(), 'topLoadingProgress', { progress: 1 });
  if (isAllowed && !visit.type) send(findPage(), 'topLoadingFinish', { url: visit.to.at(-1) });
};

beforeAll(() => renderScreens({ Home: null, WebPage, AssetReader: null }));

/** Opens the page above a document. */
beforeEach(async () => {
  navigateTo('Home');
  await wait();
  navigateTo('AssetReader', { type: 'url', uri: SHOP });
  navigateTo('WebPage', { uri: SHOP });
  await wait();
});

const shop: Load = { by: 'app', to: [SHOP] };
const bank: Load = { by: 'form', to: [BANK] };

test.each<[string, ...Load[]]>([
  ['the response to a form is a redirect', shop, { by: 'form', to: [BANK, CODE] }],
  ["a bank's page refreshes itself", shop, bank, { by: 'script', to: [BANK] }],
  ["a bank's page has a link to its next one", shop, bank, { by: 'link', to: [`${BANK}/2`] }],
  ['a slow page sends its form', shop, { ...bank, type: 'slow' }, { by: 'form', to: [CODE, BANK] }],
  [
    'a form follows a download',
    shop,
    { by: 'link', to: [`${SHOP}.zip`], type: 'download' },
    { by: 'form', to: [BANK, CODE] },
  ],
])('a payment stays in the app if %s', async (_, ...loads) => {
  for (const each of loads) await load(each);
  expect(calls).toEqual(['load']);
});

test.each<[string, ...Load[]]>([
  ['a link', shop, { by: 'link', to: [BANK] }],
  ['a link that redirects', shop, { by: 'link', to: [`${SHOP}/out`, BANK] }],
  ['a first page that redirects', { by: 'app', to: [SHOP, BANK] }],
  ['a link after a download', shop, { ...bank, type: 'download' }, { by: 'link', to: [CODE] }],
  ['an unencrypted link', shop, bank, { by: 'link', to: ['http://bank.example/'] }],
  ["a slow page's script", shop, { ...bank, type: 'slow' }, { by: 'script', to: ['bank://pay'] }],
])('%s opens another site or app outside, after the page has blocked it', async (_, ...loads) => {
  for (const each of loads) await load(each);
  expect(calls).toEqual(['block', loads.at(-1)!.to.at(-1)]);
});

test('a link to a PDF keeps the page as it is, also if another document is open below', async () => {
  await load(shop);
  await load({ by: 'link', to: [`${SHOP}/terms.PDF?version=1`], type: 'download' });
  // Android downloads it.
  expect(calls).toEqual([isAndroid ? 'load' : 'block']);
  expect(getTopRoute()?.name).toBe(isAndroid ? 'WebPage' : 'AssetReader');
  expect(findPage()).toBeDefined();
});

onIphones('the arrow closes the page, but no swipe does', async () => {
  expect([...swipes.values()].at(-1)?.enabled).toBe(false);
  pressArrow();
  await wait();
  expect(getTopRoute()?.name).toBe('AssetReader');
});
