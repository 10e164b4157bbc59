import { randomBytes } from 'node:crypto';

import { defineData, type Platform, type ReadData } from '../data';
import { people, type Person } from './people';

export type { Person } from './people';

interface AccessToken {
  personId: number;
  expiresAt: number;
}

const ACCESS_TOKEN_SECONDS = 3600;

export const accountData = defineData(() => ({
  people: structuredClone(people),
  accessTokens: new Map<string, AccessToken>(),
  /** From refresh token to person. */
  refreshTokens: new Map<string, number>(),
  /** The last day on which each person asked for the account to be deleted. */
  deletionRequests: new Map<number, string>(),
}));

export const getAvatar = ({ id, uploadedAvatar }: Person, { address, foreignAddress }: Platform): string => {
  if (uploadedAvatar === '') return '';
  return uploadedAvatar ? `${foreignAddress}/storage/avatar/${uploadedAvatar}` : `${address}/pictures/people/${id}.svg`;
};

export const getUuid = ({ id }: Person): string => `7d3f1c52-6b0e-4a9d-8e21-${String(id).padStart(12, '0')}`;

/** A person as the author of something. */
export const toOwner = ({ data, platform }: { data: ReadData; platform: Platform }, personId: number) => {
  const person = data(accountData).people.find(({ id }) => id === personId);
  return {
    id: personId,
    short_name: person?.firstName ?? '',
    full_name: person ? `${person.firstName} ${person.lastName}` : 'Former colleague',
    avatar: person ? getAvatar(person, platform) : '',
  };
};

const createToken = () => randomBytes(20).toString('hex');

export const issueAccessToken = (data: ReadData, personId: number): string => {
  const token = createToken();
  data(accountData).accessTokens.set(token, { personId, expiresAt: Date.now() + ACCESS_TOKEN_SECONDS * 1000 });
  return token;
};

export const issueToken = (data: ReadData, personId: number) => ({
  access_token: issueAccessToken(data, personId),
  expires_in: ACCESS_TOKEN_SECONDS,
  token_type: 'Bearer',
  scope: 'api',
});

export const issueRefreshToken = (data: ReadData, personId: number): string => {
  const token = createToken();
  data(accountData).refreshTokens.set(token, personId);
  return token;
};

/** Nobody for an unknown or expired token. */
export const findPersonByToken = (data: ReadData, token: string): Person | undefined => {
  const { accessTokens, people: all } = data(accountData);
  const found = accessTokens.get(token);
  return found && found.expiresAt > Date.now() ? all.find(({ id }) => id === found.personId) : undefined;
};

export const expireAccessTokens = (data: ReadData): void => {
  for (const token of data(accountData).accessTokens.values()) token.expiresAt = 0;
};
