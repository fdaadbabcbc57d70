import type { AppointmentType } from '@/core/analytics/profile';
import type { AppPage } from './appPage';
import { openRoute } from './openRoute';

/** Where a signed-in customer asks the customer service to call him back. */
export const openPhoneCallForm = (app: AppPage) => {
  const appointmentType = 'appuntamento_telefono' as AppointmentType;
  return openRoute(app.page, 'AppointmentRequest', { type: 'user', appointmentType });
};
