import { signsInAs, type Person } from '../people';
import { HttpError } from '../httpError';
import type { Database } from '../database';
import { readToken, signToken } from './tokens';

const REFRESH_LIFETIME = 24 * 3600;

/** A used refresh token works for another 30 seconds: an app that lost the response sends it again. */
const REUSE_GRACE_PERIOD = 30_000;

const WRONG_CREDENTIALS = 'CSIAQ0264E The user name or password is not valid.';

const accountRefusals: Partial<Record<Person['account'], string>> = {
  locked: 'CSIAQ0276E The account is locked.',
  unconfirmed: 'CSIAQ0281E The account is not active.',
};

const refuseGrant = (description: string): never => {
  throw new HttpError(400, { error: 'invalid_grant', error_description: description });
};

const tokensFor = ({ roles, client: { CodiceCliente: sub } }: Person) => ({
  token_type: 'Bearer',
  expires_in: 3600,
  id_token: signToken({ sub, use: 'id', cvnrole: roles }),
  access_token: signToken({ sub, use: 'access' }),
  refresh_token: signToken({ sub, use: 'refresh' }, REFRESH_LIFETIME),
});

type Grant = (params: Record<string, string>, world: Database) => Person;

const grants: Record<string, Grant> = {
  password: ({ username, password }, { people }) => {
    const person = people.find(signsInAs(username));
    if (!person || person.password !== password) return refuseGrant(WRONG_CREDENTIALS);
    const refusal = accountRefusals[person.account];
    return refusal ? refuseGrant(refusal) : person;
  },

  refresh_token: ({ refresh_token: token = '' }, { people, spentTokens }) => {
    const claims = readToken(token, 'refresh');
    const spentAt = spentTokens.get(token) ?? Date.now();
    const owner = people.find(({ client }) => client.CodiceCliente === claims?.sub);
    if (!owner || Date.now() - spentAt > REUSE_GRACE_PERIOD)
      return refuseGrant('The refresh token is not valid.');
    spentTokens.set(token, spentAt);
    return owner;
  },
};

export const grantTokens = (params: Record<string, string>, world: Database) => {
  const grant = grants[params.grant_type] ?? refuseGrant('The grant type is not supported.');
  return tokensFor(grant(params, world));
};
