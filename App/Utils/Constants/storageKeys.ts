export const LOGIN_WITH_SSO_PROVIDER_TYPE = 'LOGIN_WITH_SSO_PROVIDER_TYPE';
export const BIOMETRIC_LOGIN = 'BIOMETRIC_LOGIN';
export const USE_FIREBASE_DEV = 'USE_FIREBASE_DEV';
/** "true": the login screen has to tell that the typed space of the platform does not exist. */
export const SHOW_CHANGED_DOMAIN_TOAST = 'showChangedDomainToast';
/** Whether news of the app may show after a sign-in at all, and after this one. */
export const SHOW_MODAL_AFTER_LOGIN = 'showModalAfterLogin';
export const SHOW_MODAL_AFTER_REMIND_ME = 'showModalAfterRemindMe';
/** "true": the learner is to be asked whether to stay signed in. */
export const SHOW_MODAL_REMEMBER_ME = 'showModalRememberMe';
/** "true": the demo account is to be welcomed. */
export const SHOW_PRODUCT_DEMO_MODAL = 'showProductDemoModal';
export const SKILL_MODAL_TYPE = 'skill';
export const COUNTRY_CODE = 'country_code';
/** When the last one-time password for a signature was mailed, as an ISO 8601 time. */
export const MOMENT_SENT_OTP = 'momentSentOTP';
