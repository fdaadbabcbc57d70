import { clock } from '@/core/clock';
import {
  addDotToPrice,
  decimalSanitize,
  formatNumber,
  formatToItalianEuroCurrency,
  getInsurancePrize,
  setMoneyCurrency,
} from './amounts';
import { accidentDataFormatter, formatDateStringTo, getSysDataFormatted } from './dates';
import { getDiscountSizes } from './pickerItems';
import { capitalizeEveryFirstLetter, capitalizeFirstLetter, formatBytes } from './texts';

test.each([
  [capitalizeFirstLetter('MARIO ROSSI'), 'Mario rossi'],
  [capitalizeFirstLetter(undefined), ''],
  [capitalizeEveryFirstLetter('MARIO  DE rossi'), 'Mario  De Rossi'],

  [formatBytes(0), '0 Bytes'],
  [formatBytes(1536), '1.5 KB'],
  [formatBytes(1024 ** 2), '1 MB'],
  [formatBytes(1536 * 1024, -1), '2 MB'],

  [formatNumber(1234567), '1.234.567'],
  [formatNumber(1234.5678), '1.234,5678'],
  [formatNumber(0, 2), '0,00'],
  [addDotToPrice('123456,7890'), '123.456,7890'],
  [setMoneyCurrency('12,50'), '12,50 €'],
  [setMoneyCurrency('12'), '12'],
  [setMoneyCurrency('10,5%'), '10,5%'],
  [setMoneyCurrency('€ 250.000'), '€ 250.000'],
  [setMoneyCurrency('€ 12,50 €'), '12,50 €'],
  [setMoneyCurrency('di cui tasse 1.200,00 € €'), 'di cui tasse 1.200,00 €'],
  [decimalSanitize('12'), '12,00'],
  [decimalSanitize('12,5'), '12,50'],
  [decimalSanitize('12,345'), '12,345'],
  [getInsurancePrize('99,90', '100'), '99,90'],
  [getInsurancePrize('100,0', '100'), '100,00'],
  [formatToItalianEuroCurrency('1234567.5', '%n %u'), '1.234.567,50 €'],
  [formatToItalianEuroCurrency('1234,50'), '1.234,50 €'],

  [formatDateStringTo('2024-02-03T10:00:00', 'YYYY-MM-DDTHH:mm:ss'), '03/02/2024'],
  [formatDateStringTo('', 'DD/MM/YYYY'), 'Invalid date'],
  [formatDateStringTo('2026-05-04T23:30:00', 'YYYY-MM-DD', 'D MMMM YYYY'), '4 maggio 2026'],
  [formatDateStringTo('2026-05-04', 'YYYY-MM-DD', 'DD MMMM YYYY'), '04 maggio 2026'],
  [formatDateStringTo('04-May-2026', 'DD-MMM-YYYY', 'MMM'), 'mag'],
  [accidentDataFormatter('03/02/2024'), '2024-02-03T00:00:00Z'],
  [accidentDataFormatter(''), undefined],
])('the formatted text %# is "%s"', (text, expected) => {
  expect(text).toBe(expected);
});

test('discounts go down to the step, never to zero', () => {
  expect(getDiscountSizes(30, 10).map(({ value }) => value)).toEqual(['30,00', '20,00', '10,00']);
  expect(getDiscountSizes(0, 10)).toEqual([]);
});

test('timestamps contain the local time', () => {
  clock.now = () => new Date(2024, 1, 3, 9, 5, 7).getTime();
  expect(getSysDataFormatted()).toBe('2024-02-03T09:05:07');
});
