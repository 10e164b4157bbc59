import type { Login } from 'App/Mappers/Session/records';

import { requireRecord, requireText } from '../answerFields';
import type { RawLogin } from '../Session/answer';
import { toLogin } from '../Session/mappers';

/** Where a company's learners sign in, and where its platform is. */
export interface OemInfo {
  domainUrl: string;
  authUrl: string;
}

export const toLoginWithJwt = (raw: RawLogin): Login => {
  const { accessToken, expiresIn, tokenType, scope } = toLogin(requireRecord(raw, 'token'));
  return { userId: '', accessToken: requireText(accessToken, 'access_token'), expiresIn, tokenType, scope };
};

export const toOemInfo = (raw: { lms?: string; authentication?: string }): OemInfo => {
  const { lms, authentication } = requireRecord(raw, 'company');
  return { domainUrl: lms ?? '', authUrl: authentication ?? '' };
};

export const toJwtToken = (raw: { jwt?: string }): { jwt: string } => {
  const { jwt } = requireRecord(raw, 'authentication');
  return { jwt: requireText(jwt, 'jwt') };
};
