import type { ActivityOverview } from 'App/Mappers/ActivityOverview/records';

import { widgetActions } from '../core/widgetActions';

export interface LoadedActivityOverview extends ActivityOverview {
  invitationsChannelEnabled: boolean;
}

export const activityOverviewActions = widgetActions<{ social: boolean }, LoadedActivityOverview>(
  'FETCH_ACTIVITY_OVERVIEW_FROM_WIDGET',
);
