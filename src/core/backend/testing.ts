import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { httpClient } from './httpClient';

export interface Reply {
  status?: number;
  data?: unknown;
}

type Request = InternalAxiosRequestConfig;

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
