import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { httpClient } from './httpClient';

export interface Reply {
  status?: number;
  data?: unknown;
}

type Request = InternalAxiosRequestConfig;
type Fields = Record<string, unknown>;

/** By the end of the address that is called. */
export type Answers = Record<string, Reply | ((fields: Fields) => Reply | Promise<Reply>)>;

/** Answers the app's calls during a test, and keeps what was sent. */
export const answerCalls = (answer: (request: Request) => Reply | Promise<Reply>) => {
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

export const addressOf = ({ baseURL, url }: Request) => `${baseURL}${url}`;

/** What a call brings, in its query or in its body. */
export const fieldsOf = ({ params, data }: Request): Fields => params ?? JSON.parse(data ?? '{}');

/** Answers each call by the end of its address; whatever else is called is not found. */
export const answerPaths = (answers: Answers) =>
  answerCalls((request) => {
    const path = Object.keys(answers).find((end) => addressOf(request).endsWith(end));
    const answer = path === undefined ? { status: 404 } : answers[path];
    return typeof answer === 'function' ? answer(fieldsOf(request)) : answer;
  });
