import type { Person } from '../people';
import { Refusal } from '../refusal';
import type { World } from '../world';
import { readToken, signToken } from './tokens';

const REFRESH_LIFETIME = 24 * 3600;

const refuseGrant = (code: string): never => {
  throw new Refusal(400, { error: 'invalid_grant', error_description: `${code} The grant was refused.` });
};

/** Each token says what it is for: a refresh token opens no service. */
const tokensFor = ({ roles, client: { CodiceCliente: sub } }: Person) => ({
  token_type: 'Bearer',
  expires_in: 3600,
  id_token: signToken({ sub, use: 'id', cvnrole: roles }),
  access_token: signToken({ sub, use: 'access' }),
  refresh_token: signToken({ sub, use: 'refresh' }, REFRESH_LIFETIME),
});

type Grant = (params: Record<string, string>, world: World) => Person;

const grants: Record<string, Grant> = {
  password: ({ username = '', password }, { people }) =>
    people.find((person) => person.email === username.trim().toLowerCase() && person.password === password) ??
    refuseGrant('CSIAQ0264E'),

  refresh_token: ({ refresh_token: token = '' }, { people }) => {
    const claims = readToken(token);
    const owner =
      claims?.use === 'refresh' && people.find(({ client }) => client.CodiceCliente === claims.sub);
    return owner || refuseGrant('CSIAQ0158E');
  },
};

export const answerGrant = (params: Record<string, string>, world: World) => {
  const grant = grants[params.grant_type] ?? refuseGrant('CSIAQ0159E');
  return tokensFor(grant(params, world));
};
