import { closeScreens } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';

/**
 * Closes the form and its summary before the success modal opens, so that they can't be confirmed twice and a
 * link that arrived meanwhile doesn't ask about unsaved changes.
 */
export const closeAppointment = () => closeScreens(Screens.briefingRequest, Screens.appointmentRequest);
