import type { UserModel } from '@/access/models/user';
import { isRequired } from '@/core/validators/isRequired';
import type { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import type { startMedvolaV2LoadingAction } from './actions';

interface Session {
  type: ReturnType<typeof startMedvolaV2LoadingAction>['payload']['type'];
  user: UserModel;
  insurance: InsuranceCardModel;
}

/** Session parameters for the telemedicine: policy and customer. */
export const buildMXCreateSessionParams = ({ type, user, insurance }: Session) => ({
  Agenzia: insurance.agencyCode ?? isRequired('agencyCode'),
  ChiavePolizza: insurance.id,
  Cognome: user.lastName,
  IamId: user.iamId ?? isRequired('iamId'),
  Nome: user.name,
  NumeroPolizza: insurance.insuranceNumber ?? isRequired('NumeroPolizza'),
  UserId: user.userCodeLogin ?? isRequired('UserId'),
  JsonMetadata: JSON.stringify({
    tipoBanner: type === 'PRODUCT' ? 'PRODOTTO' : 'GARANZIA',
    codiceTipoCliente: user.typeClientCode,
    codiceFiscale: user.fiscalCode ?? '',
    partitaIva: user.pIva ?? '',
    dataScadenzaPolizza: insurance.expiredDate?.replaceAll('/', '-') ?? '',
    codiceLumo: insurance.productLumoCode,
    tipoLegame: insurance.linkTypePassRe,
    codProdotto: insurance.productCode,
  }),
});
