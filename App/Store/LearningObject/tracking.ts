import { call, put, type SagaGenerator } from 'typed-redux-saga';

import * as LoApi from 'App/Api/LoApi';
import { LOStatus } from 'App/Mappers/Course/statuses';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { updateCourse } from '../Course/actions';
import * as Actions from './actions';

/** Every report is sent and answered, also when a newer one follows at once: a completion must reach the course. */
export const trackLoSagas = platformTask<ActionOf<typeof Actions.trackLo>>({
  *run({ payload: { courseId, loId, status, payload } }, session) {
    yield* call(LoApi.track, session, { loId, payload });
    if (status) yield* put(Actions.trackLoSuccess(courseId, status));
  },
  failure: Actions.trackLoFailure,
});

/** A completed object may unlock others; the fresh course brings a new item list. */
export function* trackLoSuccessSagas({ payload }: ActionOf<typeof Actions.trackLoSuccess>): SagaGenerator<void> {
  if (payload.status === LOStatus.COMPLETED) yield* put(updateCourse(payload.courseId));
}
