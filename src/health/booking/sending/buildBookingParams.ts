import type { UserModel } from '@/access/models/user';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { type BookingFlow, isStay } from '../models/bookingFlow';
import {
  type BookingForm,
  BookingFormHealthFacilitySearchTypes as searchTypes,
  BookingFormOnsetOfPathologyTypes as onsets,
  type OnsetOfPathology,
} from '../models/bookingForm';
import { getDatePreferencesToRender } from '../models/datePreferences';
import { getPossibleInsureds } from '../models/possibleInsureds';

const EpocaInsorgenzaTypes: Record<OnsetOfPathology, string> = {
  [onsets.in_a_week]: 'ENTRO UNA SETTIMANA',
  [onsets.in_a_month]: 'ENTRO UN MESE',
  [onsets.in_three_months]: 'ENTRO TRE MESI',
  [onsets.in_six_months]: 'ENTRO SEI MESI',
  [onsets.in_a_year]: 'ENTRO UN ANNO',
  [onsets.over_a_year]: 'OLTRE UN ANNO',
};

const toFlag = (isSo?: boolean) => (isSo ? 'Y' : 'N');

/** Names the patient if there was a choice: no other field does. */
const getNotes = (
  user: UserModel,
  { policy }: BookingFlow,
  { selectedInsured, examTypeInfo }: BookingForm,
) => {
  const notes = examTypeInfo?.notes;
  if (!selectedInsured || getPossibleInsureds(user, policy).length < 2) return notes;
  const patient = `Assicurato: ${selectedInsured}`;
  return notes ? `${patient}. ${notes}` : patient;
};

const getFormAsParams = (user: UserModel, flow: BookingFlow, form: BookingForm) => {
  const { examTypeInfo: exam, healthFacilityInfo: facility } = form;
  return {
    CodiceStruttura: facility?.code,
    DataPrestazione: form.dueDate,
    EpocaInsorgenza: EpocaInsorgenzaTypes[form.onsetOfPathology ?? onsets.in_a_week],
    FlagPrenotazione: toFlag(form.isAlreadyBooked),
    FlgPre: toFlag(form.isExtraRecovery),
    ListaDisponibilita: getDatePreferencesToRender(form.datePreferences).map(
      ([, { fullDate, fullTime }]) => ({ Disponibilita: `${fullDate} ${fullTime}` }),
    ),
    Medico: exam?.doctorFullName,
    Prestazione: exam?.name,
    NotePrestazione: exam?.name,
    NoteLibere: getNotes(user, flow, form),
    TipoPrestazione: isStay(flow) ? 'Ricovero' : 'Extraricovero',
    IndirizzoCliente: form.healthFacilitySearchType === searchTypes.automatic ? facility?.address : undefined,
  };
};

export const getPolicyParams = ({ number, isInsured, productLumoCode }: InsuranceDetailModel) => ({
  Polizza: number,
  // Set for customers who are insured by another person's policy.
  FlgContraente: toFlag(isInsured),
  Prodotto: productLumoCode,
});

/** Request parameters of a booking. The files are sent by the id of their upload session. */
export const buildBookingParams = (
  user: UserModel,
  flow: BookingFlow,
  form: BookingForm,
  SessionId?: string,
) => ({
  SessionId,
  ...getPolicyParams(flow.policy),
  ...getFormAsParams(user, flow, form),
  Cellulare: form.phoneNumber,
  CodiceFiscale: user.fiscalCode,
  Mail: user.email,
  Cognome: user.surname,
  Nome: user.name,
});
