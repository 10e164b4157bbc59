import { randomBytes } from 'node:crypto';

import { accountData, type Person } from '../account/data';
import { Refusal } from '../answers';
import { defineData, type Platform, type ReadData } from '../data';
import { createKeyPair } from './signedTokens';

export type ProviderName = 'google' | 'auth0' | 'okta' | 'saml' | 'openid' | 'portal';

export interface Provider {
  name: ProviderName;
  title: string;
  color: string;
  /** Who may send learners here. */
  clientId: string;
  /** It cuts its pages off from whichever page has opened them. */
  isolates?: boolean;
}

const providers: Provider[] = [
  { name: 'google', title: 'Google', color: '#1A73E8', clientId: 'tidewell-browser' },
  { name: 'auth0', title: 'Auth0', color: '#C2410C', clientId: 'tidewell' },
  { name: 'okta', title: 'Okta', color: '#1D4ED8', clientId: 'tidewell-okta' },
  { name: 'saml', title: 'Tidewell Directory', color: '#4C3FA3', clientId: 'tidewell-saml', isolates: true },
  { name: 'openid', title: 'Tidewell ID', color: '#0F766E', clientId: 'tidewell-openid' },
  { name: 'portal', title: 'Tidewell Portal', color: '#8A3B12', clientId: 'tidewell-portal' },
];

/** A sign-in that waits for the client to turn its code into tokens. */
export interface Grant {
  provider: ProviderName;
  personId: number;
  redirectUri: string;
  nonce?: string;
  /** Digest of the secret that the client made for this sign-in. */
  challenge?: string;
}

export const identityData = defineData(() => ({
  providers: structuredClone(providers),
  keys: createKeyPair(),
  codes: new Map<string, Grant>(),
  /** Requests of the platform to a SAML provider that are not answered yet. */
  samlRequests: new Set<string>(),
  /** From the token of a return address to the person whom the platform then signs in. */
  exchangeTokens: new Map<string, number>(),
}));

/** What the platform tells its OpenID Connect provider and expects back. */
export const OPEN_ID_STATE = 'c3RhdGUtb2YtdGlkZXdlbGw';

/** For values that serve once. */
export const createSecret = (): string => randomBytes(24).toString('base64url');

export const takeOnce = <Value>(values: Map<string, Value>, key: string | null | undefined): Value | undefined => {
  const value = values.get(key ?? '');
  values.delete(key ?? '');
  return value;
};

export const findProvider = (data: ReadData, name: string | undefined): Provider => {
  const provider = data(identityData).providers.find((candidate) => candidate.name === name);
  if (!provider) throw new Refusal(404, 'Unknown identity provider');
  return provider;
};

export const findPersonByName = (data: ReadData, name: string): Person => {
  const person = data(accountData).people.find(({ username, email }) => [username, email].includes(name.toLowerCase()));
  if (!person) throw new Refusal(401, 'The platform does not know this person');
  return person;
};

export const findPersonByPassword = (data: ReadData, name: string, password: string): Person | undefined =>
  data(accountData).people.find(
    (person) => [person.username, person.email].includes(name.trim().toLowerCase()) && person.password === password,
  );

/** The providers as the platform's settings name them to the client. */
export const createSsoProviders = ({ address }: Pick<Platform, 'address'>) => {
  const platformPage = (page: string) => `${address}/lms/index.php?r=${page}`;
  return [
    // OEM editions offer the first one only, and only when it is of this kind.
    {
      id: 'OpenIDConnect',
      title: 'Tidewell ID',
      color: '#0F766E',
      redirect_url: platformPage('sso/openid'),
      idp_login_url: `${address}/identity/openid/authorize`,
      client_id: 'tidewell-openid',
      response_type: ['code'],
      scope: ['openid', 'profile', 'email'],
      state: OPEN_ID_STATE,
      logout_from_idp: true,
    },
    { id: 'Googleapps', title: 'Google', color: '#FFFFFF', redirect_url: platformPage('sso/google') },
    { id: 'Auth0', title: 'Auth0', color: '#EB5424', redirect_url: platformPage('sso/auth0') },
    { id: 'oktasso', title: 'Okta', color: '#1D4ED8', redirect_url: platformPage('sso/saml&sso_auth_mode=okta') },
    {
      id: 'SimpleSaml',
      title: 'Tidewell Directory',
      color: '#4C3FA3',
      redirect_url: platformPage('sso/saml&sso_auth_mode=saml'),
    },
  ];
};
