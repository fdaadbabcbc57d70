import type { UserModel } from '@/access/models/user';
import { ApiPaths } from '@/core/backend/apiPaths';
import { REQUEST_RESPONSE } from '@/core/kinds/requestTypes';
import type { AgencyRequest } from './agencyRequest';

export const getRequestCall = (request: AgencyRequest, user: UserModel, SessionId?: string) =>
  ({
    apiPath: ApiPaths.postRequest,
    method: 'post',
    params: {
      TipoRichiesta: REQUEST_RESPONSE[request.requestType],
      Messaggio: request.message,
      Email: user.email ?? '',
      SessionId,
      CodiceAgenzia: request.CodiceAgenzia || user.agencyCode,
      NumeroPolizza: request.insuranceNumber,
    },
  }) as const;
