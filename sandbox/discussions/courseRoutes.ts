import { Refusal } from '../answers';
import { findCourse } from '../courses/data';
import { signedIn, type SignedInCall } from '../routing';
import { discussionsData, openThread, removeThread, requireAuthor } from './data';
import { readText, toRawThread } from './wire';

/** A forum has the id of its course. */
const openForum = ({ data, params }: SignedInCall, forumId: unknown) => {
  const courseId = findCourse(data, params.id).id;
  if (Number(forumId) !== courseId) throw new Refusal(404, 'This course has no such forum');
  return courseId;
};

const openComment = (call: SignedInCall) => openThread(call, 'forum', call.params.commentId);

export const courseDiscussionRoutes = [
  signedIn.get('/learn/v1/courses/:id/comments', (call) => {
    const courseId = openForum(call, call.query.get('forum_id'));
    const limit = Number(call.query.get('discussions_limit'));
    const items = call
      .data(discussionsData)
      .threads.filter((thread) => thread.kind === 'forum' && thread.courseId === courseId)
      .toReversed()
      .slice(0, limit > 0 ? limit : undefined);
    return { data: { items: items.map((thread) => toRawThread(call, thread)) } };
  }),
  signedIn.put<{ forum_id?: string; text?: string }>('/learn/v1/courses/:id/comments/thread', (call) => {
    const subject = { courseId: openForum(call, call.body.forum_id) };
    const post = { ...readText(call, call.body.text), authorId: call.person.id };
    return { data: toRawThread(call, call.data(discussionsData).addThread('forum', subject, post)) };
  }),
  signedIn.put<{ title?: string }>('/learn/v1/courses/:id/comments/thread/:commentId', (call) => {
    const comment = Object.assign(requireAuthor(call, openComment(call)), readText(call, call.body.title));
    return { data: toRawThread(call, comment) };
  }),
  signedIn.delete('/learn/v1/courses/:id/comments/thread/:commentId', (call) => removeThread(call, openComment(call))),
];
