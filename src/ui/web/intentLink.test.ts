import { parseIntentLink } from './intentLink';

const store = 'https://play.google.com/store/apps/details?id=it.bank.app';

test.each([
  ['//pay?id=1#2#Intent;scheme=bank;package=it.bank.app;end', 'bank://pay?id=1#2', store],
  ['bank://pay#Intent;package=it.bank.app;end', 'bank://pay', store],
  [
    '//pay#Intent;S.browser_fallback_url=http%3A%2F%2Fa.it%3Fb%3D1;package=it.bank.app;end',
    undefined,
    'http://a.it?b=1',
  ],
  [
    '//pay#Intent;scheme=bank;S.browser_fallback_url=https://a.it?b=1&c=2;end',
    'bank://pay',
    'https://a.it?b=1&c=2',
  ],
  [
    '//pay#Intent;scheme=bank;S.browser_fallback_url=javascript:alert(1);package=it.bank.app&x=1;end',
    'bank://pay',
    undefined,
  ],
  ['alert(1)#Intent;scheme=JavaScript;end', undefined, undefined],
  ['//a#Intent;scheme=javascript%3Aalert(1)%2F%2F;end', undefined, undefined],
  ['///data/data/it.corvena/shared_prefs#Intent;scheme=file;end', undefined, undefined],
  ['intent://a#Intent;scheme=bank;end#Intent;end', undefined, undefined],
  ['//pay#Intent;scheme=%E0%A4%A;end', undefined, undefined],
])('the link intent:%s', (link, address, alternative) => {
  expect(parseIntentLink(`intent:${link}`)).toEqual({ address, alternative });
});

test('other links are no intents', () => {
  expect(parseIntentLink('https://a.it/#Intent;scheme=bank;end')).toBeUndefined();
});
