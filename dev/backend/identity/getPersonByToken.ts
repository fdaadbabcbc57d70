import { throwHttpError } from '../httpError';
import type { Database } from '../database';
import { readToken, type TokenUse } from './tokens';

/** Finds the person who signed in with the token of this header. */
export const getPersonByToken = (authorization = '', use: TokenUse, { people }: Database) => {
  const [type, token = ''] = authorization.split(' ');
  const claims = type.toLowerCase() === 'bearer' ? readToken(token, use) : undefined;
  return (
    people.find(({ client }) => client.CodiceCliente === claims?.sub) ??
    throwHttpError(401, 'Sessione scaduta.')
  );
};
