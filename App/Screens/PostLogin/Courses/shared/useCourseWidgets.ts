import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { CommentItemType, type ThreadType } from 'App/Mappers/Comments/records';
import type { CourseWidget } from 'App/Mappers/Course/records';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { CourseReducerSelectors } from 'App/Store/Course/selectors';
import { useAppSelector } from 'App/Store/hooks';
import * as Words from 'App/Utils/Constants/courses';

import { isEnrolled } from './courseFacts';
import type { CourseVisit } from './CourseVisit.types';

/** Every read of the course takes its comments back for a moment; what the learner sees must not jump with that. */
const useHasBeenLoaded = (courseId: string, flag: 'commentsEnabled' | 'questionsAndAnswersEnabled') => {
  const isLoaded = useAppSelector(
    (state) => CourseReducerSelectors.courseReducerSelectorByCourseId(state, { courseId })?.[flag] ?? false,
  );
  const [hasBeen, setHasBeen] = useState(isLoaded);
  if (isLoaded && !hasBeen) setHasBeen(true);
  return isLoaded || hasBeen;
};

/** Which of the course's widgets this learner gets, and the ways to their screens. */
export const useCourseWidgets = ({ course, rules }: CourseVisit) => {
  const { courseId } = course;
  const navigation = useNavigation<ScreenNavigation>();
  const widgets = useAppSelector((state) => CourseReducerSelectors.getCourseWidgets(state, { courseId }));
  const areCommentsLoaded = useHasBeenLoaded(courseId, 'commentsEnabled');
  const areQuestionsLoaded = useHasBeenLoaded(courseId, 'questionsAndAnswersEnabled');

  const has = (wanted: CourseWidget['type']) => widgets.some(({ type }) => type === wanted);
  const isMember = isEnrolled(course);
  const mayDiscuss =
    rules.discussion !== 'none' &&
    (isMember || !rules.discussionNeedsEnrolment) &&
    !RemoteConfig.get('APP_IN_CHINA_ENABLED');
  // A question is always about one of the course's objects.
  const canPostQuestions = course.tree.length > 0;
  const mayAsk = mayDiscuss && rules.discussion === 'commentsAndQuestions' && canPostQuestions;

  return {
    courseId,
    hasComments: mayDiscuss && areCommentsLoaded && has(Words.COURSE_COMMENT_WIDGET),
    hasQuestions: mayAsk && areQuestionsLoaded && has(Words.COURSE_QUESTIONS_ANSWERS_WIDGET),
    hasFileRepository: isMember && has(Words.COURSE_FILE_REPOSITORY_WIDGET),
    hasVirtualLab: isMember && has(Words.COURSE_VIRTUAL_LAB),
    /** With `write` the keyboard is up for a new comment or question. */
    showComments: (write?: ThreadType) =>
      navigation.navigate(Screen.COURSE_COMMENTS, {
        courseId,
        withKeyboard: write !== undefined,
        isQuestion: write === CommentItemType.QUESTION,
        canPostQuestions,
      }),
    showFiles: () =>
      navigation.navigate(Screen.FILE_REPOSITORY, { courseId, nodeId: Words.FILE_REPOSITORY_ROOT_FOLDER }),
  };
};

export type CourseWidgets = ReturnType<typeof useCourseWidgets>;
