import { Flags, type PrivacyFlags } from '@/access/models/privacyFlags';
import type { UserModel } from '@/access/models/user';

const consentsOf = (flags: PrivacyFlags) =>
  Object.fromEntries(
    Object.values(Flags).map((flag) => [
      // Appointments use a shorter name for this consent.
      flag === Flags.FlagPrivacyComunicazioniCompagniaDigitale ? 'FlagComunicazioniCompagniaDigitale' : flag,
      flags[flag] === '1',
    ]),
  );

export interface Appointment {
  topic?: string;
  /** "YYYY-MM-DD" */
  day?: string;
  /** "HH:mm" */
  hour?: string;
  /** Set for an agency other than the customer's own. */
  agencyCode?: string;
}

export const getAppointmentParams = (user: UserModel, { topic, day, hour, agencyCode }: Appointment) => ({
  Cap: user.cap,
  CodiceAgenzia: agencyCode || user.agencyCode,
  CodiceCompagniaAgenzia: 1,
  Cognome: user.surname,
  Comune: '',
  Email: user.email,
  ...consentsOf(user.privacyFlags),
  Indirizzo: user.address,
  Nome: user.name,
  Note: '',
  Telefono: user.cellPhone || user.phone,
  ArgomentoInteresse: topic,
  DataAppuntamento: day,
  OraAppuntamento: hour,
});
