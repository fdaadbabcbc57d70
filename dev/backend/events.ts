import type { RequestHandler } from 'express';
import { decryptParam } from './gateway/encryption';
import { EVENTS_TOKEN } from './localSettings';
import { refuse } from './refusal';
import type { World } from './world';

/** What a customer earns a point with. */
const STEPS = 14;

/** Takes in what phones report of their steps and workouts. With the first report the customer takes part. */
export const takeEvents =
  (getWorld: () => World): RequestHandler =>
  ({ headers, body }, response) => {
    if (headers.authorization !== EVENTS_TOKEN) refuse(401, 'Token errato.');
    if (!body?.clientCode || !body.healthData) refuse(400, 'Parametri mancanti.');
    const code = decryptParam(body.clientCode);
    const person = getWorld().people.find(({ client }) => client.CodiceCliente === code);
    if (!person) return refuse(404, 'Cliente non trovato.');
    person.movePoints = (person.movePoints ?? 0) + Math.round(body.healthData.steps.value / STEPS);
    response.sendStatus(201);
  };
