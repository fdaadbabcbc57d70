import { clock } from '@/core/clock';
import { showQuestionnaireAlertBy } from './questionnaireAlert';

test.each([
  ['from three years after the start', { creationDate: '10/05/2020', rawCounter: '2' }, true],
  ['not a day earlier', { creationDate: '11/05/2020' }, false],
  ['not a fourth time', { creationDate: '10/05/2010', rawCounter: '3' }, false],
  [
    'not if the questionnaire is filled in',
    { creationDate: '10/05/2010', rawCounter: '0', lastEditDate: '01/01/2012' },
    false,
  ],
])('the reminder of the pension questionnaire is shown %s', (_, pension, due) => {
  clock.now = () => new Date(2023, 4, 10, 12).getTime();
  expect(showQuestionnaireAlertBy(pension)).toBe(due);
});
