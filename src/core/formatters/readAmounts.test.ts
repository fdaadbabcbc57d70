import {
  decimalSanitizeFunds,
  formatImport,
  readNumber,
  showAmount,
  toAmountText,
  toDecimalPoint,
  type Amount,
} from './readAmounts';

test.each<[Amount, string | undefined, string, string, string, number | undefined]>([
  // Written    First amount      Amount or words   To count with  Of a fund      Coordinate
  ['1.200', '1.200,00 €', '1.200,00 €', '1200,00', '1,20', 1.2],
  ['1.250.000', '1.250.000,00 €', '1.250.000,00 €', '1250000,00', '1,25', 1.25],
  ['1.234.567,8', '1.234.567,80 €', '1.234.567,80 €', '1234567,80', '1234567,80', 1234567.8],
  ['1200.50', '1.200,50 €', '1.200,50 €', '1200,50', '1200,50', 1200.5],
  ['45.4642', '45,46 €', '45,46 €', '45,4642', '45,46', 45.4642],
  ['1200.500', '1.200,50 €', '1.200,50 €', '1200,50', '1200,50', 1200.5],
  ['0.125', '0,13 €', '0,13 €', '0,125', '0,13', 0.125],
  ['80,5', '80,50 €', '80,50 €', '80,50', '80,50', 80.5],
  ['0', '0,00 €', '0,00 €', '0,00', '0,00', 0],
  ['-12,50', '-12,50 €', '-12,50 €', '-12,50', '-12,50', -12.5],
  ['€ 1.080', '1.080,00 €', '1.080,00 €', '1080,00', 'NaN', undefined],
  ['Euro 12.5', '12,50 €', 'Euro 12.5', 'Euro 12.5', 'NaN', undefined],
  ['N.D.', undefined, 'N.D.', 'N.D.', 'NaN', undefined],
  ['', undefined, 'n/d', '', 'NaN', undefined],
  [1234.567, '1.234,57 €', '1.234,57 €', '1234,567', '1234,57', 1234.567],
])('each formatter reads the amount %p', (written, first, shown, counted, ofFund, coordinate) => {
  expect([
    formatImport(written),
    showAmount(written),
    toAmountText(written),
    decimalSanitizeFunds(written),
    readNumber(written),
  ]).toEqual([first, shown, counted, ofFund, coordinate]);
});

test.each([
  ['1200,50', '1200.50'],
  ['1.234.567,50', '1234567.50'],
  ['1.200', '1.200'],
  ['1200.50,', '1200.50.'],
  ['1,200.50', '1.200.50'],
])('the typed amount "%s" is checked as "%s"', (typed, checked) => {
  expect(toDecimalPoint(typed)).toBe(checked);
});
