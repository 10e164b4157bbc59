import { toCommentItemQuestions, toCourseComments } from 'App/Mappers/Comments/mappers';
import type { CommentItem } from 'App/Mappers/Comments/records';
import { extractLoId } from 'App/Mappers/LearningObject/loIds';
import { withHtmlLineBreaks } from 'App/Utils/Basics/Html/toShownHtml';

import { getHttpClient, orGone, toPathSegment, type Session } from './HttpClient';
import { writeOnce } from './lostAnswers';

// A course's comments stand in a forum of its own; its questions are the platform's usual ones.

interface Forum {
  courseId: string;
  forumId: string;
}

interface ForumComment {
  courseId: string;
  commentId: string;
}

const toForumPath = (courseId: string) => `/learn/v1/courses/${toPathSegment(courseId)}/comments`;
const toCommentPath = ({ courseId, commentId }: ForumComment) =>
  `${toForumPath(courseId)}/thread/${toPathSegment(commentId)}`;
const toLimit = (onlyLast: boolean) => (onlyLast ? 2 : -1);

export const fetchCourseComments = async (
  session: Session,
  { courseId, forumId, onlyLast }: Forum & { onlyLast: boolean },
): Promise<CommentItem[]> => {
  const { data } = await getHttpClient(session).get(toForumPath(courseId), {
    params: {
      user_id: session.userId,
      forum_id: forumId,
      discussions_offset: 0,
      discussions_limit: toLimit(onlyLast),
      messages_offset: 0,
      messages_limit: toLimit(onlyLast),
    },
  });
  return toCourseComments(data.data);
};

export const createCourseComment = writeOnce<Forum & { text: string }>({
  write: async (session, { courseId, forumId, text }) => {
    await getHttpClient(session).put(`${toForumPath(courseId)}/thread`, {
      course_id: courseId,
      forum_id: forumId,
      text: withHtmlLineBreaks(text),
    });
  },
  toPlace: ({ courseId }) => courseId,
  fetchItems: (session, forum) => fetchCourseComments(session, { ...forum, onlyLast: false }),
});

export const editCourseComment = async (session: Session, edit: ForumComment & { text: string }): Promise<void> => {
  await getHttpClient(session).put(toCommentPath(edit), { title: withHtmlLineBreaks(edit.text) });
};

export const deleteCourseComment = async (session: Session, comment: ForumComment): Promise<void> => {
  await getHttpClient(session).delete(toCommentPath(comment), orGone);
};

interface QuestionsQuery {
  courseId: string;
  onlyLast: boolean;
  mentionsEnabled: boolean;
}

const fetchQuestions = async (session: Session, path: string, query: QuestionsQuery, params: object) => {
  const { data } = await getHttpClient(session).get(path, {
    params: { ...params, page_size: toLimit(query.onlyLast), ignore_mentions: !query.mentionsEnabled },
  });
  return toCommentItemQuestions(data.data);
};

export const fetchCourseQuestions = (session: Session, query: QuestionsQuery) =>
  fetchQuestions(session, '/share/v1/questions', query, {
    id_course: query.courseId,
    sort_by: 'id',
    sort_by_direction: 'desc',
  });

export const fetchCourseQuestionsWithoutAnswers = (session: Session, query: QuestionsQuery) =>
  fetchQuestions(session, '/share/v1/questions/list', query, {
    course_id: query.courseId,
    sort_attr: 'id',
    sort_dir: 'desc',
  });

export const createCourseQuestion = writeOnce<{ courseId: string; learningObjectId: string; text: string }>({
  write: async (session, { courseId, learningObjectId, text }) => {
    await getHttpClient(session).post('/share/v1/questions', {
      id_course: courseId,
      id_lo: Number.parseInt(learningObjectId, 10),
      title: withHtmlLineBreaks(text),
    });
  },
  toPlace: ({ courseId, learningObjectId }) => [courseId, learningObjectId],
  fetchItems: async (session, { courseId, learningObjectId }) => {
    const questions = await fetchCourseQuestions(session, { courseId, onlyLast: false, mentionsEnabled: false });
    return (questions ?? []).filter(({ relatedLink }) => relatedLink?.subId === extractLoId(learningObjectId));
  },
});
