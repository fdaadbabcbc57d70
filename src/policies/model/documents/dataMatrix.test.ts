import { getInsuranceFromDataMatrix } from './dataMatrix';

test.each([
  [`#CV#${'x'.repeat(25)} 12803 00123456`, '128/03/00123456'],
  [`${'x'.repeat(25)}012801000123456 and more`, '0128/000123456'],
  ['#CV#short', '//'],
])('reads the policy number in the code %s', (scanned, number) => {
  expect(getInsuranceFromDataMatrix(scanned)).toBe(number);
});
