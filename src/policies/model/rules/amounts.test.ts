import { formatImport } from './amounts';

test.each([
  ['1.234.567,8', '1.234.567,80 €'],
  ['Euro 12.5', '12,50 €'],
  ['0', '0,00 €'],
  ['N.D.', undefined],
  ['', undefined],
])('shows "%s" as %p', (text, shown) => {
  expect(formatImport(text)).toBe(shown);
});
