import type { CommentItem, CommentOwner, ReplyTarget } from 'App/Mappers/Comments/records';

export type Reaction = 'like' | 'dislike';

export interface Votes {
  likes: number;
  dislikes: number;
  reaction: Reaction | undefined;
}

const reactions: Record<number, Reaction | undefined> = { 1: 'like', 2: 'dislike' };

export const getVotes = ({ likes = 0, dislikes = 0, voted }: CommentItem): Votes => ({
  likes,
  dislikes,
  reaction: voted && reactions[voted.type],
});

/** A learner has one vote: the new one takes the place of the old. */
export const withReaction = (votes: Votes, reaction: Reaction): Votes => {
  const changeOf = (counted: Reaction) => Number(reaction === counted) - Number(votes.reaction === counted);
  return { likes: votes.likes + changeOf('like'), dislikes: votes.dislikes + changeOf('dislike'), reaction };
};

export const isOwn = ({ owner }: CommentItem, user: CommentOwner | undefined): boolean =>
  !!user?.id && user.id === owner.id;

export const isUnconfirmed = ({ id }: CommentItem): boolean => id.startsWith('tmp-');

/** Who has asked chooses the best among the direct answers of others. */
export const canBeMarkedBest = (
  answer: CommentItem,
  user: CommentOwner | undefined,
  asker: CommentOwner | undefined,
): boolean => !!asker && asker.id === user?.id && !isOwn(answer, user) && (answer.level ?? 0) <= 1;

export const toReplyTarget = ({ id, parentId, type, owner }: CommentItem): ReplyTarget => ({
  ...(parentId ? { id: parentId, answerId: id } : { id }),
  type,
  ownerName: owner.fullname,
});
