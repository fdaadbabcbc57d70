import { createServer, type IncomingMessage, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { mockDevice } from '@/platform/testing';
import { shell } from '@/platform/shell';
import type { ApiParams } from './apiParams';
import { ApiPaths } from './apiPaths';
import { makeCall, oldCallDefaultHeader } from './makeCall';

const FORM = { 'Content-Type': 'application/x-www-form-urlencoded' };
const allowed = { 'Access-Control-Allow-Origin': '*', 'Access-Control-Allow-Headers': '*' };

const read = async (request: IncomingMessage) => {
  let body = '';
  for await (const part of request) body += part;
  return body;
};

let server: Server;
let address: string;

beforeAll(async () => {
  server = createServer(async (request, response) => {
    const { method, url, headers } = request;
    const body = await read(request);
    response.writeHead(200, { ...allowed, 'Access-Control-Allow-Methods': '*' });
    response.end(JSON.stringify({ method, url, headers, body }));
  });
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  mockDevice({ company: '3', os: 'ios' });
  shell.configuration.base_url = `${address}/backend/`;
});

afterAll(() => server.close());

const send = async (apiParams: ApiParams) => {
  const { data } = await makeCall(apiParams).call<{
    method: string;
    url: string;
    headers: Record<string, string>;
    body: string;
  }>();
  return data;
};

const bare = { removeDefault: true };

test('a call contains the company, the app and the operating system', async () => {
  const { method, url, headers } = await send({
    apiPath: ApiPaths.getInsurancesList,
    params: { StatoPolizze: 'V', Versione: '3', Nota: '', Ora: undefined },
  });

  expect(method).toBe('GET');
  expect(url).toBe(
    '/backend/ws/PosizioneAssicurativaApp/1.0/GetListaPolizze?Compagnia=3&Device=MOBILE' +
      '&CodiceApplicazione=UL001P&Versione=3&SistemaOperativo=IOS&StatoPolizze=V&Nota=',
  );
  expect(headers).toMatchObject({ accept: 'application/json', 'cache-control': 'no-cache, no-store' });
});

test.each<[string, ApiParams, Record<string, string>]>([
  [
    'a record is posted as JSON',
    { ...bare, apiPath: 'a', method: 'post', params: { Id: 0, Nome: 'Zoë' } },
    { method: 'POST', url: '/backend/a', body: '{"Id":0,"Nome":"Zoë"}' },
  ],
  [
    'a form is posted percent-encoded',
    { ...bare, apiPath: 'a', method: 'post', headers: FORM, params: { password: 'a&b=c d+é' } },
    { url: '/backend/a', body: 'password=a%26b%3Dc%20d%2B%C3%A9' },
  ],
  [
    'a JSON query that its creator has encoded is not encoded again',
    { ...bare, apiPath: 'a', headers: oldCallDefaultHeader, params: { Data: 'q%2Bw%3D%3D' } },
    { url: '/backend/a?Data=q%2Bw%3D%3D' },
  ],
  [
    'any other query is encoded',
    {
      ...bare,
      apiPath: 'a',
      headers: { 'Content-Type': 'application/json; charset=utf-8' },
      params: { Data: 'q+w==&b=1' },
    },
    { url: '/backend/a?Data=q%2Bw%3D%3D%26b%3D1' },
  ],
  [
    'a deletion carries neither query nor body',
    { apiPath: 'a', method: 'delete', params: { Id: 1 } },
    { method: 'DELETE', url: '/backend/a', body: '' },
  ],
])('%s', async (_, apiParams, received) => {
  expect(await send(apiParams)).toMatchObject(received);
});

test('path and base address are joined by one slash; an absolute path is used alone', async () => {
  const urls = await Promise.all(
    [
      { apiPath: '/maps', baseUrl: `${address}/other/` },
      { apiPath: '', baseUrl: `${address}/token` },
      { apiPath: `${address}/files/demo?alt=media`, baseUrl: 'http://nowhere.example' },
    ].map((call) => send({ ...bare, ...call })),
  );
  expect(urls.map(({ url }) => url)).toEqual(['/other/maps', '/token', '/files/demo?alt=media']);
});
