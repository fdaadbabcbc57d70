import { formatDateStringTo } from '@/core/formatters/dates';
import { IORP_DATE_FORMAT } from '@/policies/model/pension/dates';
import { isOldEnough } from '../detail/questionnaireAlert';

/** True if the customer may fill in the questionnaire of their pension again. */
export const checkQuestionnaireBtnVisibilityBy = (validityDate = '') =>
  isOldEnough(formatDateStringTo(validityDate, IORP_DATE_FORMAT));
