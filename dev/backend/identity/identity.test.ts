import { json, Router } from 'express';
import { LOCAL_PASSWORD } from '../people';
import { answerRefusals } from '../refusal';
import { listen } from '../testing';
import { createWorld } from '../world';
import { LOCAL_SMS_CODE } from './factors';
import { createIdentityProvider, TOKEN_PATH } from './identity';

let server: Awaited<ReturnType<typeof listen>>;
beforeEach(async () => {
  const world = createWorld();
  server = await listen(
    Router().use(
      json(),
      createIdentityProvider(() => world),
      answerRefusals,
    ),
  );
});
afterEach(() => server.close());

const call = async (path: string, body?: object, token?: string) => {
  const response = await fetch(server.url + path, {
    method: body ? 'POST' : 'GET',
    headers: { 'content-type': 'application/json', authorization: `Bearer ${token}` },
    body: body && JSON.stringify(body),
  });
  const text = await response.text();
  return { status: response.status, body: text.startsWith('{') ? JSON.parse(text) : text };
};

const signIn = (password = LOCAL_PASSWORD) =>
  call(TOKEN_PATH, { grant_type: 'password', username: 'Giulia.Conti@example.it', password });

test('a password or a refresh token gives new tokens, nothing else does', async () => {
  const { body: tokens } = await signIn();
  const refresh = (token: string) => call(TOKEN_PATH, { grant_type: 'refresh_token', refresh_token: token });

  expect((await refresh(tokens.refresh_token)).body).toHaveProperty('id_token');
  expect((await refresh(tokens.access_token)).status).toBe(400);
  expect((await call('/v2.0/factors', undefined, tokens.refresh_token)).status).toBe(401);
  expect((await signIn('wrong')).body.error_description).toContain('CSIAQ0264E');
});

test('a text message confirms the sign-in, within three attempts', async () => {
  const token = (await signIn()).body.access_token;
  const { factors } = (await call('/v2.0/factors', undefined, token)).body;
  const verifications = `/v2.0/factors/smsotp/${factors[0].id}/verifications`;
  const challenge = async () => (await call(verifications, { correlation: '1234' }, token)).body.id;
  const confirm = async (id: string, otp: string) =>
    (await call(`${verifications}/${id}`, { otp }, token)).status;

  const first = await challenge();
  expect([await confirm(first, '000000'), await confirm(first, LOCAL_SMS_CODE)]).toEqual([400, 204]);

  const second = await challenge();
  const statuses = [];
  for (const code of ['000000', '000000', '000000', LOCAL_SMS_CODE])
    statuses.push(await confirm(second, code));
  expect(statuses).toEqual([400, 400, 400, 400]);
});
