import * as ActivityStreamActions from '../ActivityStream/actions';
import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const questionsAndAnswersTaskRows = [
  taskRow({
    on: Actions.GET_QUESTIONS_FROM_WIDGET_REQUEST,
    run: notBuiltYet<typeof Actions.getQuestionsFromWidget>(({ uidPage, uidWidget, refresh }) =>
      Actions.getQuestionsFromWidgetFailure(uidPage, uidWidget, refresh),
    ),
    mode: 'every',
  }),
  taskRow({
    on: Actions.GET_CHANNELS_FROM_Q_AND_A_WIDGET_REQUEST,
    run: notBuiltYet<typeof Actions.getChannelsFromWidget>(Actions.getChannelsFromWidgetFailure),
    mode: 'every',
  }),
  taskRow({
    on: [
      Actions.FOLLOW_QUESTION_FROM_WIDGET_REQUEST,
      ActivityStreamActions.FOLLOW_QUESTION_FROM_ACTIVITY_STREAM_WIDGET_REQUEST,
    ],
    run: notBuiltYet<typeof Actions.followQuestionFromWidget | typeof ActivityStreamActions.followQuestionFromWidget>(
      ({ uidPage, uidWidget, questionId }) => Actions.followQuestionFromWidgetFailure(uidPage, uidWidget, questionId),
    ),
  }),
  taskRow({
    on: [
      Actions.UNFOLLOW_QUESTION_FROM_WIDGET_REQUEST,
      ActivityStreamActions.UNFOLLOW_QUESTION_FROM_ACTIVITY_STREAM_WIDGET_REQUEST,
    ],
    run: notBuiltYet<
      typeof Actions.unfollowQuestionFromWidget | typeof ActivityStreamActions.unfollowQuestionFromWidget
    >(({ uidPage, uidWidget, questionId }) =>
      Actions.unfollowQuestionFromWidgetFailure(uidPage, uidWidget, questionId),
    ),
  }),
  taskRow({
    on: [
      Actions.DELETE_QUESTION_FROM_WIDGET_REQUEST,
      ActivityStreamActions.DELETE_QUESTION_FROM_ACTIVITY_STREAM_WIDGET_REQUEST,
    ],
    run: notBuiltYet<typeof Actions.deleteQuestionFromWidget | typeof ActivityStreamActions.deleteQuestionFromWidget>(
      Actions.deleteQuestionFromWidgetFailure,
    ),
  }),
];
