import { openOnTop } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { AccidentModel } from '@/policies/model/claims/accident';

/**
 * Opens on top of all screens, even another claim's detail, so that "back" returns to the screen where this
 * claim was pressed.
 */
export const showAccidentDetail = (accident: AccidentModel) =>
  openOnTop(Screens.accidentDetail, { accident });
