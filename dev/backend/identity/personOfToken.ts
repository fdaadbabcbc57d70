import { refuse } from '../refusal';
import type { World } from '../world';
import { readToken, type TokenUse } from './tokens';

/** Whoever signed in with this header. */
export const personOfToken = (authorization = '', use: TokenUse, { people }: World) => {
  const [type, token = ''] = authorization.split(' ');
  const claims = type.toLowerCase() === 'bearer' ? readToken(token, use) : undefined;
  return (
    people.find(({ client }) => client.CodiceCliente === claims?.sub) ?? refuse(401, 'Sessione scaduta.')
  );
};
