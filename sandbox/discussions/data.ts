import { Refusal } from '../answers';
import { assetsData, maySee, openAsset } from '../assets/data';
import { defineData } from '../data';
import type { SignedInCall } from '../routing';
import { getAllAnswers, type Post, type Thread } from './posts';
import { createSampleDiscussions } from './samples';

/** Every comment, question and answer, by whichever path it is reached. */
export const discussionsData = defineData(createSampleDiscussions);

export type Caller = Pick<SignedInCall, 'data' | 'person' | 'platform'>;

/** Without those about assets that are closed to the caller. */
export const getVisibleThreads = ({ data, person }: Caller): Thread[] => {
  const open = new Set(data(assetsData).assets.flatMap((asset) => (maySee(person, asset) ? asset.id : [])));
  return data(discussionsData).threads.filter(({ assetId }) => !assetId || open.has(assetId));
};

export const openThread = (call: Caller, kind: Thread['kind'], id: string | null | undefined): Thread => {
  const thread = call.data(discussionsData).threads.find((other) => other.kind === kind && String(other.id) === id);
  if (!thread) throw new Refusal(404, `There is no such ${kind}`);
  if (thread.assetId) openAsset(call, thread.assetId);
  return thread;
};

export const openAnswer = (call: Caller, id: string | undefined) => {
  for (const thread of getVisibleThreads(call)) {
    const found = getAllAnswers(thread).find(({ answer }) => String(answer.id) === id);
    if (found) return { ...found, thread };
  }
  throw new Refusal(404, 'There is no such answer');
};

export const requireAuthor = <Own extends Post>({ person }: Caller, post: Own): Own => {
  if (post.authorId !== person.id) throw new Refusal(403, 'Only its author may do this');
  return post;
};

export const removeThread = (call: Caller, thread: Thread) => {
  const { threads } = call.data(discussionsData);
  threads.splice(threads.indexOf(requireAuthor(call, thread)), 1);
  return { data: { id: thread.id } };
};
