import { Screen } from 'App/Navigation/Screens';

import { sandbox, signIn } from '../visits/client';
import { visit } from '../visits/visit';

visit(
  [
    { see: 'Username', on: Screen.LOGIN },
    { route: { name: Screen.APP_INTRO }, see: /^Learn Anytime/ },
    { route: { name: Screen.PRE_LOGIN }, see: 'Platform URL' },
    { route: { name: Screen.NO_CONNECTION }, see: 'No internet connection' },
    { route: { name: Screen.LOADER }, see: /^Loading/i },
    { route: { name: Screen.RESET_PWD }, see: 'Send reset link' },
    { route: { name: Screen.RESET_PWD_COMPLETED }, see: 'Reset Link Sent' },
    { route: { name: Screen.PRELOGIN_NEED_HELP }, see: /^The platform URL is the address/ },
    { route: { name: Screen.CHINESE_ENTRY }, see: 'Disagree' },
    {
      route: { name: Screen.MULTI_DOMAIN_SELECTOR, params: { aliasDomain: sandbox.address } },
      see: 'Select a space to launch',
    },
    { route: { name: Screen.SSO_LMS, params: { providerId: 'saml', redirectUrl: sandbox.address } }, see: 'Close' },
    {
      steps: [
        () => sandbox.disturb('POST /manage/v1/user/login', { status: 503, body: { code: 9001 } }),
        () => signIn(),
      ],
      see: 'The platform is under maintenance',
      on: Screen.ACCESS_DENIED,
    },
  ],
  { as: 'nobody' },
);
