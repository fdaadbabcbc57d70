import { Router } from 'express';
import type { World } from '../world';

/** What the browser preview has in place of the phone's cloud services. */
export const createPreviewServices = (getWorld: () => World) =>
  Router()
    .get('/remote-config', (request, response) => {
      response.json(getWorld().remoteConfig);
    })
    .post(['/analytics', '/survey'], (request, response) => {
      response.sendStatus(204);
    });
