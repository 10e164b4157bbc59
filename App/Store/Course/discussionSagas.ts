/*
 * Loads the comments and questions of a course and sends the learner's changes to them. The
 * widgets are read first, because they tell whether there is a forum or a question section to
 * fetch. Both lists are then fetched side by side, each put into the store when it is there, and
 * the widgets follow once both have ended. A change takes the opposite way: it is matched to an
 * API call, and only its failure is put into the store from here.
 */
import { all, call, put, select, type SagaGenerator } from 'typed-redux-saga';

import { fetchAnswersOfThreads } from 'App/Api/CommentItemApi';
import { getWidgets } from 'App/Api/CourseApi';
import * as Api from 'App/Api/CourseDiscussionApi';
import type { Session } from 'App/Api/HttpClient';
import { CommentItemType } from 'App/Mappers/Comments/records';
import type { CourseWidget } from 'App/Mappers/Course/records';
import { COURSE_COMMENT_WIDGET, COURSE_QUESTIONS_ANSWERS_WIDGET } from 'App/Utils/Constants/courses';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { concernsComment, type ThreadChange } from '../Comments/changes';
import { sendChange } from '../Comments/sendChange';
import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import { SessionReducerSelectors } from '../Session/selectors';
import * as Actions from './actions';
import { CourseReducerSelectors } from './selectors';

type WidgetRequest = ActionOf<typeof Actions.getWidgetCourse>;
type Query = WidgetRequest['payload'];

/**
 * Puts no list at all when the course has no comment widget or the widget names no forum.
 */
function* getComments(session: Session, query: Query, widgets: readonly CourseWidget[]) {
  const forumId = widgets.find((widget) => widget.type === COURSE_COMMENT_WIDGET)?.forumId;
  if (!forumId) return;
  const items = yield* call(Api.fetchCourseComments, session, { ...query, forumId });
  // The forum id goes along with the comments because changeDiscussionSagas takes it from the
  // course's node when it sends a change.
  yield* put(Actions.getCommentsAndQuestionsSuccess({ ...query, type: CommentItemType.COMMENT, items, forumId }));
}

function* getQuestionsWithAnswers(session: Session, query: Query, widgets: readonly CourseWidget[]) {
  if (!widgets.some(({ type }) => type === COURSE_QUESTIONS_ANSWERS_WIDGET)) return;
  const mentionsEnabled = yield* select(SessionReducerSelectors.areMentionsEnabled);
  const hasSubanswers = yield* select(SessionReducerSelectors.areSubanswersEnabled);
  // Where answers can have answers of their own, the questions are read without any, and
  // fetchAnswersOfThreads adds them in a second call. Otherwise a single call brings both.
  const fetchQuestions = hasSubanswers ? Api.fetchCourseQuestionsWithoutAnswers : Api.fetchCourseQuestions;
  const threads = yield* call(fetchQuestions, session, { ...query, mentionsEnabled });
  // A missing answer puts nothing, in contrast to an empty array, which goes on and is put as an
  // empty list.
  if (!threads) return;
  const items = hasSubanswers ? yield* call(fetchAnswersOfThreads, session, { threads }) : threads;
  yield* put(Actions.getCommentsAndQuestionsSuccess({ ...query, type: CommentItemType.QUESTION, items }));
}

/** Gives what went wrong, so that the comments and the questions fail apart. */
function* getFailure(step: SagaGenerator<void>): SagaGenerator<unknown> {
  try {
    return yield* step;
  } catch (error) {
    // Returned rather than thrown, because `all` aborts its other effects as soon as one throws:
    // failed comments would cut off questions still being read.
    return error;
  }
}

/**
 * The flag is fixed when a task is made, but here it depends on the action, so a task is made for
 * each request. With `onlyLast` false, as for the whole lists, `skipNetworkError` is true.
 */
const createWidgetTask = (skipNetworkError: boolean) =>
  platformTask<WidgetRequest>({
    *run({ payload }, session) {
      // Offline the task ends before any request, with neither an action nor an error.
      if (yield* select(AppConfigReducerSelectors.isOfflineMode)) return;
      const widgets = yield* call(getWidgets, session, payload);
      const failures = yield* all(
        [getComments, getQuestionsWithAnswers].map((step) => call(getFailure, step(session, payload, widgets))),
      );
      // Must stay above the throw, so that the widgets reach the store even when a list is
      // missing.
      yield* put(Actions.getWidgetCourseSuccess(payload.courseId, widgets));
      // A step that went well gives undefined, so [undefined, error] yields the error of the
      // questions. If both fail, only that of the comments is reported, as it comes first.
      const failure = failures.find(Boolean);
      // The course's own page does without its preview.
      if (failure && !payload.onlyLast) throw failure;
    },
    skipNetworkError,
  });

/** The notice of a lost connection must not cover what is being written on the comments screen. */
const getWidgetCourseSagas = (action: WidgetRequest) => createWidgetTask(!action.payload.onlyLast)(action);

/**
 * Finds the API call for a change. Additions and changes to course comments have calls of their
 * own here; whatever matches no branch falls through to sendChange, and so will a new kind of
 * change unless a branch is added for it.
 */
const send = (session: Session, courseId: string, forumId: string, change: ThreadChange) => {
  if (change.kind === 'add') {
    // A question need not be about a learning object; the id is then sent empty.
    const { item, learningObjectId = '' } = change;
    return concernsComment(change)
      ? Api.createCourseComment(session, { courseId, forumId, text: item.text })
      : Api.createCourseQuestion(session, { courseId, learningObjectId, text: item.text });
  }
  if (change.kind === 'edit' && concernsComment(change))
    return Api.editCourseComment(session, { courseId, commentId: change.target.id, text: change.written.text });
  if (change.kind === 'delete' && concernsComment(change))
    return Api.deleteCourseComment(session, { courseId, commentId: change.target.id });
  return sendChange(session, change);
};

const changeDiscussionSagas = platformTask<ActionOf<typeof Actions.changeDiscussion>>({
  *run({ payload: { courseId, change } }, session) {
    // The action names no forum, so it is looked up in the course's node at the moment of sending.
    const node = yield* select(CourseReducerSelectors.courseReducerSelectorByCourseId, { courseId });
    yield* call(send, session, courseId, node?.forumId ?? '', change);
  },
  failure: ({ payload }) => Actions.changeDiscussionFailure(payload.courseId, payload.change.id),
  skipNetworkError: true,
});

/**
 * Changes run in mode 'every' and not by course: two comments written in quick succession must
 * both reach the platform, whereas of two reads only the latest matters.
 */
export const courseDiscussionRows = [
  taskRow({
    on: Actions.FETCH_WIDGET_COURSE_REQUEST,
    run: getWidgetCourseSagas,
    latestBy: ({ payload }) => payload.courseId,
  }),
  taskRow({ on: Actions.CHANGE_DISCUSSION_REQUEST, run: changeDiscussionSagas, mode: 'every' }),
];
