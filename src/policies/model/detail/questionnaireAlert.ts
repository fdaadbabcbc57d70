import { clock } from '@/core/clock';
import { dayjs } from '@/core/dayjs';

const LAST_REMINDER = 3;
const YEARS_WITHOUT_QUESTIONNAIRE = 3;

/** `creationDate` is the start date of the pension, "DD/MM/YYYY". */
export const isOldEnough = (creationDate: string) =>
  dayjs(clock.now()).diff(dayjs(creationDate, 'DD/MM/YYYY'), 'year', true) >= YEARS_WITHOUT_QUESTIONNAIRE;

interface Questionnaire {
  /** Start date of the pension, "DD/MM/YYYY". */
  creationDate: string;
  lastEditDate?: string;
  /** Number of reminders so far. */
  rawCounter?: string;
}

/** True if the customer should be reminded to fill in the questionnaire of their pension. */
export const showQuestionnaireAlertBy = ({ creationDate, lastEditDate, rawCounter }: Questionnaire) =>
  !(Number(rawCounter) >= LAST_REMINDER) && !lastEditDate && isOldEnough(creationDate);
