import type { RawMentionReference } from 'App/Mappers/Comments/answer';

import { Refusal } from '../answers';
import { openAsset } from '../assets/data';
import { channelsData } from '../channels/data';
import { findObject } from '../courses/progress';
import { getPage } from '../queries';
import { signedIn, type SignedInCall } from '../routing';
import { siteData } from '../site/data';
import { courseDiscussionRoutes } from './courseRoutes';
import { discussionsData, openAnswer, openThread, removeThread, requireAuthor } from './data';
import { listThreads } from './list';
import { mentionRoutes } from './mentionRoutes';
import type { Post, Subject, Thread } from './posts';
import { readText, toRawAnswer, toRawAnswers, toRawThread } from './wire';

interface Body {
  /** Threads call their text `title`, answers call it `content`. */
  title?: string;
  content?: string;
  mentions?: RawMentionReference[];
  id_asset?: string;
  id_channel?: string;
  id_course?: string;
  id_lo?: number;
  idAnswerParent?: number;
}

type Writing = SignedInCall<Body>;

const readSubject = (call: Writing, kind: Thread['kind']): Subject => {
  const { id_asset, id_channel, id_course, id_lo } = call.body;
  if (id_asset || kind === 'comment') {
    const asset = openAsset(call, id_asset);
    if (!asset.allowsComments) throw new Refusal(403, 'This asset takes no comments');
    return { assetId: asset.id };
  }
  if (id_course) {
    if (typeof id_lo !== 'number' || findObject(call, id_lo).course.id !== Number(id_course))
      throw new Refusal(400, '"id_lo" is no training material of this course');
    return { courseId: Number(id_course), loId: id_lo };
  }
  const channelId = call.data(channelsData).channels.find(({ id }) => id === Number(id_channel))?.id;
  if (!channelId && call.data(siteData).bootstrap.channel_question_mandatory)
    throw new Refusal(400, 'A question needs a channel');
  return { channelId };
};

const voteRoutes = (path: string, open: (call: SignedInCall) => Post) => {
  const vote = (type: 1 | 2) => (call: SignedInCall) => {
    const post = open(call);
    if (post.authorId === call.person.id) throw new Refusal(403, 'Nobody votes on their own text');
    post.votes.set(call.person.id, type);
    return { data: { id: post.id } };
  };
  return [signedIn.put(`${path}/evaluate`, vote(1)), signedIn.delete(`${path}/evaluate`, vote(2))];
};

/** What comments and questions have in common. */
const threadRoutes = (kind: Thread['kind'], path: string, answerVerb: string) => {
  const open = (call: SignedInCall) => openThread(call, kind, call.params.id);
  return [
    signedIn.post<Body>(path, (call) => {
      const post = { ...readText(call, call.body.title, call.body.mentions), authorId: call.person.id };
      return { data: toRawThread(call, call.data(discussionsData).addThread(kind, readSubject(call, kind), post)) };
    }),
    signedIn.put<Body>(`${path}/:id`, (call) => {
      const thread = Object.assign(
        requireAuthor(call, open(call)),
        readText(call, call.body.title, call.body.mentions),
      );
      return { data: toRawThread(call, thread) };
    }),
    signedIn.delete(`${path}/:id`, (call) => removeThread(call, open(call))),
    signedIn.post<Body>(`${path}/:id/${answerVerb}`, (call) => {
      const thread = open(call);
      const { content, mentions, idAnswerParent } = call.body;
      const parent = idAnswerParent === undefined ? thread : thread.answers.find(({ id }) => id === idAnswerParent);
      if (!parent) throw new Refusal(404, 'This thread has no such answer');
      const post = { ...readText(call, content, mentions), authorId: call.person.id };
      return { data: toRawAnswer(call, thread, call.data(discussionsData).addAnswer(parent, post)) };
    }),
  ];
};

const listAnswers = (call: SignedInCall, questionId: string | null | undefined) => {
  const answers = toRawAnswers(call, openThread(call, 'question', questionId));
  return { data: getPage(call.query.get('sort_dir') === 'desc' ? answers.toReversed() : answers, call.query) };
};

const follow = (how: 'add' | 'delete') => (call: SignedInCall) => {
  const { id, followers } = openThread(call, 'question', call.params.id);
  followers[how](call.person.id);
  return { data: { id } };
};

const mark = (isTheBest: boolean) => (call: SignedInCall) => {
  const { answer, parent, thread } = openAnswer(call, call.params.id);
  if (requireAuthor(call, thread).kind !== 'question' || parent !== thread)
    throw new Refusal(400, 'Only a direct answer to a question can be the best');
  if ((thread.bestAnswerId ?? answer.id) !== answer.id) throw new Refusal(400, 'Another answer is the best');
  thread.bestAnswerId = isTheBest ? answer.id : undefined;
  return { data: { id: answer.id } };
};

export const discussionRoutes = [
  ...courseDiscussionRoutes,
  ...mentionRoutes,

  ...threadRoutes('comment', '/share/v1/comments', 'reply'),
  ...voteRoutes('/share/v1/comments/:id', (call) => openThread(call, 'comment', call.params.id)),
  signedIn.get('/share/v1/comments/:id', (call) => {
    const comment = openThread(call, 'comment', call.params.id);
    return { data: { ...toRawThread(call, comment, { withAnswers: true }), count: comment.answers.length } };
  }),

  ...threadRoutes('question', '/share/v1/questions', 'answer'),
  signedIn.get('/share/v1/questions', (call) =>
    listThreads(call, { asset: 'id_asset', course: 'id_course', withAnswers: true }),
  ),
  signedIn.get('/share/v1/questions/list', (call) =>
    listThreads(call, { asset: 'asset_id', course: 'course_id', withAnswers: false }),
  ),
  signedIn.get('/share/v1/questions/:id/answers', (call) => listAnswers(call, call.params.id)),
  signedIn.post('/share/v1/questions/:id/follow', follow('add')),
  signedIn.delete('/share/v1/questions/:id/follow', follow('delete')),

  signedIn.get('/share/v1/answers', (call) => listAnswers(call, call.query.get('id_question'))),
  signedIn.put<Body>('/share/v1/answers/:id', (call) => {
    const { answer, thread } = openAnswer(call, call.params.id);
    Object.assign(requireAuthor(call, answer), readText(call, call.body.content, call.body.mentions));
    return { data: toRawAnswer(call, thread, answer) };
  }),
  signedIn.delete('/share/v1/answers/:id', (call) => {
    const { answer, parent, thread } = openAnswer(call, call.params.id);
    parent.answers.splice(parent.answers.indexOf(requireAuthor(call, answer)), 1);
    if (thread.bestAnswerId === answer.id) thread.bestAnswerId = undefined;
    return { data: { id: answer.id } };
  }),
  ...voteRoutes('/share/v1/answers/:id', (call) => openAnswer(call, call.params.id).answer),
  signedIn.put('/share/v1/answers/:id/mark', mark(true)),
  signedIn.delete('/share/v1/answers/:id/mark', mark(false)),
];
