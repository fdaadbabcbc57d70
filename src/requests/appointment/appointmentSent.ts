import { closeScreens } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { SuccessModalParams } from '@/ui/modals/params';
import { type ShowResult, success } from '@/ui/modals/withLoadingModal';

/** Nothing stays under the success that could be confirmed once more. */
export const appointmentSent =
  (params?: SuccessModalParams): ShowResult =>
  () => {
    closeScreens(Screens.briefingRequest, Screens.appointmentRequest);
    success(params)();
  };
