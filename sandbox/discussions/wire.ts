/*
 * Turns stored threads and posts into the raw shapes that the client reads, and checks a text with
 * its mentions. Threads and answers share toRawPost for what they have in common, and answers nest
 * by recursion. A mention holds a type, an id and a position; its name is looked up anew for each
 * answer, so a new name shows at once and a vanished target drops out.
 */
import type { RawAnswer, RawMention, RawMentionReference, RawPost, RawThread } from 'App/Mappers/Comments/answer';

import { accountData, getUuid, toOwner } from '../account/data';
import { Refusal, toPlatformTime } from '../answers';
import { assetsData } from '../assets/data';
import { withEntities } from '../assets/wire';
import { channelsData } from '../channels/data';
import { findCourse } from '../courses/data';
import { getObjects } from '../courses/objects';
import type { SignedInCall } from '../routing';
import type { Caller } from './data';
import type { Post, Thread } from './posts';

const symbols: Record<string, string> = { user: '@', asset: '#', channel: '/' };

/**
 * The id may be a number or text, so it is converted before comparing. A missing id becomes NaN,
 * which equals nothing.
 */
const findAsset = ({ data }: Caller, id: unknown) => data(assetsData).assets.find((asset) => asset.id === Number(id));
const findChannel = ({ data }: Caller, id: unknown) =>
  data(channelsData).channels.find((channel) => channel.id === Number(id));

/** Nothing for what does not exist, or not any more. */
const toMention = (call: Caller, reference: RawMentionReference): RawMention | undefined => {
  const { reference_type: type, reference_id: id } = reference;
  // The type is checked here already because the person also supplies reference_uuid. Without
  // that, a mention of asset 7 would carry the uuid of person 7.
  const person = call.data(accountData).people.find((other) => type === 'user' && other.id === Number(id));
  const names: Record<string, string | undefined> = {
    user: person && `${person.firstName} ${person.lastName}`,
    asset: findAsset(call, id)?.title,
    channel: findChannel(call, id)?.name,
  };
  const name = names[type];
  return name
    ? { ...reference, reference_name: withEntities(name), reference_uuid: person && getUuid(person) }
    : undefined;
};

/** Refuses an empty text, and mentions that lead nowhere or have no placeholder. */
export const readText = (call: Caller, title: unknown, references: RawMentionReference[] = []) => {
  if (typeof title !== 'string' || !title) throw new Refusal(400, 'The text is missing');
  // Position 2 needs "[[2]]" in the text. The reverse is not required: a placeholder without a
  // mention is accepted, and toBody leaves it as it stands.
  for (const reference of references)
    if (!title.includes(`[[${reference.position}]]`) || !toMention(call, reference))
      throw new Refusal(400, `Mention ${reference.position} is not valid`);
  return { title, references };
};

/** Who asks without mentions gets the names as plain text. */
const toBody = (call: SignedInCall, { title, references }: Post) => {
  // A target may have gone since the text was accepted; its mention is then left out instead of
  // failing the whole answer.
  const mentions = references.flatMap((reference) => toMention(call, reference) ?? []);
  if (call.query.get('ignore_mentions') !== 'true') return { title, mentions };
  return {
    title: title.replace(/\[\[(\d+)\]\]/g, (placeholder, number) => {
      // With a channel named Sales at position 1, "[[1]]" becomes "/Sales".
      const mention = mentions.find(({ position }) => position === Number(number));
      return mention ? `${symbols[mention.reference_type]}${mention.reference_name}` : placeholder;
    }),
  };
};

const toRawPost = (call: SignedInCall, post: Post): RawPost => {
  const votes = [...post.votes.values()];
  // Whatever is not 1 counts as a dislike: votes of 1, 1 and -1 give two likes and one dislike.
  const likes = votes.filter((vote) => vote === 1).length;
  const ownVote = post.votes.get(call.person.id);
  return {
    id: post.id,
    ...toBody(call, post),
    owner: toOwner(call, post.authorId),
    rating: { likes, dislikes: votes.length - likes },
    voted: ownVote && { type: ownVote, created: toPlatformTime(post.createdAt) },
  };
};

/**
 * The thread goes down with the recursion, since a reply at any depth is compared with its one
 * bestAnswerId.
 */
export const toRawAnswer = (call: SignedInCall, thread: Thread, answer: Post): RawAnswer => ({
  ...toRawPost(call, answer),
  created_at: toPlatformTime(answer.createdAt),
  read_only: answer.authorId !== call.person.id,
  is_best: answer.id === thread.bestAnswerId,
  subanswers: answer.answers.map((reply) => toRawAnswer(call, thread, reply)),
});

export const toRawAnswers = (call: SignedInCall, thread: Thread): RawAnswer[] =>
  thread.answers.map((answer) => toRawAnswer(call, thread, answer));

const toRelated = (call: Caller, { assetId, channelId, courseId, loId }: Thread) => {
  // The first id that is set wins: asset, then channel, then learning object. If the asset is
  // gone, the title is undefined but the thread still counts as related.
  if (assetId) return { kind: 'coach_share', related: { id: assetId, title: findAsset(call, assetId)?.title } };
  if (channelId)
    return { kind: 'channel', related: { channel_id: channelId, name: findChannel(call, channelId)?.name } };
  if (!loId) return undefined;
  const title = getObjects(findCourse(call.data, courseId)).find(({ id }) => id === String(loId))?.name;
  return { kind: 'learning_object', related: { title, url: `/learn/course/${courseId}/play/${loId}` } };
};

/**
 * The total counts direct answers, not the replies below them, and is given even when the answers
 * themselves are left out.
 */
export const toRawThread = (call: SignedInCall, thread: Thread, { withAnswers = false } = {}): RawThread => {
  const { kind, related } = toRelated(call, thread) ?? {};
  return {
    ...toRawPost(call, thread),
    type: thread.kind === 'question' ? 1 : 2,
    metadata: {
      can_reply: thread.kind !== 'forum',
      read_only: thread.authorId !== call.person.id,
      total_items: thread.answers.length,
      is_follow: thread.followers.has(call.person.id),
      created_at: toPlatformTime(thread.createdAt),
      is_related: Boolean(related),
      related_kind: kind,
    },
    related,
    sub_items: withAnswers ? toRawAnswers(call, thread) : undefined,
  };
};
