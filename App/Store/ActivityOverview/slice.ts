import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { dropWidgetEntry } from '../core/widgetEntries';
import * as Actions from './actions';

export interface ActivityOverviewEntry {
  data?: Actions.ActivityOverview | undefined;
  sendingRequest?: boolean;
  invitationsChannelEnabled?: boolean;
}

/** By `uidWidget`. */
export type ActivityOverviewState = Record<string, ActivityOverviewEntry>;

const update = (state: ActivityOverviewState, uidWidget: string, changes: ActivityOverviewEntry) => {
  state[uidWidget] = { ...state[uidWidget], ...changes };
};

export const activityOverviewReducer = featureReducer<ActivityOverviewState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.FETCH_ACTIVITY_OVERVIEW_FROM_WIDGET_REQUEST, (state, { payload }) =>
    update(state, payload.uidWidget, { sendingRequest: true }),
  );
  on(Actions.FETCH_ACTIVITY_OVERVIEW_FROM_WIDGET_SUCCESS, (state, { payload }) =>
    update(state, payload.uidWidget, { data: payload.response, sendingRequest: false }),
  );
  on(Actions.FETCH_ACTIVITY_OVERVIEW_FROM_WIDGET_FAILURE, (state, { payload }) =>
    update(state, payload.uidWidget, { data: undefined, sendingRequest: false, invitationsChannelEnabled: false }),
  );
  on(Actions.FETCH_ACTIVITY_OVERVIEW_FROM_WIDGET_CANCEL, dropWidgetEntry);
  on(Actions.GET_INVITATIONS_CHANNEL_STATUS_SUCCESS, (state, { payload: { uidWidget, invitationsChannelEnabled } }) =>
    update(state, uidWidget, { invitationsChannelEnabled }),
  );
});
