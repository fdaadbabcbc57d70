import { checkIORPProduct } from './iorpProducts';

test.each([
  ['04', '04R'],
  ['04T', '04T'],
  ['06', '06'],
  ['0', undefined],
  ['07', undefined],
  ['', undefined],
])('"%s" names the product %p', (code, product) => {
  expect(checkIORPProduct(code)).toBe(product);
});
