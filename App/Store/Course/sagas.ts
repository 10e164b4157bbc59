import { put, type SagaGenerator } from 'typed-redux-saga';

import type { ActionOf } from '../core/action';
import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';
import { courseActionRows } from './actionSagas';
import { attachmentRow } from './attachmentSagas';
import { courseDiscussionRows } from './discussionSagas';
import { courseFetchRows } from './fetchSagas';

function* updateNowUtcSagas({ payload }: ActionOf<typeof Actions.updateNowUtc>): SagaGenerator<void> {
  yield* put(Actions.updateNowUtcSuccess(payload.courseId, new Date().toISOString()));
}

export const courseTaskRows = [
  ...courseFetchRows,
  ...courseActionRows,
  attachmentRow,
  ...courseDiscussionRows,
  taskRow({
    on: Actions.FETCH_SESSIONS_DETAILS_REQUEST,
    run: notBuiltYet<typeof Actions.getSessionsDetails>(({ courseId }) => Actions.getSessionsDetailsFailure(courseId)),
  }),
  taskRow({
    on: Actions.JOIN_WEBINAR_REQUEST,
    run: notBuiltYet<typeof Actions.joinWebinar>(Actions.joinWebinarFailure),
  }),
  taskRow({
    on: Actions.JOIN_WEBTOOL_REQUEST,
    run: notBuiltYet<typeof Actions.joinWebTool>(Actions.joinWebToolFailure),
  }),
  taskRow({
    on: Actions.UNENROLL_CLASSROOM_SESSION_REQUEST,
    run: notBuiltYet<typeof Actions.unenrollToClassroomSession>(Actions.unenrollToClassroomSessionFailure),
  }),
  taskRow({
    on: Actions.CHANGE_CLASSROOM_SESSION_REQUEST,
    run: notBuiltYet<typeof Actions.changeToClassroomSession>(Actions.changeToClassroomSessionFailure),
  }),
  taskRow({
    on: Actions.ILT_EVENT_WATCH_RECORDING_REQUEST,
    run: notBuiltYet<typeof Actions.getIltEventWatchRecording>(({ courseId }) =>
      Actions.getIltEventWatchRecordingFailure(courseId),
    ),
  }),
  taskRow({ on: Actions.UPDATE_NOW_UTC_REQUEST, run: updateNowUtcSagas }),
];
