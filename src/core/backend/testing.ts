import { request } from 'node:http';
import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { httpClient } from './httpClient';

export interface MockResponse {
  status?: number;
  data?: unknown;
}

type Request = InternalAxiosRequestConfig;
type Fields = Record<string, unknown>;

/** Keys are the ends of the called addresses. */
export type MockResponses = Record<
  string,
  MockResponse | ((fields: Fields) => MockResponse | Promise<MockResponse>)
>;

/** A response that arrives after a delay in milliseconds. */
export const respondAfter = (delay: number, response: MockResponse) =>
  new Promise<MockResponse>((resolve) => setTimeout(resolve, delay, response));

/** Mocks the backend during a test, and returns the list of sent requests. */
export const mockBackend = (respond: (request: Request) => MockResponse | Promise<MockResponse>) => {
  const sent: Request[] = [];
  httpClient.defaults.adapter = async (config) => {
    sent.push(config);
    const { status = 200, data } = await respond(config);
    const response = { status, data, config, statusText: '', headers: {} };
    if (status < 300) return response;
    throw new AxiosError(`Request failed with status code ${status}`, undefined, config, undefined, response);
  };
  return sent;
};

const parse = (text: string) => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

export const send = (address: string, method = 'get', headers: Record<string, string> = {}, body?: string) =>
  new Promise<MockResponse>((resolve, reject) => {
    request(address, { method, headers }, async (response) => {
      const parts = await response.toArray();
      resolve({ status: response.statusCode, data: parse(Buffer.concat(parts).toString()) });
    })
      .on('error', reject)
      .end(body);
  });

/** A response for `mockBackend`: that of a local backend, even if the call is for the page's own address. */
export const forwardTo = (serverUrl: string) => (call: Request) =>
  send(
    httpClient.getUri(call).replace('http://localhost', serverUrl),
    call.method,
    call.headers.toJSON() as Record<string, string>,
    call.data,
  );

export const getUrl = ({ baseURL, url }: Request) => `${baseURL}${url}`;

/** Parameters of a request, from its query or its body. */
export const getPayload = ({ params, data }: Request): Fields => params ?? JSON.parse(data ?? '{}');

/** Picks the response by the end of the address. Any other call fails with a 404. */
export const mockEndpoints = (responses: MockResponses) =>
  mockBackend((request) => {
    const path = Object.keys(responses).find((end) => getUrl(request).endsWith(end));
    const response = path === undefined ? { status: 404 } : responses[path];
    return typeof response === 'function' ? response(getPayload(request)) : response;
  });
