import { logEvent } from '@/platform/thirdParty/analytics';
import { formattedString, logInteraction } from './interaction';

export enum CallType {
  phone,
  referralPhone,
  address,
  email,
}

export enum AppointmentType {
  phone = 'appuntamento_telefono',
  agency = 'appuntamento_in_agenzia',
}

const contactEvents: Record<CallType, string> = {
  [CallType.phone]: 'chiama_agenzia',
  [CallType.referralPhone]: 'chiama_agente',
  [CallType.address]: 'richiedi_indicazioni',
  [CallType.email]: 'manda_email',
};

const appointmentSuffixes: Record<AppointmentType, string> = {
  [AppointmentType.agency]: 'in_agenzia',
  [AppointmentType.phone]: 'telefonico',
};

export const ProfileEvents = {
  onPressCallAgency: (callType: CallType) => logEvent(contactEvents[callType]),

  onPressAgencyAppointment: (appointmentType: AppointmentType) =>
    logInteraction(`click_appuntamento/${appointmentSuffixes[appointmentType]}`),

  sendRequest: (type: string) => logEvent('form', { Nome_form: formattedString(type) }),

  onEditProfile: () => logInteraction('profilo_utente/modifica'),

  onContactAgent: () => logInteraction('profilo_utente/contatta_agente'),

  onBriefingRequest: (deleted: boolean, ID_agenzia: string, eventName: AppointmentType) =>
    logEvent(eventName, { Azione: deleted ? 'eliminato' : 'confermato', ID_agenzia }),
};
