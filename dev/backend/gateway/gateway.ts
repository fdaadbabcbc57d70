import { Router, type Request } from 'express';
import { getPersonByToken } from '../identity/getPersonByToken';
import { GATEWAY_KEY } from '../localSettings';
import { originOf } from '../origin';
import type { Person } from '../people';
import { throwHttpError } from '../httpError';
import type { Database } from '../database';
import { defaultParams, type Call, type Endpoint } from './endpoint';
import { endpoints } from './endpoints';
import { findEndpoint } from './findEndpoint';

type Params = Call['params'];

/** Most services identify a company by its digit, some by its letters. */
const companyNames = { '1': ['1', 'CVN'], '3': ['3', 'LSN'] };

const isCustomerOf =
  ({ Compagnia, codiceCompagnia = Compagnia }: Params) =>
  ({ company }: Person) =>
    companyNames[company].includes(codiceCompagnia);

const paramsOf = ({ query, body }: Request): Params => ({
  ...query,
  ...(body && typeof body === 'object' ? body : {}),
});

const checkParams = (params: Params, { required = [], withoutDefaults }: Endpoint) => {
  const wanted = [...required, ...(withoutDefaults ? [] : defaultParams)];
  const missing = wanted.filter((name) => params[name] === undefined || params[name] === '');
  if (missing.length > 0) throwHttpError(400, `Parametri mancanti: ${missing.join(', ')}`);
};

const checkCustomer = (person: Person, params: Params) => {
  const { CodiceCliente = person.client.CodiceCliente } = params;
  if (CodiceCliente !== person.client.CodiceCliente)
    throwHttpError(403, 'Il cliente non è quello del token.');
  if (!isCustomerOf(params)(person)) throwHttpError(403, 'Il cliente è di un’altra compagnia.');
};

export const createGateway = (getDatabase: () => Database, table = endpoints) =>
  Router().use(async (request, response) => {
    const world = getDatabase();
    const { endpoint, segments } = findEndpoint(table, request.path);
    const params = paramsOf(request);
    const customers = world.people.filter(isCustomerOf(params));
    const call = { segments, params, customers, origin: originOf(request) };

    if (endpoint.method !== request.method.toLowerCase()) throwHttpError(405, `Usare ${endpoint.method}.`);
    if (endpoint.needs === 'token') {
      const person = getPersonByToken(request.headers.authorization, 'id', world);
      checkParams(params, endpoint);
      checkCustomer(person, params);
      response.json(await endpoint.handler({ ...call, person }, world));
    } else {
      if (request.headers['x-gateway-apikey'] !== GATEWAY_KEY)
        throwHttpError(403, 'Chiave del gateway errata.');
      checkParams(params, endpoint);
      response.json(await endpoint.handler(call, world));
    }
  });
