/*
 * Runs the backend, or just one router of it, on a local port and gives tests small functions to
 * call it over HTTP. `startBackend` builds on `listen` and adds the app's default parameters and
 * the authorization headers to its calls. A test signs in first, passes the returned token to
 * later calls, and closes the server at the end.
 */
import type { AddressInfo } from 'node:net';
import express, { type Router } from 'express';
import { createBackend } from './createBackend';
import { TOKEN_PATH } from './identity/identity';
import { GATEWAY_KEY } from './localSettings';
import { LOCAL_PASSWORD, type Company } from './people';

/** Serves a part of the backend, so that a test can call it over HTTP. */
export const listen = async (router: Router) => {
  // Port 0 lets the system choose a free port, so servers of parallel tests don't collide.
  const server = express().use(router).listen(0, '127.0.0.1');
  // The port is known only once the server listens; before that, `address()` returns null.
  await new Promise((resolve) => server.once('listening', resolve));
  const { port } = server.address() as AddressInfo;
  return {
    url: `http://127.0.0.1:${port}`,
    close: () =>
      new Promise((resolve) => {
        // `close` only stops new connections and calls back when the last one has ended.
        // Connections that `fetch` keeps alive would delay that, so they are cut right after.
        server.close(resolve);
        server.closeAllConnections();
      }),
  };
};

/** Starts the whole backend. Calls get the default parameters of a company's app. */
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

  /** Calls without a token send the gateway key instead. */
  const get = async (path: string, params: Record<string, string>, token?: string) => {
    // Parameters of the call come last and so replace defaults of the same name, such as
    // `Versione`.
    const query = new URLSearchParams({ ...defaults, ...params });
    const response = await fetch(`${server.url}/backend/${path}?${query}`, { headers: caller(token) });
    return response.json();
  };

  // Takes the path from the root, because signing in goes to `identity`, outside `backend/`. The
  // returned `post` adds that prefix.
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
    // Resolves to undefined if the answer has no `id_token`, so a test can check a refused sign-in
    // without catching an error.
    signIn: async (username: string, password = LOCAL_PASSWORD): Promise<string | undefined> =>
      (await post(`identity${TOKEN_PATH}`, { grant_type: 'password', username, password })).id_token,
    messages: async () => (await fetch(`${server.url}/dev/messages`)).json(),
  };
};
