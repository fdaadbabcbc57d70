import { createBackend } from './createBackend';
import { listen } from './testing';

let server: Awaited<ReturnType<typeof listen>>;
beforeAll(async () => {
  server = await listen(createBackend());
});
afterAll(() => server.close());

const post = (path: string, body: object = {}) =>
  fetch(server.url + path, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });

const readConfig = () => fetch(`${server.url}/preview/remote-config`);

test('tests can set values, inject faults and count requests, and a reset clears all of it', async () => {
  await post('/dev/remote-config', { build_version: 7 });
  await post('/dev/next', { path: 'remote-config', status: 503, times: 2 });

  expect((await readConfig()).status).toBe(503);
  expect((await readConfig()).status).toBe(503);
  expect(await (await readConfig()).json()).toMatchObject({ build_version: 7 });

  const received = await (await fetch(`${server.url}/dev/received?path=remote`)).json();
  expect(received).toHaveLength(3);

  await post('/dev/reset');
  expect(await (await readConfig()).json()).toMatchObject({ build_version: 0 });
});

test('one server previews both companies on both platforms', async () => {
  const response = await fetch(`${server.url}/preview.json?company=3&os=ios&buildNumber=9`);
  expect(await response.json()).toMatchObject({
    configuration: { company: '3', base_url: `${server.url}/backend/` },
    device: { os: 'ios', brand: 'Apple', buildNumber: '9' },
  });
});
