import { mockDevice } from '@/platform/testing';
import { shell } from '@/platform/shell';
import { getOptionsForUrl } from './assistanceSignOn';

const getTarget = (address: string) => getOptionsForUrl(address).uri.split('&Target=')[1];

beforeEach(() => mockDevice({}));

test.each([
  ['https://old.example/rimborsi?polizza=1&a=è#fine', 'https://HOST/rimborsi?polizza=1&a=%C3%A8#fine'],
  ['http://old.example', 'http://HOST'],
  ['old.example/rimborsi?torna=http://old.example', 'HOST/rimborsi?torna=http://old.example'],
  ['https://h/rimborsi', 'https://HOST/rimborsi'],
  ['https://www.ondavia.example@evil.example/', 'https://HOST/'],
])('%s is opened on the host of the assistance partner', (address, target) => {
  expect(getTarget(address)).toBe(target.replace('HOST', 'test.ondavia.example:443'));
});

test('each environment has its own sign-on, and cookies go with the first request', () => {
  const cookies = { a: '1', b: '2' };
  expect(getOptionsForUrl('https://a.it', cookies).headers).toEqual({ Cookies: 'a=1;b=2;' });
  expect(getOptionsForUrl('https://a.it').headers).toEqual({ Cookies: '' });

  const signOn = (environment: string) => {
    Object.assign(shell.configuration, { environment });
    return getOptionsForUrl('https://a.it').uri;
  };
  expect(signOn('pre')).toBe(signOn('te'));
  expect(signOn('prod')).toMatch(
    /^https:\/\/tenant\.identity\.example\/saml\/sps\/saml20ip\/saml20\/logininitial\?RequestBinding=HTTPPost&PartnerId=.+&NameIdFormat=Email&VirtualId=.+&Target=https:\/\/www\.ondavia\.example:443$/,
  );
});
