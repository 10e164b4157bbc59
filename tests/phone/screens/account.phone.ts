import { screen } from '@testing-library/react-native/pure';

import { Screen } from 'App/Navigation/Screens';
import { findPersonByName } from 'sandbox/identity/data';

import { sandbox, see, signIn, type, until } from '../client';
import { visit } from '../visit';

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

/** A form hears of a tick when it stands. */
const tick = (words: string) => [
  new RegExp(words),
  () => until(() => screen.queryByTestId(new RegExp(`${words}.*-selected$`)), `${words} is not ticked`),
];
const policyTicks = [...tick('agree to it'), ...tick('My manager')];
const termsTick = tick('accept the terms');
const chooseHours = [/^Working hours/, 'Late shift'];

visit(
  [
    { route: { name: Screen.REGISTRATION }, steps: ['View Terms & Conditions'], see: '2. Course material' },
    {
      steps: [
        // Lets the login screen of this visit take the place of the last one's.
        () => type('Username', 'nadia'),
        'Register',
        () => see(/^Begin your new/),
        typeEntries,
        /^Language/,
        'English',
        /^Branch name/,
        'Leeds service centre',
        ...policyTicks,
        ...termsTick,
        'Next',
        () => type(/^Job title/, 'Barista'),
        ...chooseHours,
        'Register',
      ],
      see: /we have sent to nadia@tidewell.example$/,
    },
    { route: { name: Screen.CONFIRM_EMAIL, params: { token: 'used' } }, see: 'Your Link Has Expired' },
    {
      steps: [
        () => void (findPersonByName(sandbox.data, mateusz.username).mustChangePassword = false),
        () => signIn(mateusz),
        "Don't allow",
        'Start',
        ...chooseHours,
        'Continue',
        ...policyTicks,
        'I agree',
        ...termsTick,
        'I agree',
        'Not now',
      ],
      see: 'Menu',
    },
  ],
  { as: 'nobody' },
);
