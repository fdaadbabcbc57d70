import type { AddressInfo } from 'node:net';
import express, { type Router } from 'express';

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
