import { closeScreens } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { SuccessModalParams } from '@/ui/modals/params';
import { type ShowResult, success } from '@/ui/modals/withLoadingModal';

/** Closes the form and its summary before the success modal opens, so that they can't be confirmed twice. */
export const showAppointmentSuccess =
  (params?: SuccessModalParams): ShowResult =>
  () => {
    closeScreens(Screens.briefingRequest, Screens.appointmentRequest);
    success(params)();
  };
