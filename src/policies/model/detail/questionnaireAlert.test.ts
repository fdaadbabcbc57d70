import { clock } from '@/core/clock';
import { showQuestionnaireAlertBy } from './questionnaireAlert';

test.each([
  ['three years to the day', { creationDate: '10/05/2020', rawCounter: '2' }, true],
  ['a day too early', { creationDate: '11/05/2020' }, false],
  ['reminded three times', { creationDate: '10/05/2010', rawCounter: '3' }, false],
  ['filled in', { creationDate: '10/05/2010', rawCounter: '0', lastEditDate: '01/01/2012' }, false],
])('reminds of the pension questionnaire: %s', (_, pension, due) => {
  clock.now = () => new Date(2023, 4, 10, 12).getTime();
  expect(showQuestionnaireAlertBy(pension)).toBe(due);
});
