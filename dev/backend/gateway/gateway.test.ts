import { json, Router } from 'express';
import { signToken } from '../identity/tokens';
import { GATEWAY_KEY } from '../localSettings';
import { handleHttpErrors } from '../httpError';
import { listen } from '../testing';
import { createDatabase } from '../database';
import type { Endpoints } from './endpoint';
import { createGateway } from './gateway';

const table: Endpoints = {
  'ws/ClienteApp/1.0/GetClienteByCodiceCliente': {
    method: 'get',
    needs: 'token',
    handler: ({ person }) => person.client.CodiceCliente,
  },
  '/gateway/Anagrafe/1.0/soggettiWeb/v1.0': {
    method: 'get',
    needs: 'key',
    withoutDefaults: true,
    required: ['canale'],
    handler: ({ segments }) => segments,
  },
};

const world = createDatabase();
const [anna] = world.people;
const defaults = 'Compagnia=1&Device=MOBILE&CodiceApplicazione=A&Versione=2&SistemaOperativo=IOS';
const CLIENT = `/ws/ClienteApp/1.0/GetClienteByCodiceCliente?${defaults}`;
const CAMPAIGNS = '/gateway/Anagrafe/1.0/soggettiWeb/v1.0/10000001/campagne';

const bearer = (token: string) => ({ authorization: `Bearer ${token}` });
const claims = { sub: anna.client.CodiceCliente, use: 'id' } as const;
const signedIn = bearer(signToken(claims));
const forged = signToken(claims).replace(/[^.]+$/, (signature) => 'A'.repeat(signature.length));
const key = { 'x-Gateway-APIKey': GATEWAY_KEY };

let server: Awaited<ReturnType<typeof listen>>;
beforeAll(async () => {
  server = await listen(
    Router().use(
      json(),
      createGateway(() => world, table),
      handleHttpErrors,
    ),
  );
});
afterAll(() => server.close());

test.each<[string, string, Record<string, string>, [number, unknown?]]>([
  ['customers ask for their own record', CLIENT, signedIn, [200, '10000001']],
  ['customers ask for the record of another one', `${CLIENT}&CodiceCliente=10000002`, signedIn, [403]],
  ['the request comes from the other company', CLIENT.replace('Compagnia=1', 'Compagnia=3'), signedIn, [403]],
  ['no customer is signed in', CLIENT, key, [401]],
  ['the token has expired', CLIENT, bearer(signToken(claims, -1)), [401]],
  ['the signature of the token is wrong', CLIENT, bearer(forged), [401]],
  ['the default parameters are missing', CLIENT.split('?')[0], signedIn, [400]],
  ['the path has further segments', `${CAMPAIGNS}?canale=APP`, key, [200, ['10000001', 'campagne']]],
  ['the key is missing', `${CAMPAIGNS}?canale=APP`, {}, [403]],
  ['a required parameter is missing', CAMPAIGNS, key, [400]],
  ['the path only begins like a known one', '/ws/ClienteApp/1.0/GetClienteByCodiceClienteX', signedIn, [404]],
])('the backend responds with the right status if %s', async (situation, path, headers, [status, body]) => {
  const response = await fetch(server.url + path, { headers });
  const result = await response.json();
  expect(response.status).toBe(status);
  if (body) expect(result).toEqual(body);
});
