import { formatDateStringTo } from '@/core/formatters/dates';
import { IORP_DATE_FORMAT } from '@/policies/model/pension/dates';
import { isOldEnough } from '../detail/questionnaireAlert';

/** Whether the holder of a pension may judge anew what it is invested in. */
export const checkQuestionnaireBtnVisibilityBy = (validityDate = '') =>
  isOldEnough(formatDateStringTo(validityDate, IORP_DATE_FORMAT));
