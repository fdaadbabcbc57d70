import type { World } from '../world';
import { readToken } from './tokens';

export const personOfToken = (authorization: string | undefined, { people }: World) => {
  const [type, token] = (authorization ?? '').split(' ');
  const claims = type.toLowerCase() === 'bearer' && token ? readToken(token) : undefined;
  return people.find(({ email }) => email === claims?.sub);
};
