import type { AddressInfo } from 'node:net';
import express, { type Router } from 'express';
import { createBackend } from './createBackend';
import { TOKEN_PATH } from './identity/identity';
import { GATEWAY_KEY } from './localSettings';
import { LOCAL_PASSWORD, type Company } from './people';

/** Lets a test call a part of the backend as the app does. */
export const listen = async (router: Router) => {
  const server = express().use(router).listen(0, '127.0.0.1');
  await new Promise((resolve) => server.once('listening', resolve));
  const { port } = server.address() as AddressInfo;
  return {
    url: `http://127.0.0.1:${port}`,
    close: () =>
      new Promise((resolve) => {
        server.close(resolve);
        server.closeAllConnections();
      }),
  };
};

/** The whole backend, with what a company's app adds to its calls. */
export const startBackend = async (Compagnia: Company = '1') => {
  const server = await listen(createBackend());
  const defaults = {
    Compagnia,
    Device: 'MOBILE',
    CodiceApplicazione: 'A',
    Versione: '2',
    SistemaOperativo: 'IOS',
  };
  const caller = (token?: string): Record<string, string> =>
    token ? { authorization: `Bearer ${token}` } : { 'x-Gateway-APIKey': GATEWAY_KEY };

  /** Without a token a call brings the gateway's key. */
  const get = async (path: string, params: Record<string, string>, token?: string) => {
    const query = new URLSearchParams({ ...defaults, ...params });
    const response = await fetch(`${server.url}/backend/${path}?${query}`, { headers: caller(token) });
    return response.json();
  };

  const post = async (path: string, params: object, token?: string) => {
    const response = await fetch(`${server.url}/${path}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json', ...caller(token) },
      body: JSON.stringify({ ...defaults, ...params }),
    });
    return response.json();
  };

  return {
    ...server,
    get,
    post: (path: string, params: object, token?: string) => post(`backend/${path}`, params, token),
    signIn: async (username: string, password = LOCAL_PASSWORD): Promise<string | undefined> =>
      (await post(`identity${TOKEN_PATH}`, { grant_type: 'password', username, password })).id_token,
    messages: async () => (await fetch(`${server.url}/dev/messages`)).json(),
  };
};
