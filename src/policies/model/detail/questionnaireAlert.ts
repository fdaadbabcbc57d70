import { clock } from '@/core/clock';
import { dayjs } from '@/platform/dayjs';

const LAST_REMINDER = 3;
const YEARS_WITHOUT_QUESTIONNAIRE = 3;

/** Counted from the day that a pension began, "DD/MM/YYYY". */
export const isOldEnough = (creationDate: string) =>
  dayjs(clock.now()).diff(dayjs(creationDate, 'DD/MM/YYYY'), 'year', true) >= YEARS_WITHOUT_QUESTIONNAIRE;

interface Answered {
  /** When the pension began, "DD/MM/YYYY". */
  creationDate: string;
  lastEditDate?: string;
  /** How often the customer has been reminded. */
  rawCounter?: string;
}

/** Whether the holder of a pension is to be reminded of its questionnaire. */
export const showQuestionnaireAlertBy = ({ creationDate, lastEditDate, rawCounter }: Answered) =>
  !(Number(rawCounter) >= LAST_REMINDER) && !lastEditDate && isOldEnough(creationDate);
