import type { PrivacyFlags } from '@/access/models/privacyFlags';
import type { NewAccount, RegistrationUserInfo } from './state';

/** Body of the registration request, except for the encrypted e-mail and password. */
export const getRegistrationBody = (
  client: RegistrationUserInfo,
  account: NewAccount,
  consents?: PrivacyFlags,
) => ({
  CodiceCliente: client.clientCode,
  CodiceFiscale: client.fiscalCode,
  PartitaIva: client.pIva,
  Nome: account.name || client.name,
  Cognome: account.lastName || client.lastName,
  Telefono: account.phone,
  CodiceTipoCliente: client.clientTypeCode,
  CodiceVersionePrivacy: '-1',
  NumPolizza: client.insuranceNumber?.replaceAll('/', ''),
  Processo: 'REGISTRAZIONE_UTENZA_CIAM',
  ConsensoContrattualeElettronico: account.cce ? '1' : '0',
  ...consents,
});
