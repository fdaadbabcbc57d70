import { randomUUID } from 'node:crypto';
import { Router, type Request } from 'express';
import { throwHttpError } from '../httpError';
import type { Database } from '../database';
import { createChallenge, createCode, createFactor, verifyChallenge } from './factors';
import { grantTokens } from './grants';
import { getPersonByToken } from './getPersonByToken';

export const TOKEN_PATH = '/v1.0/token';

const SMS = '/v2.0/factors/smsotp';

export const createIdentityProvider = (getDatabase: () => Database) => {
  const owner = (request: Request) =>
    getPersonByToken(request.headers.authorization, 'access', getDatabase()).client.CodiceCliente;

  const ownFactors = (request: Request) => {
    const code = owner(request);
    return getDatabase().factors.filter((factor) => factor.owner === code);
  };

  const ownFactor = (request: Request) =>
    ownFactors(request).find(({ id }) => id === request.params.factor) ??
    throwHttpError(404, 'Unknown factor');

  return Router()
    .post(TOKEN_PATH, (request, response) => {
      response.json(grantTokens(request.body ?? {}, getDatabase()));
    })
    .get('/v1.0/auth/session', (request, response) => {
      owner(request);
      response.cookie('session', randomUUID(), { path: '/' }).json({});
    })
    .get('/v2.0/factors', (request, response) => {
      const factors = ownFactors(request);
      response.json({ factors, count: factors.length, total: factors.length, limit: 200, page: 1 });
    })
    .post(SMS, (request, response) => {
      const { phoneNumber = '' } = request.body;
      if (!/^\+\d{8,15}$/.test(phoneNumber)) return throwHttpError(400, 'Not a phone number');
      const factor = createFactor(owner(request), phoneNumber);
      getDatabase().factors.push(factor);
      response.status(201).json(factor);
    })
    .delete(`${SMS}/:factor`, (request, response) => {
      const { factors } = getDatabase();
      factors.splice(factors.indexOf(ownFactor(request)), 1);
      response.sendStatus(204);
    })
    .post(`${SMS}/:factor/verifications`, (request, response) => {
      const factor = ownFactor(request);
      const code = createCode();
      const { correlation } = request.body;
      const challenge = createChallenge(factor, correlation);
      const { challenges, messages } = getDatabase();
      challenges.set(challenge.id, { challenge, factor, code });
      messages.push({ to: challenge.phoneNumber, text: `${correlation}-${code}` });
      response.status(202).json(challenge);
    })
    .post(`${SMS}/:factor/verifications/:challenge`, (request, response) => {
      const factor = ownFactor(request);
      const asked = getDatabase().challenges.get(request.params.challenge);
      if (asked?.factor !== factor) return throwHttpError(404, 'Unknown challenge');
      if (!verifyChallenge(asked.challenge, request.body.otp === asked.code))
        return throwHttpError(400, 'Wrong code');
      factor.validated = true;
      response.sendStatus(204);
    });
};
