import { clock } from '@/core/clock';
import { getInsuranceFromDataMatrix } from './dataMatrix';
import { showQuestionnaireAlertBy } from './questionnaireAlert';
import { RefundModel } from './refund';

test.each([
  [`#CV#${'x'.repeat(25)} 12803 00123456`, '128/03/00123456'],
  [`${'x'.repeat(25)}012801000123456 and more`, '0128/000123456'],
  ['#CV#short', '//'],
])('reads the policy number of %s', (scanned, number) => {
  expect(getInsuranceFromDataMatrix(scanned)).toBe(number);
});

test.each([
  [25, '25,00'],
  [25.5, '25,50'],
  [0.05, '0,05'],
])('writes the amount %p with its cents', (amount, text) => {
  expect(RefundModel.convertNumberToDecimalString(amount)).toBe(text);
});

test.each([
  ['three years to the day', { creationDate: '10/05/2020', rawCounter: '2' }, true],
  ['a day too early', { creationDate: '11/05/2020' }, false],
  ['reminded three times', { creationDate: '10/05/2010', rawCounter: '3' }, false],
  ['filled in', { creationDate: '10/05/2010', rawCounter: '0', lastEditDate: '01/01/2012' }, false],
])('reminds of the pension questionnaire: %s', (_, pension, due) => {
  clock.now = () => new Date(2023, 4, 10, 12).getTime();
  expect(showQuestionnaireAlertBy(pension)).toBe(due);
});
