import { partnerSites } from '@/core/configuration/partnerSites';
import * as platform from '@/platform/lifecycle/links';
import { mockDevice } from '@/platform/testing';
import { showAlert } from '@/platform/window/alert';
import { getSupportPhoneNumber, mailTo, openPhone } from './contacts';
import { openNavigator } from './openNavigator';
import { openUrl } from './openUrl';
import { getSsoUrl } from './ssoUrl';
import { webViewLink } from './webViewLink';
import { webViewNameResolver } from './webViewNameResolver';

jest.mock('@/platform/window/alert');
jest.mock('@/platform/lifecycle/links');
const open = jest.mocked(platform.open);

let opened: string[] = [];

beforeEach(() => {
  mockDevice({});
  opened = [];
  jest.mocked(showAlert).mockClear();
  open.mockImplementation(async (url) => {
    if (!/^(https|tel|mailto):/.test(url)) throw new Error('No app opens this.');
    opened.push(url);
  });
});

const apple = 'https://maps.apple.com/?daddr=45.4,9.1';
const google =
  'https://www.google.com/maps/dir/?api=1&travelmode=walking&dir_action=navigate&destination=45.4,9.1';

test.each([
  ['a phone number with blanks', () => openPhone('800 000-001'), 'tel:+39800000001'],
  ['a foreign phone number', () => openPhone('+41 91 000'), 'tel:+4191000'],
  ['an empty phone number', () => openPhone(''), undefined],
  ['an e-mail address', () => mailTo('anna@esempio.it'), 'mailto:anna@esempio.it'],
  ['an empty e-mail address', () => mailTo(''), undefined],
  ['a web page', () => openUrl('https://a.it', 'https://b.it'), 'https://a.it'],
  ['a missing app with a website', () => openUrl('app://a', 'https://b.it'), 'https://b.it'],
  ['a missing app without a website', () => openUrl('app://a'), undefined],
  ['a position', () => openNavigator(45.4, 9.1), google],
  ['a position without its latitude', () => openNavigator(0, 9.1), undefined],
])('%s opens the right address, if any', async (_, act, url) => {
  await act();
  expect(opened).toEqual(url ? [url] : []);
});

test("an iPhone without the maps app opens the system's maps, and dials with its own scheme", async () => {
  mockDevice({ os: 'ios' });
  await openNavigator(45.4, 9.1);
  await openPhone('800000001');
  expect(opened).toEqual([apple, 'tel://+39800000001']);
});

test.each([
  ['an iPad', { os: 'ios', tablet: 'true' }, '800 000 001', ['+39 800 000 001']],
  ['an Android tablet', { os: 'android', tablet: 'true' }, '3331234567', ['+39 333 123 4567']],
  // The customer has cancelled the call.
  ['an iPhone', { os: 'ios' }, '800 000 001', []],
] as const)('%s that rejects a call shows the right number, if any', async (_, phone, number, shown) => {
  mockDevice(phone);
  open.mockRejectedValue(new Error('No app opens this.'));
  await openPhone(number);
  expect(jest.mocked(showAlert).mock.calls.map(([, message]) => message)).toEqual(shown);
});

test('a page of the site keeps the order of its members and encodes the whole address once', () => {
  const link = webViewLink({ relativePath: 'preventivatore-app', params: { app: 'a b=', utm_source: 'x' } });
  expect(link).toBe(
    'http://localhost/sites/corvena/preventivatore-app?utm_source=x&utm_medium=app&app=a%20b=',
  );
});

test('the support number of each company is dialled without blanks and shown without prefix', () => {
  const corvena = getSupportPhoneNumber({ isLink: true });
  mockDevice({ company: '3' });
  expect(getSupportPhoneNumber({ isLink: true })).not.toBe(corvena);
  expect(corvena).toMatch(/^\+39\d{9}$/);
  expect(getSupportPhoneNumber()).toMatch(/^( \d{3}){3}$/);
  expect(getSupportPhoneNumber({ hasPrefix: true })).toMatch(/^\+39( \d{3}){3}$/);
});

test.each([
  ['https://sito.it/preventivatore_casa', 'Lusenta nella sezione dedicata al preventivatore casa.'],
  ['review', 'Review'],
  ['http://localhost/sites/roadside/intake?data=x', 'Ondavia.'],
  ['http://localhost/sites/medical/External/lusenta.aspx?p=x', 'Curevo.'],
  [getSsoUrl(partnerSites.telemedicine.test, 'https://sito.it?GUID=x'), 'Medvola.'],
  ['https://sito.it/rinnovi-app', 'Lusenta.'],
])('the page %s is called "%s"', (uri, name) => {
  expect(webViewNameResolver({ uri }, true)).toBe(name);
});
