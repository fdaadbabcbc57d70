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

/** Mocks the backend during a test, and returns the list of sent requests. */
export const mockBackend = (answer: (request: Request) => MockResponse | Promise<MockResponse>) => {
  const sent: Request[] = [];
  httpClient.defaults.adapter = async (config) => {
    sent.push(config);
    const { status = 200, data } = await answer(config);
    const response = { status, data, config, statusText: '', headers: {} };
    if (status < 300) return response;
    throw new AxiosError(`Request failed with status code ${status}`, undefined, config, undefined, response);
  };
  return sent;
};

export const getUrl = ({ baseURL, url }: Request) => `${baseURL}${url}`;

/** Parameters of a request, from its query or its body. */
export const getPayload = ({ params, data }: Request): Fields => params ?? JSON.parse(data ?? '{}');

/** Picks the response by the end of the address. Any other call fails with a 404. */
export const mockEndpoints = (answers: MockResponses) =>
  mockBackend((request) => {
    const path = Object.keys(answers).find((end) => getUrl(request).endsWith(end));
    const answer = path === undefined ? { status: 404 } : answers[path];
    return typeof answer === 'function' ? answer(getPayload(request)) : answer;
  });
