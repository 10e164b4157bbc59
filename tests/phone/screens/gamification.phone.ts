import { jest } from '@jest/globals';

import { ShareSheet } from 'App/Platform/ShareSheet';
import { WidgetType } from 'App/Utils/Constants/pages';

import { see, seeNo, type, until } from '../client';
import { visit } from '../visit';

const widget = { type: WidgetType.GAMIFICATION_WIDGET_IDENTIFIER, props: {} };

const watchSharing = () => jest.spyOn(ShareSheet, 'shareText').mockResolvedValue(true);
const expectShared = () =>
  until(() => jest.mocked(ShareSheet.shareText).mock.calls.length === 1, 'The badge was not shared');

visit([
  { widget, see: 'Recently Earned Badges' },
  { steps: ['Menu', 'Mara Lindqvist', 'My Gamification'], see: 'Participate, win and get amazing prizes' },
  {
    widget,
    steps: [
      watchSharing,
      'See all badges',
      'Machine whisperer',
      () => see(/about our machines/),
      'Share Badge',
      expectShared,
    ],
    see: 'My Badges',
  },
  {
    widget,
    steps: ['Leaderboards', 'View all participants', () => type(/^Search for/, 'Hadd'), () => seeNo('Hanna Virtanen')],
    see: 'Yara Haddad',
  },
  { widget, steps: ['Contests'], see: 'Winter of coffee' },
]);
