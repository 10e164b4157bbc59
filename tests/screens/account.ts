import { Screen } from 'App/Navigation/Screens';

import { keepPassword, see, tick, type } from '../visits/client';
import { visit } from '../visits/visit';

const mateusz = { username: 'mateusz.zielinski', password: 'mateusz-learns' };

const entries = {
  Username: 'nadia',
  Email: 'nadia@tidewell.example',
  'First Name': 'Nadia',
  'Last Name': 'Rahman',
  Password: 'crema2go',
  'Confirm Password': 'crema2go',
};
const typeEntries = async () => {
  for (const [label, text] of Object.entries(entries)) await type(new RegExp(`^${label}`), text);
};

const tickPolicies = async () => {
  await tick('agree to it');
  await tick('My manager');
};
const tickTerms = () => tick('accept the terms');
const chooseHours = [/^Working hours/, 'Late shift'];

visit(
  [
    {
      route: { name: Screen.REGISTRATION },
      steps: ['View Terms & Conditions'],
      see: '2. Course material',
      on: Screen.TERMS_AND_CONDITIONS,
    },
    {
      steps: [
        // Lets the login screen of this visit take the place of the last one's.
        () => type('Username', 'nadia'),
        'Register',
        () => see(/^Begin your new/),
        { on: Screen.REGISTRATION },
        typeEntries,
        /^Language/,
        'English',
        /^Branch name/,
        'Leeds service centre',
        tickPolicies,
        tickTerms,
        'Next',
        { on: Screen.ADDITIONAL_USER_FIELDS },
        () => type(/^Job title/, 'Barista'),
        ...chooseHours,
        { send: 'Register', to: 'POST /manage/v1/user/register', coversNothing: true },
      ],
      see: /we have sent to nadia@tidewell.example$/,
      on: Screen.REGISTRATION_COMPLETED,
    },
    { route: { name: Screen.CONFIRM_EMAIL, params: { token: 'used' } }, see: 'Your Link Has Expired' },
    {
      steps: [
        () => type('Username', mateusz.username),
        () => type('Password', mateusz.password),
        { send: ['Sign in', () => keepPassword()], to: 'POST /manage/v1/user/login', coversNothing: true },
        { on: Screen.WELCOME },
        'Start',
        { on: Screen.POST_LOGIN_CHANGE_PASSWORD },
        () => type(/^Your current/, mateusz.password),
        () => type(/^New password/, 'ristretto4me'),
        () => type(/^Confirm New/, 'ristretto4me'),
        { send: 'Continue', to: 'POST /manage/v1/user/password', coversNothing: true },
        ...chooseHours,
        { on: Screen.ADDITIONAL_USER_FIELDS },
        { send: 'Continue', to: 'PUT /manage/v1/user/:id', coversNothing: true },
        tickPolicies,
        { on: Screen.POLICY },
        { send: 'I agree', to: 'POST /manage/v1/policy/track', coversNothing: true },
        tickTerms,
        { send: 'I agree', to: 'POST /manage/v1/termsandconditions/track', coversNothing: true },
        'Not now',
      ],
      see: 'Menu',
    },
  ],
  { as: 'nobody' },
);
