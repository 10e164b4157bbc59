const types = {
  MISSING_BOOSTRAP_BY_DOMAIN_OFFLINE_MODE: 'MISSING_BOOSTRAP_BY_DOMAIN_OFFLINE_MODE',
  MISSING_AUTH0_SETTINGS: 'MISSING_AUTH0_SETTINGS',
  MISSING_AUTH0_LOGIN_TOKEN: 'MISSING_AUTH0_LOGIN_TOKEN',
  MISSING_ACCESS_TOKEN: 'MISSING_ACCESS_TOKEN',
  ABORT_POST_LOGIN: 'ABORT_POST_LOGIN',
  EXTERNAL_LOGIN_DISABLED: 'EXTERNAL_LOGIN_DISABLED',
  MISSING_OEM_HOST: 'MISSING_OEM_HOST',
} as const;

export type OnBoardingErrorType = keyof typeof types;

/** Why a start or a sign-in cannot go on, apart from failed requests. */
export class OnBoardingError extends Error {
  static readonly type = types;
  override name = 'OnBoardingError';
  readonly type: OnBoardingErrorType;
  readonly customMessage: string | undefined;

  constructor({ type, message }: { type: OnBoardingErrorType; message?: string }) {
    super(type);
    this.type = type;
    this.customMessage = message;
  }
}
