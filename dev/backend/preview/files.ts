/*
 * Keeps uploads in the database's `files`, keyed by request path, so that a GET of the same path
 * returns the same bytes and content type.
 */
import { raw, Router } from 'express';
import type { Database } from '../database';

/** Mock of the phone's cloud storage. */
export const createFiles = (getDatabase: () => Database) =>
  Router()
    .put('/*name', raw({ type: '*/*', limit: '50mb' }), (request, response) => {
      const type = request.headers['content-type'] ?? 'application/octet-stream';
      // The database is asked for on each request, never kept between requests.
      getDatabase().files.set(request.path, { type, content: request.body });
      response.sendStatus(204);
    })
    .get('/*name', (request, response) => {
      const file = getDatabase().files.get(request.path);
      if (file) response.type(file.type).send(file.content);
      else response.sendStatus(404);
    });
