import { logEvent } from '@/platform/thirdParty/analytics';

export enum EventName {
  helpHomeNewReservation = 'aiuto_casa_nuova_prenotazione',
  medicalReservationOrVisit = 'prenotazione_medica_o_visita',
}

export enum RequestEventType {
  selectInsurance = 'selezione_polizza',
  sendRequest = 'invia_richiesta',
  confirm = 'confermato',
}

export enum MedicalReservationType {
  recovery = 'click_ricovero',
  visits_exams = 'click_visite_e_esami',
  requests = 'click_le_mie_richieste',
}

export enum ReservationType {
  recovery = 'ricovero',
  visit_exam = 'visita_esame',
}

const { selectInsurance, sendRequest, confirm } = RequestEventType;

const logHome = (Azione: RequestEventType, professional?: { professionista: string }) =>
  logEvent(EventName.helpHomeNewReservation, { Azione, ...professional });

const logMedical = (Azione: RequestEventType | MedicalReservationType, kind?: { tipo: ReservationType }) =>
  logEvent(EventName.medicalReservationOrVisit, { Azione, ...kind });

export const RequestEvents = {
  onHomeInsurancePress: () => logHome(selectInsurance),
  onHomeSendRequestPress: (professionista: string) => logHome(sendRequest, { professionista }),
  onHomeSendRequestConfirmPress: (professionista: string) => logHome(confirm, { professionista }),

  onInsurancePressInMedicalReservationFlow: () => logMedical(selectInsurance),
  onReservationTypePressInMedicalReservationFlow: (Azione: MedicalReservationType) => logMedical(Azione),
  onSendMedicalRequestReservationClick: (tipo: ReservationType) => logMedical(sendRequest, { tipo }),
  onOkSendMedicalRequestClick: (tipo: ReservationType) => logMedical(confirm, { tipo }),
};
