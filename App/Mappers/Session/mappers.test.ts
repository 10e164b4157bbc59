import { expect, test, vi } from 'vitest';

import { RemoteConfig } from 'App/Platform/RemoteConfig';

import type { RawSession } from './answer';
import { toAuth0Login, toLogin, toUser } from './mappers';

const session: RawSession = { user_id: 7, username: 'ann', user_level: 'user', menu_items: [], force_change: false };
const skills = {
  is_skills_active: true,
  user_is_profiled: false,
  third_party_enabled: false,
  default_channel_id: 'c',
  default_channel_is_visible: true,
};
const objectives = { areas_of_improvement: [{ id: 1, code: 'x', name: 'X', expertise: 2 }] };

test.each<[Partial<RawSession>, object]>([
  [{ user_id: 0, id: 7 }, { userId: '7' }],
  [
    { first_name: '', firstname: 'Ann' },
    { firstname: 'Ann', lastname: '' },
  ],
  [
    { first_name: 12, last_name: null, avatar: false } as never,
    { firstname: '12', lastname: '', avatar: { remote: undefined } },
  ],
  [
    { available_multidomains: { 1: 5 }, menu_items_mobile: { 2: { id: 3, label: 2025 } } } as never,
    { availableMultiDomainsIds: ['5'], menuItemsMobile: [{ id: '3', label: '2025', route: '' }] },
  ],
  [{ force_change: '0' }, { forceChange: false }],
  [{ force_change: '1' }, { forceChange: true }],
  [{ force_change: undefined }, { forceChange: true }],
  [{ force_change: true }, { forceChange: true }],
  [{ force_change: true, user_level: 'super_admin' }, { forceChange: false }],
  [
    { available_multidomains: [1, 2], multidomain_id: 0 },
    { availableMultiDomainsIds: ['1', '2'], multiDomainId: undefined },
  ],
  [
    { skills, objectives },
    {
      kestruneSettings: {
        shouldBeShownModal: true,
        isUserProfiledWithSkills: false,
        areasOfImprovement: [{ expertise: 'INTERMEDIATE' }],
      },
    },
  ],
  [
    { objectives },
    { kestruneSettings: { shouldBeShownModal: false, skillsEnabled: true, isUserProfiledWithSkills: true } },
  ],
  [{ follow_channel_notifications: ['push', 'sms'] }, { followChannelNotifications: ['push', 'undefined'] }],
  [
    { need_terms_and_conditions_accept: { tc: { tc_id: 3, tc_body: { it: 'Testo' } } } },
    {
      needTermsAndConditionsAccept: {
        needUpdate: true,
        termsAndConditionsResponse: { id: '3', message: '', body: 'Testo' },
      },
    },
  ],
])('a session with %o', (changes, expected) => {
  expect(toUser({ ...session, ...changes }, 'en')).toMatchObject(expected);
});

test.each([
  ['"menu_items" should be a list', { menu_items: undefined }],
  ['"menu_items.0" should be a record', { menu_items: [null] }],
  ['"user_id" should be an id', { user_id: 0 }],
  ['"username" should be a text', { username: null }],
])('a session is refused by name: %s', (message, changes) => {
  expect(() => toUser({ ...session, ...changes } as unknown as RawSession, 'en')).toThrow(message);
});

const codes = (items: RawSession['menu_items_mobile']) =>
  toUser({ ...session, menu_items_mobile: items }, 'en').menuItemsMobile.map(({ code }) => code);

test('the menu never ends up without a page, save where mainland China allows none of them', () => {
  const item = { id: 5, code: 'my_channel', route: '/share/my-channel' };
  expect([codes(null), codes([]), codes([item])]).toEqual([['empty_page'], ['empty_page'], ['my_channel']]);
  vi.spyOn(RemoteConfig, 'get').mockReturnValue(true as never);
  expect(codes([item])).toEqual([]);
  vi.restoreAllMocks();
});

test('tokens of sign-in pages', () => {
  expect(toLogin({ access_token: 'T' })).toMatchObject({ userId: '', accessToken: 'T', refreshToken: undefined });
  expect(toAuth0Login({ userId: 7, url: 'https://x;exchange_token=T' })).toEqual({ userId: '7', accessToken: 'T' });
  expect(toAuth0Login({ url: 'https://x;error=1' })).toEqual({ userId: '', accessToken: '' });
});
