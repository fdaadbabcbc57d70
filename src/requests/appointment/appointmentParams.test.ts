import { UserModel } from '@/access/models/user';
import { getAppointmentParams } from './appointmentParams';

test('an appointment is at the customer’s own agency, with their landline and consents', () => {
  const user = new UserModel({
    CodiceAgenzia: '120',
    NumeroTelefonoFisso: '02555',
    FlagPrivacyDatiPersonali: '1',
    FlagPrivacyComunicazioniCompagniaDigitale: '0',
  });
  const params = getAppointmentParams(user, { agencyCode: '' });
  expect(params).toMatchObject({
    CodiceAgenzia: '120',
    Telefono: '02555',
    FlagPrivacyDatiPersonali: true,
    FlagComunicazioniCompagniaDigitale: false,
    FlagPrivacyserviziOnline: false,
  });
  expect(params).not.toHaveProperty('FlagPrivacyComunicazioniCompagniaDigitale');
});
