import { Screen } from 'App/Navigation/Screens';

import { sandbox, signIn } from '../client';
import { visit } from '../visit';

visit(
  [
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
        signIn,
        "Don't allow",
      ],
      see: 'The platform is under maintenance',
    },
  ],
  { as: 'nobody' },
);
