import { Router } from 'express';
import type { Interceptor } from './interceptor';
import { agentNumbers } from './demo/files';
import { isRegistered, type Person } from './people';
import type { Database } from './database';

/** Data that a developer needs to sign in, sign up or recover an account. */
const introduce = (person: Person) => ({
  about: person.about,
  company: person.company,
  email: person.email,
  password: isRegistered(person) ? person.password : '',
  fiscalCode: person.client.CodiceFiscale,
  policyNumber: person.policies[0]?.record.NumeroPolizza,
});

/** An agent's serial number is both user name and password, and opens the demo. */
const agents = Object.entries(agentNumbers).flatMap(([company, numbers]) =>
  numbers.map((email) => ({ about: 'agent, opens the demo', company, email, password: email })),
);

/**
 * Endpoints for tests and developers. This makes the next sign-in fail: `curl localhost:8081/dev/next --json
 * '{"path": "/token", "status": 500}'`
 */
export const createControl = (calls: Interceptor, getDatabase: () => Database, reset: () => void) =>
  Router()
    .get('/people', (request, response) => {
      response.json([...getDatabase().people.map(introduce), ...agents]);
    })
    .get('/messages', (request, response) => {
      response.json(getDatabase().messages);
    })
    .get('/received', (request, response) => {
      response.json(calls.received(String(request.query.path ?? '')));
    })
    .post('/next', (request, response) => {
      calls.injectFault(request.body);
      response.sendStatus(204);
    })
    .post('/release', (request, response) => {
      calls.release();
      response.sendStatus(204);
    })
    .post('/remote-config', (request, response) => {
      Object.assign(getDatabase().remoteConfig, request.body);
      response.sendStatus(204);
    })
    .post('/reset', (request, response) => {
      reset();
      response.sendStatus(204);
    });
