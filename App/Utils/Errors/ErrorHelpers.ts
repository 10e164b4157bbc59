import { CancelledByUserError } from 'App/Platform/shared/PlatformErrors';

import { ErrorCodes } from './ErrorCodes';

/** What the HTTP client attaches to a failed request. */
interface HttpFailure {
  code?: unknown;
  config?: { headers?: { Authorization?: unknown } };
  request?: { status?: unknown };
  response?: { status?: unknown; data?: { code?: unknown; message?: unknown } | null };
}

/**
 * Thrown by a task that has to say no though nothing is broken: the platform's answer refuses, or the device lacks
 * what was asked for. `onError` gets the code 0 and the reason.
 */
export class RefusedError extends Error {
  override name = 'RefusedError';

  constructor(
    readonly reason?: string | undefined,
    message = 'The platform has refused',
  ) {
    super(message);
  }
}

const timeOutCodes = new Set<unknown>(['ECONNABORTED', 'ETIMEDOUT']);

const asHttpFailure = (error: unknown): HttpFailure => (typeof error === 'object' && error !== null ? error : {});

export const isTimeOut = (error: unknown): boolean => timeOutCodes.has(asHttpFailure(error).code);

/** The HTTP status, -2 without a connection or an answer in time, 0 for a refusal inside an answer, else -1. */
export const getErrorStatus = (error: unknown): number => {
  if (error instanceof RefusedError) return 0;
  const { code, request, response } = asHttpFailure(error);
  if (typeof response?.status === 'number' && response.status > 0) return response.status;
  if (code === 'ERR_CANCELED') return ErrorCodes.GENERIC_ERROR;
  const unanswered = isTimeOut(error) || code === 'ERR_NETWORK' || request?.status === 0;
  return unanswered ? ErrorCodes.CONNECTION_ERROR : ErrorCodes.GENERIC_ERROR;
};

/** Nobody has refused, and no connection is to blame: the client or a malformed answer is at fault. */
export const isFault = (error: unknown): boolean =>
  getErrorStatus(error) === ErrorCodes.GENERIC_ERROR &&
  asHttpFailure(error).code !== 'ERR_CANCELED' &&
  !(error instanceof CancelledByUserError);

/** A request that came too late, or one of too many, is welcome again. */
const passingRefusals = new Set([408, 429]);

/** The platform has understood the request and said no: another try would change nothing. */
export const isClientError = (status: number): boolean => status >= 400 && status < 500 && !passingRefusals.has(status);

const outages = new Set<number>([ErrorCodes.CONNECTION_ERROR, 502, 503, 504]);

/**
 * Without a connection, behind a gateway that got no answer, or from a platform that is busy or restarting: the request has
 * perhaps been done all the same, and a later try may succeed.
 */
export const isPassing = (status: number): boolean => outages.has(status) || passingRefusals.has(status);

/** What was asked for doesn't exist, or not for this learner. */
export const isNotThere = (status: number): boolean =>
  status === ErrorCodes.FORBIDDEN_ERROR || status === ErrorCodes.NOT_FOUND_ERROR;

/** The platform's own code in the answer, a number or a word such as "course_suspended"; -1 without one. */
export const getErrorCode = (error: unknown): number | string => {
  const code = asHttpFailure(error).response?.data?.code;
  return typeof code === 'number' || typeof code === 'string'
    ? code || ErrorCodes.GENERIC_ERROR
    : ErrorCodes.GENERIC_ERROR;
};

/** Whether the answer has this code of the platform; some answers carry it inside `message`. */
export const hasErrorCode = (error: unknown, code: number): boolean => {
  const message = asHttpFailure(error).response?.data?.message as { code?: unknown } | null | undefined;
  return Number(getErrorCode(error)) === code || Number(message?.code) === code;
};

/** The platform's first message in the answer. Takes the error itself or the failure record that callbacks get. */
export const getErrorMessage = (failure: unknown): string | undefined => {
  const error =
    typeof failure === 'object' && failure !== null && 'errorCaught' in failure ? failure.errorCaught : failure;
  if (error instanceof RefusedError) return error.reason;
  const message = asHttpFailure(error).response?.data?.message;
  const first: unknown = Array.isArray(message) ? message[0] : undefined;
  return typeof first === 'string' && first ? first : undefined;
};

/** The access token with which the failed request was sent. */
export const getRefusedToken = (error: unknown): string | undefined => {
  const authorization = asHttpFailure(error).config?.headers?.Authorization;
  return typeof authorization === 'string' ? authorization.replace('Bearer ', '') : undefined;
};
