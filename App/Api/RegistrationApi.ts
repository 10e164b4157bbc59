import { requireRecord, toFlag, toList } from 'App/Mappers/answerFields';
import type { RawBranchOptions, RawRegistrationAnswer, RawUserField } from 'App/Mappers/Registration/answer';
import {
  toAdditionalField,
  toAdditionalFieldsRequest,
  toQuickRegistrationRequest,
  toQuickRegistrationResponse,
  toRegistrationCodeDropdown,
  toRegistrationRequest,
  toRegistrationResponse,
} from 'App/Mappers/Registration/mappers';
import type {
  AdditionalFieldsUpdate,
  QuickRegistrationRequest,
  RegistrationRequest,
} from 'App/Mappers/Registration/records';

import { BAD_REQUEST, getHttpClient, toPathSegment, withRefusal, type Host, type Session } from './HttpClient';

const readFields = async (caller: Host | Session, filter: object) => {
  const { data: body } = await getHttpClient(caller).get<{ data?: RawUserField[] }>('/manage/v1/user_fields', {
    params: { as_array: 1, ...filter, skip_all: 1 },
  });
  return toList(requireRecord(body, 'body').data).map(toAdditionalField);
};

/** With the learner's values. */
export const getAdditionalFields = (session: Session) => readFields(session, { user_id: session.userId });

/** What a visitor is asked who registers in this branch, or in none. */
export const getRegistrationFields = (host: Host, { branch }: { branch?: string | undefined }) =>
  readFields(host, { 'branch_codes[0]': branch || undefined, multidomain: 1 });

/** Answers whether the platform has saved them. */
export const setAdditionalFields = async (session: Session, update: AdditionalFieldsUpdate): Promise<boolean> => {
  const { data: body } = await getHttpClient(session).put<{ data?: { success?: unknown } }>(
    `/manage/v1/user/${toPathSegment(session.userId)}`,
    toAdditionalFieldsRequest(update),
  );
  return toFlag(body.data?.success);
};

export const getDropdownBranchCode = async (host: Host, { language }: { language: string }) => {
  const path = '/manage/v1/orgchart/dropdown-options';
  const { data: body } = await getHttpClient(host).get<{ data?: RawBranchOptions }>(path);
  return toRegistrationCodeDropdown(body.data, language);
};

/** The answer is a refusal when it has messages. */
export const register = async (host: Host, request: RegistrationRequest) => {
  const { data, status } = await getHttpClient(host).post<RawRegistrationAnswer>(
    '/manage/v1/user/register',
    toRegistrationRequest(request),
    withRefusal,
  );
  return toRegistrationResponse(data, status === BAD_REQUEST);
};

export const quickRegister = async (host: Host, request: QuickRegistrationRequest) => {
  const { data } = await getHttpClient(host).post<RawRegistrationAnswer>(
    '/manage/v1/user/quick_registration',
    toQuickRegistrationRequest(request),
  );
  return toQuickRegistrationResponse(data);
};

export const confirmEmail = async (host: Host, { token }: { token: string }): Promise<void> => {
  await getHttpClient(host).post('/manage/v1/user/confirm_email', { token });
};
