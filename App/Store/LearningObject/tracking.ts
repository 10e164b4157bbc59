import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as LoApi from 'App/Api/LoApi';
import { LOStatus } from 'App/Mappers/Course/statuses';
import { storeReport } from 'App/Offline/Progress/reports';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { appTask, platformTask } from '../core/platformTask';
import { updateCourse } from '../Course/actions';
import * as Actions from './actions';
import { setLosItemsSagas } from './itemList';

/** Every report is sent and answered, also when a newer one follows at once: a completion must reach the course. */
export const trackLoSagas = platformTask<ActionOf<typeof Actions.trackLo>>({
  *run({ payload: { courseId, loId, status, payload } }, session) {
    yield* call(LoApi.track, session, { loId, payload });
    if (status) yield* put(Actions.trackLoSuccess(courseId, status));
  },
});

/** A completed object may unlock others; the fresh course brings a new item list. */
export function* trackLoSuccessSagas({ payload }: ActionOf<typeof Actions.trackLoSuccess>): SagaGenerator<void> {
  if (payload.status === LOStatus.COMPLETED) yield* put(updateCourse(payload.courseId));
}

/** No logout ends it: the report names its learner. */
export const offlineTrackingSagas = appTask<ActionOf<typeof Actions.offlineTrackingLo>>({
  *run({ payload: { reporter, report } }) {
    yield* call(storeReport, reporter, report);
    if (!(yield* select(AppConfigReducerSelectors.isOfflineMode))) return;
    if (report.trackStatus === LOStatus.COMPLETED) yield* put(updateCourse(reporter.courseId));
    yield* setLosItemsSagas(Actions.updateLoItems(reporter.courseId));
  },
});
