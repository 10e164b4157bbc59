import type { RawThreads } from 'App/Mappers/Comments/answer';

import { openAsset } from '../assets/data';
import { findCourse } from '../courses/data';
import { getChoices, getPage } from '../queries';
import type { SignedInCall } from '../routing';
import { getVisibleThreads } from './data';
import { getAllAnswers, type Thread } from './posts';
import { toRawThread } from './wire';

const WEEK = 7 * 86_400_000;

const shows: Record<string, (thread: Thread, personId: number) => boolean> = {
  new: ({ createdAt }) => createdAt > Date.now() - WEEK,
  best: ({ bestAnswerId }) => bestAnswerId !== undefined,
  open: ({ bestAnswerId }) => bestAnswerId === undefined,
  my_questions: ({ authorId }, personId) => authorId === personId,
  my_answers: (thread, personId) => getAllAnswers(thread).some(({ answer }) => answer.authorId === personId),
  follow: ({ followers }, personId) => followers.has(personId),
};

const kindsByNumber: Record<string, readonly Thread['kind'][]> = { 2: ['comment'], 3: ['comment', 'question'] };

/** The two lists of questions call the same things by different names. */
interface ListForm {
  asset: string;
  course: string;
  withAnswers: boolean;
}

export const listThreads = (call: SignedInCall, form: ListForm): { data: RawThreads } => {
  const { query, person } = call;
  const assetId = query.has(form.asset) && openAsset(call, query.get(form.asset) ?? '').id;
  const courseId = query.has(form.course) && findCourse(call.data, query.get(form.course) ?? '').id;
  const channelId = Number(query.get('channel_id'));
  const kinds = kindsByNumber[query.get('type_question') ?? ''] ?? ['question'];
  const types = getChoices(query, 'type');
  const found = getVisibleThreads(call).filter(
    (thread) =>
      kinds.includes(thread.kind) &&
      (!assetId || thread.assetId === assetId) &&
      (!courseId || thread.courseId === courseId) &&
      (!channelId || thread.channelId === channelId) &&
      (!types.length || types.includes(thread.assetId || thread.courseId ? '1' : '0')) &&
      (shows[query.get('show') ?? '']?.(thread, person.id) ?? true),
  );
  const page = getPage(query.get('sort_dir') === 'asc' ? found : found.toReversed(), query);
  return { data: { ...page, items: page.items.map((thread) => toRawThread(call, thread, form)) } };
};
