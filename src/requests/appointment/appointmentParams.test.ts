import { UserModel } from '@/access/models/user';
import { getAppointmentParams } from './appointmentParams';

const company = { DescTipoCliente: 'Società', RagioneSociale: 'Vitali S.r.l.' };

test.each([
  ['a person', { Nome: 'Anna', Cognome: 'Bianchi' }, ['Anna', 'Bianchi']],
  ['a person without a last name', { Nome: 'Anna' }, ['Anna', undefined]],
  ['a company', company, [undefined, 'Vitali S.r.l.']],
  ['a company with a representative', { ...company, Nome: 'Aldo', Cognome: 'Neri' }, ['Aldo', 'Neri']],
])('an appointment has the name of %s', (_, record, names) => {
  const { Nome, Cognome } = getAppointmentParams(new UserModel(record), {});
  expect([Nome, Cognome]).toEqual(names);
});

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
