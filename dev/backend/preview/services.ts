import { Router } from 'express';
import type { Database } from '../database';

/** Mocks of the phone's cloud services, for the browser preview. */
export const createPreviewServices = (getDatabase: () => Database) =>
  Router()
    .get('/remote-config', (request, response) => {
      // Sent as a text, so that no fault adds fields or nulls: the phone's service never returns them.
      response.type('json').send(JSON.stringify(getDatabase().remoteConfig));
    })
    .post(['/analytics', '/survey'], (request, response) => {
      response.sendStatus(204);
    });
