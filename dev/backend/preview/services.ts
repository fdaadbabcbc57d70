import { Router, raw } from 'express';
import type { World } from '../world';

/** What the browser preview has in place of the phone's cloud services. */
export const createPreviewServices = (getWorld: () => World) =>
  Router()
    .get('/remote-config', (request, response) => {
      response.json(getWorld().remoteConfig);
    })
    .post('/analytics', (request, response) => {
      response.sendStatus(204);
    })
    .put('/files/*name', raw({ type: '*/*', limit: '50mb' }), (request, response) => {
      const type = request.headers['content-type'] ?? 'application/octet-stream';
      getWorld().files.set(request.path, { type, content: request.body });
      response.sendStatus(204);
    })
    .get('/files/*name', (request, response) => {
      const file = getWorld().files.get(request.path);
      if (file) response.type(file.type).send(file.content);
      else response.sendStatus(404);
    });
