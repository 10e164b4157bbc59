import { requireRecord, requireText, toList } from 'App/Mappers/answerFields';
import type { RawLogin, RawMultiDomain, RawSession, RawUserProfile } from 'App/Mappers/Session/answer';
import {
  type Login,
  type MultiDomain,
  toAuth0Login,
  toLogin,
  toMultiDomain,
  toUser,
  type User,
} from 'App/Mappers/Session/mappers';
import {
  type PresignedUrlAvatarWriteResponse,
  toPresignedUrlAvatarWriteResponse,
  toUserProfile,
  toUserProfileFieldsRequest,
  type UserProfile,
  type UserProfileFields,
} from 'App/Mappers/UserProfile/mappers';

import { getHttpClient, toPathSegment } from './HttpClient';

/** The platform puts its answers into a record with one member. */
interface Envelope<Data> {
  data: Data;
}

const toSignedInLogin = (raw: RawLogin): Login => {
  const login = toLogin(requireRecord(raw, 'data'));
  requireText(login.accessToken, 'access_token');
  return login;
};

// Sign-in

export const login = async (baseUrl: string, username: string, password: string): Promise<Login> => {
  const body = { username, password, issue_refresh_token: true };
  const { data } = await getHttpClient({ baseUrl }, false).post<Envelope<RawLogin>>('/manage/v1/user/login', body);
  return toSignedInLogin(data.data);
};

/** `idToken` is what Google vouches with for the learner. */
export const googleAuth = async (baseUrl: string, idToken: string): Promise<Login> => {
  const body = { issue_refresh_token: true, id_token: idToken };
  const { data } = await getHttpClient({ baseUrl }, false).post<Envelope<RawLogin>>(
    '/manage/v1/site/google-auth',
    body,
  );
  return toSignedInLogin(data.data);
};

/** Answers a token for `loginByJwt`, not yet an access token. */
export const auth0Login = async (baseUrl: string, token: string) => {
  const body = { token, type: 'host_page' };
  const { data } = await getHttpClient({ baseUrl }).post<Envelope<Parameters<typeof toAuth0Login>[0]>>(
    '/manage/v1/auth0/login',
    body,
  );
  return toAuth0Login(requireRecord(data.data, 'data'));
};

/** Turns the token that a sign-in page handed over into an access token. */
export const loginByJwt = async (baseUrl: string, exchangeToken: string): Promise<string> => {
  const body = { exchange_token: exchangeToken };
  const { data } = await getHttpClient({ baseUrl }).post<Envelope<{ token?: string }>>(
    '/manage/v1/site/token/exchange',
    body,
  );
  return requireText(requireRecord(data.data, 'data').token, 'token');
};

// Session

export const getUserSession = async (
  baseUrl: string,
  accessToken: string,
  defaultPlatformLanguage: string,
): Promise<User> => {
  const { data } = await getHttpClient({ baseUrl, accessToken }).get<Envelope<RawSession>>('/manage/v1/user/session');
  return toUser(data.data, defaultPlatformLanguage);
};

export const logout = async (baseUrl: string, accessToken: string): Promise<void> => {
  await getHttpClient({ baseUrl, accessToken }).post('/manage/v1/user/logout');
};

/** Answers the page on which the identity provider ends its own session. */
export const openIdLogout = async (baseUrl: string, accessToken: string): Promise<string> => {
  const client = getHttpClient({ baseUrl, accessToken });
  const { data } = await client.post<Envelope<{ idp_logout_url?: string }>>('/manage/v1/openidconnect/logout', {
    device: 'mobile',
  });
  return requireRecord(data.data, 'data').idp_logout_url ?? '';
};

/** Sends both requests and waits for neither: the next pair follows anyway. */
export const keepAlive = (baseUrl: string, accessToken: string, courseId: string): void => {
  const client = getHttpClient({ baseUrl, accessToken });
  client.get('/manage/v1/user/keep_alive').catch(() => undefined);
  client
    .get(`/lms/index.php?r=player/training/keepAlive&courseId=${encodeURIComponent(courseId)}`)
    .catch(() => undefined);
};

export const getMultiDomainByUser = async (
  baseUrl: string,
  accessToken: string,
  clientIds: readonly string[],
): Promise<MultiDomain[]> => {
  const client = getHttpClient({ baseUrl, accessToken });
  const { data } = await client.get<Envelope<{ items?: RawMultiDomain[] }>>('/manage/v1/multidomain', {
    params: { client_ids: clientIds },
  });
  return toList(data.data?.items).map(toMultiDomain);
};

// Password and account

/** `userId` is the user name or e-mail address that the learner typed. */
export const forgotPassword = async (baseUrl: string, userId: string): Promise<void> => {
  await getHttpClient({ baseUrl }, false).post('/manage/v1/user/password', { action: 'send_link', userid: userId });
};

interface PasswordChange {
  baseUrl: string;
  accessToken: string;
  userId: string;
  oldPassword: string;
  newPassword: string;
}

export const changePassword = async ({
  baseUrl,
  accessToken,
  userId,
  oldPassword,
  newPassword,
}: PasswordChange): Promise<void> => {
  const body = { action: 'set_new_password', current_password: oldPassword, new_password: newPassword, userid: userId };
  await getHttpClient({ baseUrl, accessToken }, false).post('/manage/v1/user/password', body);
};

/** The platform may refuse the request inside its answer. */
export const deleteAccount = async (
  baseUrl: string,
  accessToken: string,
): Promise<{ status?: unknown; description?: string }> => {
  const { data } = await getHttpClient({ baseUrl, accessToken }, false).post('/manage/v1/user/deletion_request');
  return requireRecord(data.data, 'data');
};

// Profile

export const getUserProfile = async (baseUrl: string, accessToken: string, userId: string): Promise<UserProfile> => {
  const client = getHttpClient({ baseUrl, accessToken });
  const { data } = await client.get<Envelope<RawUserProfile>>(`/zeph/widget/v1/user_profile/${toPathSegment(userId)}`);
  return toUserProfile(requireRecord(data.data, 'data'));
};

const updateUser = async (baseUrl: string, accessToken: string, userId: string, body: object): Promise<boolean> => {
  const client = getHttpClient({ baseUrl, accessToken });
  const { data } = await client.put<Envelope<{ success?: boolean }>>(`/manage/v1/user/${toPathSegment(userId)}`, body);
  return requireRecord(data.data, 'data').success ?? false;
};

/** False for a refusal and for every failure. */
export const updateUserFields = (
  baseUrl: string,
  accessToken: string,
  userId: string,
  userFields: UserProfileFields,
): Promise<boolean> =>
  updateUser(baseUrl, accessToken, userId, toUserProfileFieldsRequest(userFields)).catch(() => false);

/** `avatar` is the name that the platform gave the uploaded picture. */
export const setAvatar = (baseUrl: string, accessToken: string, userId: string, avatar: string): Promise<boolean> =>
  updateUser(baseUrl, accessToken, userId, { avatar });

export const getPresignedUrlAvatarWrite = async (
  baseUrl: string,
  accessToken: string,
  mime: string,
): Promise<PresignedUrlAvatarWriteResponse> => {
  const params = { operation: 'write', filename: 'avatar.jpg', mime, collection: 'avatar' };
  const { data } = await getHttpClient({ baseUrl, accessToken }).get('/manage/v1/upload/presigned_url', { params });
  return toPresignedUrlAvatarWriteResponse(requireRecord(data.data, 'data'));
};
