import { refuse } from '../refusal';
import type { World } from '../world';
import { readToken } from './tokens';

/** Whoever signed in with this header; a refresh token is no sign-in. */
export const personOfToken = (authorization: string | undefined, { people }: World) => {
  const [type, token] = (authorization ?? '').split(' ');
  const claims = type.toLowerCase() === 'bearer' && token ? readToken(token) : undefined;
  const person = people.find(({ client }) => client.CodiceCliente === claims?.sub);
  return person && claims?.use !== 'refresh' ? person : refuse(401, 'Unauthorized');
};
