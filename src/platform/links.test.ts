import { canOpen } from './links';

test.each([
  ['https://esempio.it', true],
  ['tel://+39800000001', true],
  ['comgooglemaps://?daddr=45.4,9.1', false],
  ['javascript:alert(1)', false],
  ['esempio', false],
])('a browser opens %s: %s', async (url, isKnown) => {
  expect(await canOpen(url)).toBe(isKnown);
});
