import { Router } from 'express';
import type { Database } from '../database';

/** Mocks of the phone's cloud services, for the browser preview. */
export const createPreviewServices = (getDatabase: () => Database) =>
  Router()
    .get('/remote-config', (request, response) => {
      response.json(getDatabase().remoteConfig);
    })
    .post(['/analytics', '/survey'], (request, response) => {
      response.sendStatus(204);
    });
