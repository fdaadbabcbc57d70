import type { RequestHandler } from 'express';
import { decryptParam } from './gateway/encryption';
import { EVENTS_TOKEN } from './localSettings';
import { throwHttpError } from './httpError';
import type { Database } from './database';

/** What a customer earns a point with. */
const STEPS = 14;

/** Takes in what phones report of their steps and workouts. With the first report the customer takes part. */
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
