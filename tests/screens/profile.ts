import { Screen } from 'App/Navigation/Screens';

import { type } from '../visits/client';
import { visit } from '../visits/visit';

const profile = { name: Screen.MY_PROFILE } as const;

const typePasswords = async () => {
  await type(/^Your current password/, 'mara-learns');
  await type(/^New password/i, 'espresso42');
  await type(/^Confirm New Password/i, 'espresso42');
};

visit([
  { menu: 'About me', steps: ['Additional Info'], see: 'Service Team Lead', on: Screen.MY_PROFILE_DETAILS },
  {
    route: profile,
    steps: [
      'Personal Details',
      'Department',
      () => type('Department', 'Roastery'),
      { send: /save changes/i, to: 'PUT /manage/v1/user/:id' },
    ],
    see: 'Field successfully updated',
    on: Screen.MY_PROFILE_DETAILS,
  },
  {
    route: profile,
    steps: [
      /change password/i,
      typePasswords,
      { on: Screen.CHANGE_PASSWORD },
      { send: /save changes/i, to: 'POST /manage/v1/user/password' },
    ],
    see: 'Your password has been updated',
  },
  {
    route: profile,
    steps: [
      'Privacy Policy',
      'Manage privacy policy',
      { send: /save changes/i, to: 'PUT /manage/v1/policy/track/:id' },
    ],
    see: /updated successfully/,
    on: Screen.POLICY_AND_TERMS_PROFILE,
  },
  {
    route: profile,
    steps: [{ send: ['Delete Account', /^delete$/i], to: 'POST /manage/v1/user/deletion_request' }, /Request sent on/],
    see: /Waiting for your Admin/,
    on: Screen.DELETE_ACCOUNT,
  },
]);
