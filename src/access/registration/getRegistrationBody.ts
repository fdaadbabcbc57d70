import type { RootState } from '@/core/state';
import { getRequestPrivacyFlags } from '@/requests/selectors';
import { getInputRegistration, getUserInfoForRegistration } from './selectors';

/** The registration as the backend wants it, but for the encrypted e-mail and password. */
export const getRegistrationBody = (state: RootState) => {
  const input = getInputRegistration(state);
  const client = getUserInfoForRegistration(state);
  return {
    CodiceCliente: client?.clientCode,
    CodiceFiscale: input.fiscalCode,
    PartitaIva: input.pIva,
    Nome: input.name || client?.name,
    Cognome: input.lastName || client?.lastName,
    Telefono: input.phone,
    CodiceTipoCliente: client?.clientTypeCode,
    CodiceVersionePrivacy: '-1',
    NumPolizza: input.insuranceNumber?.replaceAll('/', ''),
    Processo: 'REGISTRAZIONE_UTENZA_CIAM',
    ConsensoContrattualeElettronico: input.cce ? '1' : '0',
    ...getRequestPrivacyFlags(state),
  };
};
