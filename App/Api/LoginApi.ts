import { type Flag, requireRecord, requireText, toFlag, toList } from 'App/Mappers/answerFields';
import type { RawLogin, RawMultiDomain, RawSession, RawUserProfile } from 'App/Mappers/Session/answer';
import { toAuth0Login, toLogin, toMultiDomain, toUser } from 'App/Mappers/Session/mappers';
import type { AccountDeletionAnswer, Login, MultiDomain, User } from 'App/Mappers/Session/records';
import {
  toUserProfile,
  toUserProfileFieldsRequest,
  type UserProfile,
  type UserProfileFields,
} from 'App/Mappers/UserProfile/mappers';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorStatus, hasErrorCode, isClientError } from 'App/Utils/Errors/ErrorHelpers';

import { getHttpClient, toPathSegment, type Host, type Session } from './HttpClient';
import { afterLostAnswer } from './lostAnswers';

/** The platform puts its answers into a record with one member. */
interface Envelope<Data> {
  data: Data;
}

/** At either end of a session there is a token, and nobody to name. */
type Token = Omit<Session, 'userId'>;

const toSignedInLogin = (raw: RawLogin): Login => {
  const login = toLogin(requireRecord(raw, 'data'));
  requireText(login.accessToken, 'access_token');
  return login;
};

// Sign-in

export const login = async (
  host: Host,
  { username, password }: { username: string; password: string },
): Promise<Login> => {
  const body = { username, password, issue_refresh_token: true };
  const { data } = await getHttpClient(host, false).post<Envelope<RawLogin>>('/manage/v1/user/login', body);
  return toSignedInLogin(data.data);
};

/** `idToken` is what Google vouches with for the learner. */
export const googleAuth = async (host: Host, { idToken }: { idToken: string }): Promise<Login> => {
  const body = { issue_refresh_token: true, id_token: idToken };
  const { data } = await getHttpClient(host, false).post<Envelope<RawLogin>>('/manage/v1/site/google-auth', body);
  return toSignedInLogin(data.data);
};

/** Answers a token for `loginByJwt`, not yet an access token. */
export const auth0Login = async (host: Host, { token }: { token: string }) => {
  const body = { token, type: 'host_page' };
  const { data } = await getHttpClient(host).post<Envelope<Parameters<typeof toAuth0Login>[0]>>(
    '/manage/v1/auth0/login',
    body,
  );
  return toAuth0Login(requireRecord(data.data, 'data'));
};

/** Turns the token that a sign-in page handed over into an access token. */
export const loginByJwt = async (host: Host, { exchangeToken }: { exchangeToken: string }): Promise<string> => {
  const body = { exchange_token: exchangeToken };
  const { data } = await getHttpClient(host).post<Envelope<{ token?: string }>>('/manage/v1/site/token/exchange', body);
  return requireText(requireRecord(data.data, 'data').token, 'token');
};

// Session

export const getUserSession = async (
  session: Token,
  { defaultPlatformLanguage }: { defaultPlatformLanguage: string },
): Promise<User> => {
  const { data } = await getHttpClient(session).get<Envelope<RawSession>>('/manage/v1/user/session');
  return toUser(data.data, defaultPlatformLanguage);
};

export const logout = async (session: Token): Promise<void> => {
  await getHttpClient(session).post('/manage/v1/user/logout');
};

/** Answers the page on which the identity provider ends its own session. */
export const openIdLogout = async (session: Token): Promise<string> => {
  const client = getHttpClient(session);
  const { data } = await client.post<Envelope<{ idp_logout_url?: string }>>('/manage/v1/openidconnect/logout', {
    device: 'mobile',
  });
  return requireRecord(data.data, 'data').idp_logout_url ?? '';
};

/** Sends both requests and waits for neither: the next pair follows anyway. */
export const keepAlive = (session: Session, { courseId }: { courseId: string }): void => {
  const client = getHttpClient(session);
  client.get('/manage/v1/user/keep_alive').catch(() => undefined);
  client
    .get(`/lms/index.php?r=player/training/keepAlive&courseId=${encodeURIComponent(courseId)}`)
    .catch(() => undefined);
};

export const getMultiDomainByUser = async (
  session: Session,
  { clientIds }: { clientIds: readonly string[] },
): Promise<MultiDomain[]> => {
  const client = getHttpClient(session);
  const { data } = await client.get<Envelope<{ items?: RawMultiDomain[] }>>('/manage/v1/multidomain', {
    params: { client_ids: clientIds },
  });
  return toList(data.data?.items).map(toMultiDomain);
};

// Password and account

/** `userId` is the user name or e-mail address that the learner typed. */
export const forgotPassword = async (host: Host, { userId }: { userId: string }): Promise<void> => {
  await getHttpClient(host, false).post('/manage/v1/user/password', { action: 'send_link', userid: userId });
};

interface PasswordChange {
  oldPassword: string;
  newPassword: string;
}

const sendPasswords = async (session: Session, { oldPassword, newPassword }: PasswordChange): Promise<void> => {
  const body = {
    action: 'set_new_password',
    current_password: oldPassword,
    new_password: newPassword,
    userid: session.userId,
  };
  await getHttpClient(session, false).post('/manage/v1/user/password', body);
};

const isWrongPassword = (refusal: unknown) => hasErrorCode(refusal, ErrorCodes.WRONG_PASSWORD_CODE);

/** Asks for a change from the password to itself, for which the platform has another refusal, if any. */
const isCurrentPassword = async (session: Session, password: string): Promise<boolean> => {
  try {
    await sendPasswords(session, { oldPassword: password, newPassword: password });
  } catch (refusal) {
    if (!isClientError(getErrorStatus(refusal))) throw refusal;
    return !isWrongPassword(refusal);
  }
  return true;
};

export const changePassword = afterLostAnswer(
  // No password is remembered.
  () => 'password',
  async (session, change: PasswordChange, lostAt) => {
    try {
      await sendPasswords(session, change);
    } catch (refusal) {
      const mayBeDone = lostAt !== undefined && isWrongPassword(refusal);
      if (!mayBeDone || !(await isCurrentPassword(session, change.newPassword))) throw refusal;
    }
  },
);

/** The platform may refuse the request inside its answer, also because it has one already. */
export const deleteAccount = afterLostAnswer(
  () => 'deletion',
  async (session, _input: object, lostAt): Promise<AccountDeletionAnswer> => {
    const { data } = await getHttpClient(session, false).post('/manage/v1/user/deletion_request');
    const { status: answer, description } = requireRecord(data.data, 'data');
    const status = toFlag(answer);
    return { status, description, hasArrived: status || lostAt !== undefined };
  },
);

// Profile

export const getUserProfile = async (session: Session): Promise<UserProfile> => {
  const client = getHttpClient(session);
  const { data } = await client.get<Envelope<RawUserProfile>>(
    `/zeph/widget/v1/user_profile/${toPathSegment(session.userId)}`,
  );
  return toUserProfile(requireRecord(data.data, 'data'));
};

const updateUser = async (session: Session, body: object): Promise<boolean> => {
  const client = getHttpClient(session);
  const { data } = await client.put<Envelope<{ success?: Flag }>>(
    `/manage/v1/user/${toPathSegment(session.userId)}`,
    body,
  );
  return toFlag(requireRecord(data.data, 'data').success);
};

/** Answers whether the platform has saved them. */
export const updateUserFields = (
  session: Session,
  { userFields }: { userFields: UserProfileFields },
): Promise<boolean> => updateUser(session, toUserProfileFieldsRequest(userFields));

/** `avatar` is the name that the platform gave the uploaded picture. */
export const setAvatar = (session: Session, { avatar }: { avatar: string }): Promise<boolean> =>
  updateUser(session, { avatar });
