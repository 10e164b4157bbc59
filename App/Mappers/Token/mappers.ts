import { type Figure, requireRecord, requireText, toNumber, toOptionalText } from '../answerFields';

export interface RefreshedToken {
  accessToken: string;
  expiresIn: number;
  /** Absent when the old refresh token goes on serving. */
  refreshToken?: string | undefined;
}

export interface RawRefreshedToken {
  access_token: string;
  expires_in: Figure;
  refresh_token?: string;
}

export const toRefreshToken = (raw: RawRefreshedToken): RefreshedToken => {
  const { access_token, expires_in, refresh_token } = requireRecord(raw, 'token');
  return {
    accessToken: requireText(access_token, 'access_token'),
    expiresIn: toNumber(expires_in),
    refreshToken: toOptionalText(refresh_token),
  };
};
