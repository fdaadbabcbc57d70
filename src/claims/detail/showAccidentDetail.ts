import { openPicker } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { AccidentModel } from '@/policies/model/claims/accident';

/** Over everything that is open, another claim too: the way back leads to where this one was found. */
export const showAccidentDetail = (accident: AccidentModel) =>
  openPicker(Screens.accidentDetail, { accident });
