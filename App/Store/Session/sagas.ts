import * as AppConfigActions from '../AppConfig/actions';
import { notBuiltYet } from '../notBuiltYet';
import { taskRow } from '../taskRow';
import { TRACK_TERMS_AND_CONDITIONS_SUCCESS, type trackTermsAndConditionsSuccess } from '../TermsAndConditions/actions';
import * as Actions from './actions';

const { loginFailure, getUserFailure, refreshBootstrapAndSessionFailure } = Actions;

type LoginSuccess =
  | typeof Actions.externalLoginSuccess
  | typeof Actions.googleLoginSuccess
  | typeof Actions.ssoLoginSuccess
  | typeof Actions.loginSuccess
  | typeof Actions.loginOemSuccess
  | typeof Actions.auth0LoginSuccess
  | typeof Actions.ssoSamlLoginSuccess
  | typeof Actions.biometricLoginSuccess;
type ReceiveNotification =
  | typeof Actions.receiveNotificationOnBackground
  | typeof Actions.receiveNotificationOnInactive
  | typeof Actions.receiveNotificationOnForeground;

export const sessionTaskRows = [
  taskRow({ on: Actions.SSO_LOGIN_REQUEST, run: notBuiltYet<typeof Actions.ssoLogin>(Actions.ssoLoginFailure) }),
  taskRow({ on: Actions.GOOGLE_LOGIN_REQUEST, run: notBuiltYet<typeof Actions.googleLogin>(Actions.googleLoginFailure) }),
  taskRow({ on: Actions.LOGIN_REQUEST, run: notBuiltYet<typeof Actions.login>(loginFailure) }),
  taskRow({ on: Actions.LOGIN_JWT_REQUEST, run: notBuiltYet<typeof Actions.loginJwt>(loginFailure) }),
  taskRow({ on: Actions.SSO_SAML_LOGIN_REQUEST, run: notBuiltYet<typeof Actions.ssoSamlLogin>(Actions.ssoSamlLoginFailure) }),
  taskRow({ on: Actions.BIOMETRIC_LOGIN_REQUEST, run: notBuiltYet<typeof Actions.biometricLogin>(Actions.biometricFailure) }),
  taskRow({ on: Actions.AUTH0_LOGIN_REQUEST, run: notBuiltYet<typeof Actions.auth0Login>(Actions.auth0LoginFailure) }),
  taskRow({ on: Actions.LOGIN_OEM_REQUEST, run: notBuiltYet<typeof Actions.loginOem>(Actions.loginOemFailure) }),
  taskRow({
    on: AppConfigActions.FETCH_OEM_LMS_INFO_REQUEST,
    run: notBuiltYet<typeof AppConfigActions.fetchOemLmsInfo>(AppConfigActions.fetchOemLmsInfoFailure),
  }),
  taskRow({
    on: Actions.EXTERNAL_LOGIN_REQUEST,
    run: notBuiltYet<typeof Actions.externalLogin>(Actions.externalLoginFailure),
    mode: 'every',
    cancelOn: Actions.EXTERNAL_LOGIN_CANCEL,
  }),
  taskRow({
    on: AppConfigActions.GO_TO_LOGIN_REQUEST,
    run: notBuiltYet<typeof AppConfigActions.goToLogin>(AppConfigActions.goToLoginFailure),
    mode: 'every',
    cancelOn: AppConfigActions.GO_TO_LOGIN_CANCEL,
  }),
  taskRow({
    on: [
      Actions.EXTERNAL_LOGIN_SUCCESS,
      Actions.GOOGLE_LOGIN_SUCCESS,
      Actions.SSO_LOGIN_SUCCESS,
      Actions.LOGIN_SUCCESS,
      Actions.LOGIN_OEM_SUCCESS,
      Actions.AUTH0_LOGIN_SUCCESS,
      Actions.SSO_SAML_LOGIN_SUCCESS,
      Actions.BIOMETRIC_LOGIN_SUCCESS,
    ],
    run: notBuiltYet<LoginSuccess>(loginFailure),
    needsCdn: true,
  }),
  taskRow({ on: Actions.LOGOUT_REQUEST, run: notBuiltYet<typeof Actions.logout>(Actions.logoutFailure) }),
  taskRow({
    on: Actions.GET_USER_REQUEST,
    run: notBuiltYet<typeof Actions.getUser>(getUserFailure),
    cancelOn: Actions.LOGOUT_SUCCESS,
    needsCdn: true,
  }),
  taskRow({ on: TRACK_TERMS_AND_CONDITIONS_SUCCESS, run: notBuiltYet<typeof trackTermsAndConditionsSuccess>(getUserFailure) }),
  taskRow({ on: Actions.REFRESH_TOKEN_REQUEST, run: notBuiltYet<typeof Actions.refreshToken>(Actions.refreshTokenFailure) }),
  taskRow({
    on: Actions.CHANGE_MULTI_DOMAIN_REQUEST,
    run: notBuiltYet<typeof Actions.changeMultiDomain>((_payload, error) => Actions.changeMultiDomainFailure(error)),
  }),
  taskRow({ on: Actions.START_KEEP_ALIVE, run: notBuiltYet<typeof Actions.startKeepAlive>() }),
  taskRow({
    on: Actions.REFRESH_BOOTSTRAP_AND_SESSION,
    run: notBuiltYet<typeof Actions.refreshBootstrapAndSession>(refreshBootstrapAndSessionFailure),
  }),
  taskRow({ on: AppConfigActions.DISABLE_BIOMETRIC_LOGIN, run: notBuiltYet<typeof AppConfigActions.disableBiometricLogin>() }),
  taskRow({
    on: [
      Actions.RECEIVE_NOTIFICATION_ON_BACKGROUND,
      Actions.RECEIVE_NOTIFICATION_ON_INACTIVE,
      Actions.RECEIVE_NOTIFICATION_ON_FOREGROUND,
    ],
    run: notBuiltYet<ReceiveNotification>(),
    mode: 'every',
  }),
];
