import type { AppointmentType } from '@/core/analytics/profile';
import type { AppPage } from './appPage';
import { openRoute } from './openRoute';

/** Opens the form for a call from customer service. Needs a signed-in customer. */
export const openPhoneCallForm = (app: AppPage) => {
  const appointmentType = 'appuntamento_telefono' as AppointmentType;
  return openRoute(app.page, 'AppointmentRequest', { type: 'user', appointmentType });
};
