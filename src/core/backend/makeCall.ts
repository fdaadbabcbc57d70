import { getInitialConfiguration } from '@/core/configuration/native';
import { device } from '@/platform/device';
import type { ApiParams } from './apiParams';
import { prepareCall } from './httpClient';

type Params = Record<string, unknown>;

const FORM = 'application/x-www-form-urlencoded';
const JSON_TYPE = 'application/json';

/** For calls whose action creator encodes the query itself. */
export const oldCallDefaultHeader = { 'Content-Type': JSON_TYPE };

const defaultHeaders = { Accept: JSON_TYPE, 'Cache-Control': 'no-cache, no-store' };

const defaultParams = () => ({
  Compagnia: getInitialConfiguration().company,
  Device: 'MOBILE',
  CodiceApplicazione: 'UL001P',
  Versione: '2.0.0.30',
  SistemaOperativo: device.os.toUpperCase(),
});

const withValue = (params: Params) =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => value !== undefined && value !== null));

const writePairs = (params: Params, write: (text: string) => string) =>
  Object.entries(params)
    .map(([name, value]) => `${write(name)}=${write(String(value))}`)
    .join('&');

/** Prepares a request without sending it. */
export const makeCall = ({
  apiPath,
  method = 'get',
  baseUrl,
  removeDefault,
  encode,
  ...given
}: ApiParams) => {
  const params = withValue({ ...(removeDefault ? {} : defaultParams()), ...given.params });
  const headers: Record<string, string> = { ...defaultHeaders, ...given.headers };
  const type = headers['Content-Type'];

  const encoded = encode || type === FORM ? writePairs(params, encodeURIComponent) : undefined;
  const query = encoded ?? (type === JSON_TYPE ? writePairs(params, String) : undefined);

  return prepareCall({
    baseURL: baseUrl ?? getInitialConfiguration().base_url,
    url: apiPath,
    method,
    headers,
    ...(method === 'get' && {
      params,
      paramsSerializer: query === undefined ? undefined : { serialize: () => query },
    }),
    ...(method === 'post' && { data: encoded ?? params }),
  });
};
