import type { RequestHandler } from 'express';
import { decryptParam } from './gateway/encryption';
import { EVENTS_TOKEN } from './localSettings';
import { throwHttpError } from './httpError';
import type { Database } from './database';

/** Number of steps that earn a point. */
const STEPS = 14;

/** Receives the steps and workouts that phones report. The first report makes the customer a member. */
export const receiveStepReport =
  (getDatabase: () => Database): RequestHandler =>
  ({ headers, body }, response) => {
    if (headers.authorization !== EVENTS_TOKEN) throwHttpError(401, 'Token errato.');
    if (!body?.clientCode || !body.healthData) throwHttpError(400, 'Parametri mancanti.');
    const code = decryptParam(body.clientCode);
    const person = getDatabase().people.find(({ client }) => client.CodiceCliente === code);
    if (!person) return throwHttpError(404, 'Cliente non trovato.');
    person.movePoints = (person.movePoints ?? 0) + Math.round(body.healthData.steps.value / STEPS);
    response.sendStatus(201);
  };
