import { Router, type Request } from 'express';
import { GATEWAY_KEY } from '../localSettings';
import { originOf } from '../origin';
import { refuse } from '../refusal';
import { personOfToken } from '../identity/personOfToken';
import type { World } from '../world';
import { defaultParams, type Call, type Endpoint, type Endpoints } from './endpoint';
import { endpoints } from './endpoints';

const trim = (path: string) => path.replace(/^\/+|\/+$/g, '');

const find = (table: Endpoints, path: string) => {
  const isUnder = (own: string) => `${path}/`.startsWith(`${trim(own)}/`);
  const [own, endpoint] = Object.entries(table).find(([candidate]) => isUnder(candidate)) ?? [];
  if (!own || !endpoint) return refuse(404, `The local backend has no ${path}.`);
  return {
    endpoint,
    segments: trim(path.slice(trim(own).length))
      .split('/')
      .filter(Boolean),
  };
};

const paramsOf = ({ query, body }: Request): Call['params'] => ({
  ...query,
  ...(body && typeof body === 'object' ? body : {}),
});

const checkParams = (params: Call['params'], { required = [], withoutDefaults }: Endpoint) => {
  const wanted = [...required, ...(withoutDefaults ? [] : defaultParams)];
  const missing = wanted.filter((name) => params[name] === undefined || params[name] === '');
  if (missing.length > 0) refuse(400, `Parametri mancanti: ${missing.join(', ')}`);
};

const customerOf = (request: Request, params: Call['params'], world: World) => {
  const person = personOfToken(request.headers.authorization, world);
  const { CodiceCliente: code = person.client.CodiceCliente } = params;
  if (code !== person.client.CodiceCliente) refuse(403, 'Il cliente non è quello del token.');
  return person;
};

export const createGateway = (getWorld: () => World, table = endpoints) =>
  Router().use(async (request, response) => {
    const world = getWorld();
    const { endpoint, segments } = find(table, trim(request.path));
    const params = paramsOf(request);
    const call = { segments, params, origin: originOf(request) };

    if (endpoint.method !== request.method.toLowerCase()) refuse(405, `Usare ${endpoint.method}.`);
    if (endpoint.needs === 'token') {
      const person = customerOf(request, params, world);
      checkParams(params, endpoint);
      response.json(await endpoint.answer({ ...call, person }, world));
    } else {
      if (request.headers['x-gateway-apikey'] !== GATEWAY_KEY) refuse(403, 'Chiave del gateway errata.');
      checkParams(params, endpoint);
      response.json(await endpoint.answer(call, world));
    }
  });
