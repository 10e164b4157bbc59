import { t } from 'App/I18n/i18n';
import type { ESignatureSettings } from 'App/Mappers/Bootstrap/records';
import { LOStatus } from 'App/Mappers/Course/statuses';
import type { User } from 'App/Mappers/Session/records';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

export const OTP_LENGTH = 6;
export const RECOVERY_KEY_LENGTH = 16;
const RESEND_SECONDS = 60;

/** The platform's words for the ways in which a one-time password reaches the learner. */
export type Channel = 'authenticatorapp' | 'email';

/** A channel needs both the platform's consent and the learner's app or address. */
export const getChannels = (
  settings: ESignatureSettings | undefined,
  user: Pick<User, 'email' | 'authenticatorAppPairDate'> | undefined,
) => {
  const isAllowed = (channel: Channel) => settings?.authTypes.some(({ type, enabled }) => enabled && type === channel);
  return {
    authenticatorAppEnabled: Boolean(isAllowed('authenticatorapp') && user?.authenticatorAppPairDate),
    emailEnabled: Boolean(isAllowed('email') && user?.email),
  };
};

export const isNotRequired = (statusCourse: string | undefined, signatureStatus: string): boolean =>
  (statusCourse === LOStatus.COMPLETED) !== (signatureStatus === 'signed');

/** Why a code isn't worth sending; empty when it is. */
export const checkLength = (code: string, length: typeof OTP_LENGTH | typeof RECOVERY_KEY_LENGTH): string => {
  if (code === '') return t('standard.This field is required');
  return code.length === length ? '' : t(`mobile.The required length is ${length} characters`);
};

export const describeOtpFailure = ({ message }: TaskFailure): string =>
  message || t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN');

/** Only a refusal says anything about the key. */
export const describeRecoveryFailure = ({ code }: TaskFailure): string =>
  t(code >= 400 && code < 500 ? 'mobile.This recovery Key is not valid' : 'mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN');

/** Until another mail may be asked for; 0 also for a time that is missing or lies in the future. */
export const getSecondsLeft = (sentAt: string | null, now: number): number => {
  const seconds = RESEND_SECONDS - Math.floor((now - Date.parse(sentAt ?? '')) / 1000);
  return seconds > 0 && seconds <= RESEND_SECONDS ? seconds : 0;
};

export const getResendLabel = (secondsLeft: number): string => {
  const label = t('course.Resend the One Time Password');
  return secondsLeft > 0 && secondsLeft < RESEND_SECONDS
    ? `${label} (00:${String(secondsLeft).padStart(2, '0')})`
    : label;
};
