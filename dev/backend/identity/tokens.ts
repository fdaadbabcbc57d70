import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

export interface Claims {
  sub: string;
  exp: number;
  [claim: string]: unknown;
}

const secret = randomBytes(32);

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
const signatureOf = (text: string) => createHmac('sha256', secret).update(text).digest('base64url');

const seconds = () => Math.floor(Date.now() / 1000);

export const signToken = (claims: Omit<Claims, 'exp'>, lifetime = 3600) => {
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({ ...claims, iat: seconds(), exp: seconds() + lifetime })}`;
  return `${text}.${signatureOf(text)}`;
};

/** The claims of a token that this backend signed and that has not expired. */
export const readToken = (token: string): Claims | undefined => {
  const [head, body, signature = ''] = token.split('.');
  const expected = Buffer.from(signatureOf(`${head}.${body}`));
  const given = Buffer.from(signature);
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  const claims: Claims = JSON.parse(Buffer.from(body, 'base64url').toString());
  return claims.exp > seconds() ? claims : undefined;
};
