import { call, put, race, select, type SagaGenerator, take } from 'typed-redux-saga';

import * as CourseApi from 'App/Api/CourseApi';
import type { Session } from 'App/Api/HttpClient';
import * as LoApi from 'App/Api/LoApi';
import { LOStatus } from 'App/Mappers/Course/statuses';
import { flattenCourseTree } from 'App/Mappers/Course/tree';
import { storeReport } from 'App/Offline/Progress/reports';
import { getErrorStatus, isClientError } from 'App/Utils/Errors/ErrorHelpers';
import { noCdnAccess } from 'App/Utils/Urls/CdnAccess';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { inTurn } from '../core/inTurn';
import { lastingTask } from '../core/lastingTask';
import { appTask, type PlatformTask, platformTask } from '../core/platformTask';
import { untilLogout } from '../core/untilLogout';
import { updateCourse } from '../Course/actions';
import * as Actions from './actions';
import { setLosItemsSagas } from './itemList';

type Track = ActionOf<typeof Actions.trackLo>;

/** After a lost answer the platform may refuse to take the same once more. */
function* hasCompleted(session: Session, { courseId, loId }: Track['payload']): SagaGenerator<boolean> {
  const course = yield* call(() => CourseApi.getCourse(session, { courseId, cdn: noCdnAccess }).catch(() => undefined));
  return flattenCourseTree(course).some((node) => node.loId === loId && node.status === LOStatus.COMPLETED);
}

const track: PlatformTask<Track> = {
  *run({ payload: report }, session) {
    const { courseId, loId, status, payload } = report;
    try {
      yield* call(LoApi.track, session, { loId, payload });
    } catch (refusal) {
      const isDone = isClientError(getErrorStatus(refusal)) && status === LOStatus.COMPLETED;
      if (!isDone || !(yield* hasCompleted(session, report))) throw refusal;
    }
    if (status) yield* put(Actions.trackLoSuccess(courseId, status));
  },
};
const trackOnce = platformTask(track);
const trackUntilHeard = lastingTask(track);

/** What is submitted says all that came before, and the learner waits for it. */
const isSubmissionOf = (loId: string) => (action: { type: string }) => {
  if (action.type !== Actions.TRACK_LO_REQUEST) return false;
  const { payload } = action as Track;
  return payload.loId === loId && payload.status === LOStatus.COMPLETED && !payload.isLasting;
};

/**
 * Every report is sent and answered, those of one object in their order: an older place must not replace a newer. Only what
 * goes again and again gives way to a submission.
 */
export const trackLoSagas = (action: Track) => {
  const { loId, isLasting } = action.payload;
  const send = () => inTurn(`object ${loId}`, () => (isLasting ? trackUntilHeard : trackOnce)(action));
  return untilLogout(function* sendInOrder() {
    yield* isLasting ? race([call(send), take(isSubmissionOf(loId))]) : send();
  });
};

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
