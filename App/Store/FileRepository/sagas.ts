import { put, type SagaGenerator } from 'typed-redux-saga';

import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import { getGenericFileFromUrlAbort } from '../Download/actions';
import * as Actions from './actions';

/** Stops the download that may have followed the fetch. */
function* getCourseFileAbortSagas(): SagaGenerator<void> {
  yield* put(getGenericFileFromUrlAbort());
}

export const fileRepositoryTaskRows = [
  taskRow({
    on: Actions.GET_COURSE_FILES_TREE_REQUEST,
    run: notBuiltYet<typeof Actions.getCourseFilesTree>(Actions.getCourseFilesTreeFailure),
    mode: 'every',
  }),
  taskRow({
    on: Actions.GET_COURSE_FILE_REQUEST,
    run: notBuiltYet<typeof Actions.getCourseFile>(Actions.getCourseFileFailure),
    mode: 'every',
    cancelOn: Actions.GET_COURSE_FILE_ABORT,
  }),
  taskRow({ on: Actions.GET_COURSE_FILE_ABORT, run: getCourseFileAbortSagas, mode: 'every' }),
  taskRow({
    on: Actions.GET_COURSE_LINK_REQUEST,
    run: notBuiltYet<typeof Actions.getCourseLink>(Actions.getCourseLinkFailure),
    mode: 'every',
  }),
];
