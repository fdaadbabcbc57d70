import { Router } from 'express';
import type { Database } from '../database';

/** What the browser preview has in place of the phone's cloud services. */
export const createPreviewServices = (getDatabase: () => Database) =>
  Router()
    .get('/remote-config', (request, response) => {
      response.json(getDatabase().remoteConfig);
    })
    .post(['/analytics', '/survey'], (request, response) => {
      response.sendStatus(204);
    });
