/**
 * Keeps fixed names as constant objects in which each key equals its text. `as const` keeps the
 * texts as literal types.
 */
export const FeatureToggleBooleanType = {
  OEM_ENABLED: 'OEM_ENABLED',
  QA_MENTION_ENABLED: 'QA_MENTION_ENABLED',
  NEW_COACH_PHASE_1: 'NEW_COACH_PHASE_1',
  APP_IN_CHINA_ENABLED: 'APP_IN_CHINA_ENABLED',
} as const;

export const FeatureToggleJsonType = { COLORS: 'COLORS' } as const;

/** Stored on devices between versions: never change the texts. */
export const SsoProvider = { GOOGLE: 'GOOGLE', AUTH0: 'AUTH0', OPEN_ID: 'OPEN_ID', SAML: 'SAML' } as const;
/**
 * The union of the four texts; it shares the object's name, so one import brings both.
 */
export type SsoProvider = (typeof SsoProvider)[keyof typeof SsoProvider];
