import { generateKeyPairSync, type KeyObject, sign, verify } from 'node:crypto';

import { Refusal } from '../answers';

export interface KeyPair {
  publicKey: KeyObject;
  privateKey: KeyObject;
}

export const createKeyPair = (): KeyPair => generateKeyPairSync('ec', { namedCurve: 'P-256' });

export interface Claims {
  /** The learner's user name. */
  sub: string;
  /** For whom the token is. */
  aud: string;
  /** In seconds. */
  exp: number;
  nonce?: string;
  email?: string;
  name?: string;
}

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

export const signToken = ({ privateKey }: KeyPair, claims: Claims): string => {
  const content = `${encode({ alg: 'ES256', typ: 'JWT' })}.${encode(claims)}`;
  const signature = sign('sha256', Buffer.from(content), { key: privateKey, dsaEncoding: 'ieee-p1363' });
  return `${content}.${signature.toString('base64url')}`;
};

/** The claims of a token that this key signed for this audience, as long as it lasts. */
export const readToken = ({ publicKey }: KeyPair, token: string, audience: string): Claims => {
  const [header = '', payload = '', signature = ''] = token.split('.');
  const isSigned = verify(
    'sha256',
    Buffer.from(`${header}.${payload}`),
    { key: publicKey, dsaEncoding: 'ieee-p1363' },
    Buffer.from(signature, 'base64url'),
  );
  if (!isSigned) throw new Refusal(401, 'The token carries no valid signature');
  const claims: Claims = JSON.parse(Buffer.from(payload, 'base64url').toString());
  if (claims.aud !== audience) throw new Refusal(401, 'The token is for somebody else');
  if (claims.exp * 1000 < Date.now()) throw new Refusal(401, 'The token has expired');
  return claims;
};
