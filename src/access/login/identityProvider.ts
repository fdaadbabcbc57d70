import { select } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import type { LoginCredentials } from '../actions/login';
import { getLoginUrlStateParams } from '../selectors';
import type { LoginEndpoint } from '../state';

interface Tokens {
  id_token: string;
  token_type: string;
  access_token: string;
  refresh_token?: string;
}

const tokenCall = ({ url, headers }: LoginEndpoint, params: Record<string, unknown>): ApiParams => ({
  baseUrl: url,
  apiPath: '',
  method: 'post',
  removeDefault: true,
  headers: { ...headers },
  params,
});

export const getLoginUrlParams = (endpoint: LoginEndpoint, credentials: LoginCredentials) =>
  tokenCall(endpoint, { ...endpoint.parameters, ...credentials });

export const getRefreshUrlParams = (endpoint: LoginEndpoint, refreshToken?: string) =>
  tokenCall(endpoint, { grant_type: 'refresh_token', refresh_token: refreshToken });

export const getCoockiesParams = (url: string, accessToken: string): ApiParams => ({
  baseUrl: url,
  apiPath: '',
  method: 'get',
  removeDefault: true,
  headers: { Authorization: `Bearer ${accessToken}` },
});

/** Throws if the response holds no tokens. */
export function* fetchTokens(describe: (endpoint: LoginEndpoint) => ApiParams, retries: number) {
  const endpoint = yield* select(getLoginUrlStateParams);
  if (!endpoint) throw new Error('The login endpoint is not known');

  const tokens = yield* fetchOrThrow<Tokens>(describe(endpoint), { auth: false, retries });
  if (!tokens.id_token) throw new Error('The identity provider gave no token');
  return tokens;
}
