import type { UserModel } from '@/access/models/user';
import { isRequired } from '@/core/validators/isRequired';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';

/** Type of customers who are persons. They have no VAT number, even if their record has one. */
const PERSON = '01';

interface Session {
  user: UserModel;
  insurance: InsuranceDetailModel;
  /** If true, the health network loads the insured persons itself. */
  checkDettaglio: boolean;
}

/** Session parameters for the health network: policy and customer. */
export const buildCuralisCreateSessionParams = ({ user, insurance, checkDettaglio }: Session) => ({
  CheckDettaglio: String(checkDettaglio),
  CodiceFiscale: user.fiscalCode ?? isRequired('fiscalCode'),
  CodiceLumo: insurance.productLumoCode ?? '',
  CodiceTipoUtente: user.typeClientCode ?? isRequired('typeClientCode'),
  Cognome: user.lastName,
  DataNascita: user.birthDateIsoString,
  DataScadenzaPolizza: insurance.expiredDate ?? '',
  DatiFamiliari: checkDettaglio ? [] : insurance.familyData,
  EMail: user.email ?? isRequired('email'),
  IamID: user.iamId ?? isRequired('iamId'),
  JsonMetadata: JSON.stringify({ ChiavePolizza: insurance.key, CodiceCliente: user.clientCode }),
  Linee: insurance.linesCuralis ?? isRequired('linesCuralis'),
  Nome: user.name,
  NumeroPolizza: insurance.number || isRequired('NumeroPolizza'),
  PartitaIVA: user.typeClientCode === PERSON ? undefined : user.pIva,
});
