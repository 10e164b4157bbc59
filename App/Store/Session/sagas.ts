import * as AppConfigActions from '../AppConfig/actions';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';
import { biometricLoginSagas, disableBiometricLoginSagas } from './biometricLogin';
import { changeMultiDomainSagas, refreshBootstrapAndSessionSagas } from './changePlatform';
import { goToLoginSagas } from './goToLogin';
import { startKeepAliveSagas } from './keepAlive';
import { loginSuccessSagas } from './loginSuccess';
import { logoutSagas } from './logout';
import { getOemInfoSagas, loginOemSagas } from './oem';
import { loginSagas } from './passwordLogin';
import { receiveNotification } from './receiveNotification';
import {
  auth0LoginSagas,
  externalLoginSagas,
  googleLoginSagas,
  loginJwtSagas,
  ssoLoginSagas,
  ssoSamlLoginSagas,
} from './ssoLogin';
import { getUserSagas, refreshTokenSagas } from './userSession';

export const sessionTaskRows = [
  taskRow({ on: Actions.SSO_LOGIN_REQUEST, run: ssoLoginSagas, cancelOn: Actions.LOGIN_CANCEL }),
  taskRow({ on: Actions.GOOGLE_LOGIN_REQUEST, run: googleLoginSagas, cancelOn: Actions.LOGIN_CANCEL }),
  taskRow({ on: Actions.LOGIN_REQUEST, run: loginSagas, cancelOn: Actions.LOGIN_CANCEL }),
  taskRow({ on: Actions.LOGIN_JWT_REQUEST, run: loginJwtSagas, cancelOn: Actions.LOGIN_CANCEL }),
  taskRow({ on: Actions.SSO_SAML_LOGIN_REQUEST, run: ssoSamlLoginSagas, cancelOn: Actions.LOGIN_CANCEL }),
  taskRow({ on: Actions.BIOMETRIC_LOGIN_REQUEST, run: biometricLoginSagas, cancelOn: Actions.LOGIN_CANCEL }),
  taskRow({ on: Actions.AUTH0_LOGIN_REQUEST, run: auth0LoginSagas, cancelOn: Actions.LOGIN_CANCEL }),
  taskRow({ on: Actions.LOGIN_OEM_REQUEST, run: loginOemSagas, cancelOn: Actions.LOGIN_CANCEL }),
  taskRow({ on: AppConfigActions.FETCH_OEM_LMS_INFO_REQUEST, run: getOemInfoSagas }),
  taskRow({
    on: Actions.EXTERNAL_LOGIN_REQUEST,
    run: externalLoginSagas,
    mode: 'every',
    cancelOn: Actions.LOGIN_CANCEL,
  }),
  taskRow({ on: AppConfigActions.GO_TO_LOGIN_REQUEST, run: goToLoginSagas, mode: 'every' }),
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
    run: loginSuccessSagas,
    needsCdn: true,
  }),
  taskRow({ on: Actions.LOGOUT_REQUEST, run: logoutSagas }),
  taskRow({ on: Actions.GET_USER_REQUEST, run: getUserSagas, needsCdn: true }),
  taskRow({ on: Actions.REFRESH_TOKEN_REQUEST, run: refreshTokenSagas }),
  taskRow({ on: Actions.CHANGE_MULTI_DOMAIN_REQUEST, run: changeMultiDomainSagas }),
  taskRow({
    on: Actions.START_KEEP_ALIVE,
    run: startKeepAliveSagas,
    cancelOn: [Actions.STOP_KEEP_ALIVE, Actions.LOGOUT_SUCCESS],
  }),
  taskRow({ on: Actions.REFRESH_BOOTSTRAP_AND_SESSION, run: refreshBootstrapAndSessionSagas }),
  taskRow({ on: AppConfigActions.DISABLE_BIOMETRIC_LOGIN, run: disableBiometricLoginSagas }),
  taskRow({
    on: [
      Actions.RECEIVE_NOTIFICATION_ON_BACKGROUND,
      Actions.RECEIVE_NOTIFICATION_ON_INACTIVE,
      Actions.RECEIVE_NOTIFICATION_ON_FOREGROUND,
    ],
    run: receiveNotification,
    mode: 'every',
  }),
];
