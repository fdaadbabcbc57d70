import { select, type SagaGenerator } from 'typed-redux-saga';
import { getInitialConfiguration } from '@/core/configuration/native';
import { getStateForApi } from '@/core/session';
import type { ApiParams } from './apiParams';
import { isExternal } from './externalServices';

/** Adds the authorization and the customer's code to a call. */
export function* getRequest(
  apiParams: ApiParams,
  auth: boolean,
  useAccessToken: boolean,
): SagaGenerator<ApiParams> {
  const { clientCode, token, access_token } = yield* select(getStateForApi);
  const { requestClientCode = auth } = apiParams;

  const authorization = useAccessToken ? access_token : token;
  const key = isExternal(apiParams) ? undefined : getInitialConfiguration().gw_api_key;

  return {
    ...apiParams,
    headers: {
      ...apiParams.headers,
      ...(auth && authorization && { Authorization: authorization }),
      ...(!auth && key && { 'x-Gateway-APIKey': key }),
    },
    params: {
      ...apiParams.params,
      ...(requestClientCode && clientCode && { CodiceCliente: clientCode }),
    },
  };
}
