/*
 * Puts the backend and the static files of a browser build behind one origin, and resolves once
 * the server accepts connections.
 */
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import express from 'express';
import { createBackend } from './backend/createBackend';

/** Serves a browser build with its own backend, on any free port. */
export const serve = async (folder: string, options?: Parameters<typeof createBackend>[0]) => {
  // The order matters: the backend answers first, then existing files, and any other GET path gets
  // `index.html`, so that the app's own router can handle it.
  const app = express()
    .use(createBackend(options))
    .use(express.static(folder))
    .get('/*page', (request, response) => response.sendFile(path.resolve(folder, 'index.html')));
  const server = app.listen(0, '127.0.0.1');
  // Without the error listener, a failed start would leave the caller without a rejection to
  // handle.
  await new Promise((resolve, reject) => server.once('listening', resolve).once('error', reject));
  const address = server.address() as AddressInfo;
  return { url: `http://localhost:${address.port}`, close: () => server.close() };
};
