import { ClientType } from '@/access/models/clientType';
import type { UserModel } from '@/access/models/user';

const nameOf = (user: UserModel) =>
  user.clientType === ClientType.physicalPerson
    ? { CodiceFiscale: user.fiscalCode, Nome: user.name, Cognome: user.lastName }
    : { PIva: user.pIva, RagioneSociale: user.displayName };

export const getDeleteAccountParams = (user: UserModel) => ({
  CodiceUtenteLogin: user.userCodeLogin,
  Email: user.email,
  ...nameOf(user),
  Telefono: user.cellPhone || user.phone,
});
