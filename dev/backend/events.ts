import type { RequestHandler } from 'express';
import { EVENTS_TOKEN } from './localSettings';
import { refuse } from './refusal';

/** Takes in what phones report of their steps and workouts. */
export const takeEvents: RequestHandler = ({ headers, body }, response) => {
  if (headers.authorization !== EVENTS_TOKEN) refuse(401, 'Token errato.');
  if (!body?.clientCode || !body.healthData) refuse(400, 'Parametri mancanti.');
  response.sendStatus(201);
};
