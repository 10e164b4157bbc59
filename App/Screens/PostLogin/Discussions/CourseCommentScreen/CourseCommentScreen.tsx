import { useEffect, useMemo, useState } from 'react';

import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { t } from 'App/I18n/i18n';
import { CommentItemType } from 'App/Mappers/Comments/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { WritingButtons } from 'App/Pages/Cards/WritingButtons';
import { useLoad } from 'App/Requests/useLoad';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { changeDiscussion, getWidgetCourse, setQuestionAssignableContent } from 'App/Store/Course/actions';
import { CourseDiscussionSelectors } from 'App/Store/Course/discussionSelectors';
import { CourseReducerSelectors } from 'App/Store/Course/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { COMMENT_SORTING_ASCENDING } from 'App/Utils/Constants/filters';

import { DiscussionView, type DiscussionModel } from '../Thread/DiscussionView';
import type { UsageTable } from '../Thread/usage';
import { useDiscussion } from '../Thread/useDiscussion';
import { sortByAge, useSortSheet } from '../Thread/useSortSheet';
import { firstViewOptions, isHidden, showKind, useViewOptions, type ViewOptions } from '../Thread/useViewOptions';

const usage: UsageTable = {
  add: ['FORMAL_COMMENT_CREATED', 'CREATE'],
  reply: ['FORMAL_QUESTION_REPLIED'],
  edit: ['FORMAL_COMMENT_UPDATED', 'EDIT'],
  'edit question': ['FORMAL_QUESTION_UPDATED', 'EDIT'],
  'delete question': ['FORMAL_QUESTION_DELETED'],
  'delete answers': ['INFORMAL_ANSWER_DELETED'],
  'delete comments': ['FORMAL_COMMENT_DELETED', 'DELETE'],
};

const getTitle = (hasComments: boolean, hasQuestions: boolean) => {
  if (hasQuestions) return t('mobile.Comments and Questions');
  return t(hasComments ? 'standard.Comments' : 'standard.Questions');
};

/** The comments of a course's forum and the questions on its learning objects, as one list. */
export const CourseCommentScreen = ({ route, navigation }: ScreenProps<typeof Screen.COURSE_COMMENTS>) => {
  const { courseId, withKeyboard, isQuestion, canPostQuestions = false } = route.params;
  const dispatch = useAppDispatch();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const node = useAppSelector((state) => CourseReducerSelectors.courseReducerSelectorByCourseId(state, route.params));
  const threads = useAppSelector((state) => CourseDiscussionSelectors.getThreads(state, courseId));
  const assigned = useAppSelector((state) => CourseDiscussionSelectors.getAssignedObject(state, courseId));
  const isOffline = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const [fetchAll, fetchStatus] = useLoad(getWidgetCourse);
  // Without a list, the failure stands in its place.
  const load = () => fetchAll(courseId, false, { onError: () => threads && showGenericErrorSnackbar() });

  const [options, setOptions] = useState(firstViewOptions);
  const choose = (changes: Partial<ViewOptions>) => setOptions({ ...options, ...changes });
  const items = useMemo(
    () => sortByAge(threads?.filter((thread) => !isHidden(options, thread)) ?? [], options.sortDirection),
    [threads, options],
  );

  // Each question needs a choice of its own.
  useEffect(() => void dispatch(setQuestionAssignableContent(courseId, undefined)), [dispatch, courseId]);
  const discussion = useDiscussion({
    threads: items,
    toRequest: (change, callbacks) => changeDiscussion(courseId, change, callbacks),
    reload: () => fetchAll(courseId, false),
    reloadsAfterRefusal: true,
    usage,
    isOldestFirst: options.sortDirection === COMMENT_SORTING_ASCENDING,
    learningObjectId: assigned?.loId,
    onThreadAdded: () => dispatch(setQuestionAssignableContent(courseId, undefined)),
    firstTarget: withKeyboard
      ? { kind: 'add', type: isQuestion ? CommentItemType.QUESTION : CommentItemType.COMMENT }
      : undefined,
  });
  const isAsking = discussion.target?.kind === 'add' && discussion.target.type === CommentItemType.QUESTION;

  const hasComments = node?.commentsEnabled ?? false;
  const hasQuestions = canPostQuestions && (node?.questionsAndAnswersEnabled ?? false);
  const viewOptions = useViewOptions(options, choose);
  const sorting = useSortSheet(options.sortDirection, (sortDirection) => choose({ sortDirection }));
  const status = isOffline ? 'offline' : threads ? 'ready' : fetchStatus;
  const chooseContent = () => navigation.navigate(Screen.COMMENT_CONTENT_SELECTOR, { type: 'COMMENT', courseId });

  const model: DiscussionModel = {
    title: getTitle(hasComments, hasQuestions),
    discussion,
    status,
    items,
    emptyTitle: t('mobile.No comments yet'),
    listButton: hasComments && hasQuestions ? viewOptions : sorting,
    footer: (hasComments || hasQuestions) && (
      <WritingButtons
        hasComments={hasComments}
        hasQuestions={hasQuestions}
        disabled={status !== 'ready'}
        onPress={(type) => {
          showKind(type, options, choose);
          discussion.writeThread(type);
        }}
      />
    ),
    banner: isAsking ? (
      <ListSimpleItem
        type="custom"
        textInverted
        description={t('mobile.Assign your question to course content')}
        title={assigned?.name ?? t('mobile.No content selected')}
        rightIcon="edit"
        onPress={chooseContent}
      />
    ) : undefined,
    onIncomplete: isAsking && !assigned ? chooseContent : undefined,
    onRefresh: load,
    onLoad: load,
    onBack: () => navigation.goBack(),
  };
  return <DiscussionView model={model} />;
};
