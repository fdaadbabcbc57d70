import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { httpClient } from './httpClient';

export interface MockResponse {
  status?: number;
  data?: unknown;
}

type Request = InternalAxiosRequestConfig;
type Fields = Record<string, unknown>;

/** By the end of the address that is called. */
export type MockResponses = Record<
  string,
  MockResponse | ((fields: Fields) => MockResponse | Promise<MockResponse>)
>;

/** Answers the app's calls during a test, and keeps what was sent. */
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

/** What a call brings, in its query or in its body. */
export const getPayload = ({ params, data }: Request): Fields => params ?? JSON.parse(data ?? '{}');

/** Answers each call by the end of its address; whatever else is called is not found. */
export const mockEndpoints = (answers: MockResponses) =>
  mockBackend((request) => {
    const path = Object.keys(answers).find((end) => getUrl(request).endsWith(end));
    const answer = path === undefined ? { status: 404 } : answers[path];
    return typeof answer === 'function' ? answer(getPayload(request)) : answer;
  });
