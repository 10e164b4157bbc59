import { MalformedAnswerError, requireRecord } from '../answerFields';

export interface RefreshedToken {
  accessToken: string;
  expiresIn: number;
  /** Absent when the old refresh token goes on serving. */
  refreshToken?: string | undefined;
}

export interface RawRefreshedToken {
  access_token: string;
  expires_in: number;
  refresh_token?: string;
}

export const toRefreshToken = (raw: RawRefreshedToken): RefreshedToken => {
  const { access_token: accessToken, expires_in: expiresIn, refresh_token: refreshToken } = requireRecord(raw, 'token');
  if (!accessToken) throw new MalformedAnswerError('access_token', 'a text');
  return { accessToken, expiresIn, refreshToken };
};
