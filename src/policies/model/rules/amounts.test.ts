import { formatImport, toAmountText } from './amounts';

test.each([
  ['1.234.567,8', '1.234.567,80 €'],
  ['Euro 12.5', '12,50 €'],
  ['0', '0,00 €'],
  ['N.D.', undefined],
  ['', undefined],
])('shows "%s" as %p', (text, shown) => {
  expect(formatImport(text)).toBe(shown);
});

test.each([
  ['1.200,5', '1200,50'],
  ['1.200.300,50', '1200300,50'],
  ['1.200', '1200,00'],
  ['1200.5', '1200,50'],
  ['80,5', '80,50'],
  ['1.080,00 €', '1080,00'],
  ['N.D.', 'N.D.'],
  ['', ''],
])('reads the premium %p as %p', (text, expected) => {
  expect(toAmountText(text)).toBe(expected);
});
