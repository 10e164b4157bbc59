import { jest } from '@jest/globals';

import { ShareSheet } from 'App/Platform/ShareSheet';
import { WidgetType } from 'App/Utils/Constants/pages';

import { visit } from '../../visits/visit';
import { until } from '../client';

const watchSharing = () => jest.spyOn(ShareSheet, 'shareText').mockResolvedValue(false);
const expectShared = () =>
  until(() => jest.mocked(ShareSheet.shareText).mock.calls.length === 1, 'The badge was not shared');

visit([
  {
    widget: { type: WidgetType.GAMIFICATION_WIDGET_IDENTIFIER, props: { viewAllLink: true, displayItems: ['badges'] } },
    steps: [watchSharing, /^Sip by sip/, 'Share Badge', expectShared],
    see: 'Recently Earned Badges',
  },
]);
