import { all, call, type SagaGenerator } from 'typed-redux-saga';

import * as ActivityOverviewApi from 'App/Api/ActivityOverviewApi';

import type { SensitiveInfo } from '../core/sessionHelpers';
import { widgetTask } from '../core/widgetTask';
import { activityOverviewActions } from './actions';

/** The numbers can be read without it, so a failure leaves what was known. */
function* getInvitationsChannelStatusSagas(session: SensitiveInfo, known: boolean): SagaGenerator<boolean> {
  try {
    return yield* call(ActivityOverviewApi.getInvitationsChannelStatus, session);
  } catch {
    return known;
  }
}

const getActivityOverviewFromWidgetSagas = widgetTask(activityOverviewActions, function* ({ query, held }, session) {
  const { overview, invitationsChannelEnabled } = yield* all({
    overview: call(ActivityOverviewApi.getActivityOverviewFromWidget, session, query),
    invitationsChannelEnabled: query.social
      ? call(getInvitationsChannelStatusSagas, session, held?.invitationsChannelEnabled ?? false)
      : call(() => false),
  });
  return { ...overview, invitationsChannelEnabled };
});

export const activityOverviewTaskRows = [getActivityOverviewFromWidgetSagas];
