import { Router } from 'express';
import { createInterceptor, type Fault } from './interceptor';
import { listen } from './testing';

const answered: [string, Omit<Fault, 'path'>, { answer?: string; handled: number }][] = [
  ['is refused', { status: 500 }, { answer: '{}', handled: 0 }],
  ['gets an empty answer', { text: '' }, { answer: '', handled: 0 }],
  ['gets null', { body: null }, { answer: 'null', handled: 0 }],
  ['gets a list for a record', { swapShape: true }, { answer: '[]', handled: 1 }],
  ['is lost', { drop: true }, { handled: 0 }],
  ['loses its answer', { dropResponse: true }, { handled: 1 }],
];

test.each(answered)('a call that %s; the next one has peace', async (_, trouble, { answer, handled }) => {
  const calls = createInterceptor();
  let count = 0;
  const server = await listen(
    Router().use(calls.meet, (request, response) => {
      count += 1;
      response.json({ fine: true });
    }),
  );
  const ask = async () => (await fetch(`${server.url}/some/path`)).text();

  calls.trouble({ path: 'some/[a-z]+$', ...trouble });
  expect(await ask().catch(() => undefined)).toBe(answer);
  expect(count).toBe(handled);
  expect(await ask()).toBe('{"fine":true}');
  await server.close();
});
