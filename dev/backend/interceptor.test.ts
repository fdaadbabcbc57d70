import { Router } from 'express';
import { createInterceptor, type Fault } from './interceptor';
import { listen } from './testing';

const faults: [string, Omit<Fault, 'path'>, { response?: string; handled: number }][] = [
  ['fails with status 500', { status: 500 }, { response: '{}', handled: 0 }],
  ['gets an empty response', { text: '' }, { response: '', handled: 0 }],
  ['gets null', { body: null }, { response: 'null', handled: 0 }],
  ['gets a list instead of an object', { swapShape: true }, { response: '[]', handled: 1 }],
  ['loses its connection', { drop: true }, { handled: 0 }],
  ['loses its response', { dropResponse: true }, { handled: 1 }],
];

test.each(faults)('a request %s, and the next one succeeds', async (_, fault, { response, handled }) => {
  const calls = createInterceptor();
  let count = 0;
  const server = await listen(
    Router().use(calls.interceptRequest, (request, response) => {
      count += 1;
      response.json({ fine: true });
    }),
  );
  const ask = async () => (await fetch(`${server.url}/some/path`)).text();

  calls.injectFault({ path: 'some/[a-z]+$', ...fault });
  expect(await ask().catch(() => undefined)).toBe(response);
  expect(count).toBe(handled);
  expect(await ask()).toBe('{"fine":true}');
  await server.close();
});

test('additional fields change all responses of a path, but for other faults', async () => {
  const calls = createInterceptor();
  const server = await listen(
    Router()
      .use(calls.interceptRequest)
      .get('/record', (request, response) => response.json({ text: '', list: [{ message: 'Ciao' }] }))
      .get('/nothing', (request, response) => response.sendStatus(204)),
  );
  const ask = async (path: string) => (await fetch(`${server.url}/${path}`)).json();

  calls.injectFault({ path: '', addFields: true });
  calls.injectFault({ path: 'record', body: [] });
  expect(await ask('record')).toEqual([]);
  const added = { message: 'OK', errorCode: '0' };
  expect(await ask('record')).toEqual({ ...added, text: null, list: [{ ...added, message: 'Ciao' }] });
  expect(await ask('nothing')).toEqual(added);
  await server.close();
});
