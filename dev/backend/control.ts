import { Router } from 'express';
import type { Calls } from './calls';
import type { World } from './world';

/** Where a test, or a developer, asks and steers the backend. */
export const createControl = (calls: Calls, getWorld: () => World, reset: () => void) =>
  Router()
    .get('/people', (request, response) => {
      response.json(
        getWorld().people.map(({ about, company, email, password }) => ({ about, company, email, password })),
      );
    })
    .get('/received', (request, response) => {
      response.json(calls.received(String(request.query.path ?? '')));
    })
    .post('/next', (request, response) => {
      calls.trouble(request.body);
      response.sendStatus(204);
    })
    .post('/remote-config', (request, response) => {
      Object.assign(getWorld().remoteConfig, request.body);
      response.sendStatus(204);
    })
    .post('/reset', (request, response) => {
      reset();
      response.sendStatus(204);
    });
