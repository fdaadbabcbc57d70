import { json, Router } from 'express';
import { LOCAL_PASSWORD } from '../people';
import { handleHttpErrors } from '../httpError';
import { listen } from '../testing';
import { createDatabase, type Database } from '../database';
import { createIdentityProvider, TOKEN_PATH } from './identity';

let world: Database;
let server: Awaited<ReturnType<typeof listen>>;
beforeEach(async () => {
  world = createDatabase();
  server = await listen(
    Router().use(
      json(),
      createIdentityProvider(() => world),
      handleHttpErrors,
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

const signIn = (username = 'Giulia.Conti@example.it', password = LOCAL_PASSWORD) =>
  call(TOKEN_PATH, { grant_type: 'password', username, password });

test.each([
  ['a wrong password', 'anna.bianchi@example.it', 'wrong', 'CSIAQ0264E'],
  ['a customer who has not signed up', 'elena.marchetti@example.it', undefined, 'CSIAQ0264E'],
  ['a locked account', 'nadia.costa@example.it', undefined, 'CSIAQ0276E'],
  ['an unconfirmed account', 'bruno.greco@example.it', undefined, 'CSIAQ0281E'],
])('the login fails with %s', async (situation, username, password, code) => {
  const { status, body } = await signIn(username, password);
  expect([status, body.error_description]).toEqual([400, expect.stringContaining(code)]);
});

test('each token works for its own purpose only, and a refresh token only once', async () => {
  const { body: tokens } = await signIn();
  const refresh = (token: string) => call(TOKEN_PATH, { grant_type: 'refresh_token', refresh_token: token });

  expect((await refresh(tokens.access_token)).status).toBe(400);
  expect((await call('/v2.0/factors', undefined, tokens.id_token)).status).toBe(401);

  const { body: renewed } = await refresh(tokens.refresh_token);
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  expect((await refresh(tokens.refresh_token)).status).toBe(400);
  expect((await refresh(renewed.refresh_token)).status).toBe(200);
  later.mockRestore();
});

test('the code of a text message confirms the sign-in, within three attempts', async () => {
  const token = (await signIn()).body.access_token;
  const { factors } = (await call('/v2.0/factors', undefined, token)).body;
  const verifications = `/v2.0/factors/smsotp/${factors[0].id}/verifications`;

  const confirm = async (wrongCodes: number) => {
    const { id } = (await call(verifications, { correlation: '1234' }, token)).body;
    const [, code] = /^1234-(\d{6})$/.exec(world.messages.at(-1)!.text)!;
    const codes = [...Array(wrongCodes).fill('wrong'), code];
    const statuses = [];
    for (const otp of codes) statuses.push((await call(`${verifications}/${id}`, { otp }, token)).status);
    return statuses;
  };

  expect(await confirm(2)).toEqual([400, 400, 204]);
  expect(await confirm(3)).toEqual([400, 400, 400, 400]);
});
