import { Screen } from 'App/Navigation/Screens';

import { type } from '../client';
import { visit } from '../visit';

const profile = { name: Screen.MY_PROFILE } as const;

const typePasswords = async () => {
  await type(/^Your current password/, 'mara-learns');
  await type(/^New password/i, 'espresso42');
  await type(/^Confirm New Password/i, 'espresso42');
};

visit([
  { menu: 'About me', steps: ['Additional Info'], see: 'Service Team Lead' },
  { route: profile, steps: ['Biometric Login'], see: 'Enable Biometric Login' },
  {
    route: profile,
    steps: ['Personal Details', 'Department', () => type('Department', 'Roastery'), /save changes/i],
    see: 'Field successfully updated',
  },
  {
    route: profile,
    steps: [/change password/i, typePasswords, /save changes/i],
    see: 'Your password has been updated',
  },
  { route: profile, steps: ['Privacy Policy', 'Manage privacy policy', /save changes/i], see: /updated successfully/ },
  { route: profile, steps: ['Delete Account', /^delete$/i, /Request sent on/], see: /Waiting for your Admin/ },
]);
