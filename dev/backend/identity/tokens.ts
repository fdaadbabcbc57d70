import { createHmac, randomBytes, randomUUID, timingSafeEqual } from 'node:crypto';

/** The gateway needs an ID token, the identity provider's own services an access token. */
export type TokenUse = 'id' | 'access' | 'refresh';

interface Claims {
  sub: string;
  use: TokenUse;
  cvnrole?: string[];
}

const secret = randomBytes(32);

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
const signatureOf = (text: string) => createHmac('sha256', secret).update(text).digest('base64url');

const seconds = () => Math.floor(Date.now() / 1000);

export const signToken = (claims: Claims, lifetime = 3600) => {
  const head = encode({ alg: 'HS256', typ: 'JWT' });
  const body = encode({ ...claims, jti: randomUUID(), iat: seconds(), exp: seconds() + lifetime });
  return `${head}.${body}.${signatureOf(`${head}.${body}`)}`;
};

/** Returns the claims of a token that this backend signed for this use, unless it has expired. */
export const readToken = (token: string, use: TokenUse): Claims | undefined => {
  const [head, body, signature = ''] = token.split('.');
  const expected = Buffer.from(signatureOf(`${head}.${body}`));
  const given = Buffer.from(signature);
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  const claims: Claims & { exp: number } = JSON.parse(Buffer.from(body, 'base64url').toString());
  return claims.use === use && claims.exp > seconds() ? claims : undefined;
};
