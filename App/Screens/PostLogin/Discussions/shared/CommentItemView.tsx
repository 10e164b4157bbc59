import { useState } from 'react';

import { CommentBubble } from 'App/Components/Lists/CommentBubble';
import { t } from 'App/I18n/i18n';
import { CommentItemType, type CommentItem, type CommentOwner, type ReplyTarget } from 'App/Mappers/Comments/records';

import { canBeMarkedBest, getVotes, isOwn, isUnconfirmed, toReplyTarget, withReaction } from './itemRules';
import type { Reaction, Votes } from './itemRules';

/** As far as the avatar of the item above reaches. */
export const REPLY_INDENT = 40;

/** The view counts a reaction at once; `takeBack` is for the one that the platform did not count. */
type ReactionHandler = (id: string, type: CommentItemType, takeBack: () => void) => void;

interface CommentItemHandlers {
  onPressBody?: () => void;
  /** Takes the press on the viewer's own item. */
  onPressOwnItem?: (item: CommentItem) => void;
  /** Without them no counts show. */
  onPressLike?: ReactionHandler;
  onPressDislike?: ReactionHandler;
  /** Without it no reply control shows. */
  onPressReply?: (target: ReplyTarget) => void;
  /** The star of an answer was pressed, to mark it or to take its mark away. */
  onPressBestAnswer?: (answer: CommentItem) => void;
  onLinkPress?: (url: string) => void;
}

export interface CommentItemViewProps extends CommentItemHandlers {
  comment: CommentItem;
  /** The viewer. */
  user?: CommentOwner;
  /** Who asked the question that this item answers. */
  parentOwner?: CommentOwner;
  isLoadingTheBestAnswer?: boolean;
}

const testIds: Record<CommentItemType, string> = { comments: 'comment', question: 'question', answers: 'answer' };

/** The item's votes with the viewer's newest reaction, until the item itself brings other votes. */
const useVotes = (comment: CommentItem) => {
  const fetched = getVotes(comment);
  const version = Object.values(fetched).join();
  const [own, setOwn] = useState<{ version: string; votes: Votes }>();
  if (own && own.version !== version) setOwn(undefined);
  const votes = own?.votes ?? fetched;

  const react = (reaction: Reaction, report: ReactionHandler) => {
    const pressed = { version, votes: withReaction(votes, reaction) };
    setOwn(pressed);
    report(comment.id, comment.type, () => setOwn((newest) => (newest === pressed ? undefined : newest)));
  };
  return { votes, react };
};

/** One comment, question or answer with its controls. */
export const CommentItemView = ({
  comment,
  user,
  parentOwner,
  isLoadingTheBestAnswer,
  onPressBody,
  onPressOwnItem,
  onPressLike,
  onPressDislike,
  onPressReply,
  onPressBestAnswer,
  onLinkPress,
}: CommentItemViewProps) => {
  const { votes, react } = useVotes(comment);
  const { id, type, owner } = comment;
  const isMine = isOwn(comment, user);
  const isQuestion = type === CommentItemType.QUESTION;
  const showsCounts = !isQuestion && comment.likes !== undefined;
  const toPress = (reaction: Reaction, report: ReactionHandler | undefined) =>
    report && !isMine && votes.reaction !== reaction ? () => react(reaction, report) : undefined;
  const pressBody = isMine && onPressOwnItem ? () => onPressOwnItem(comment) : onPressBody;

  return (
    <CommentBubble
      id={id}
      mode="html"
      testID={`${testIds[type]}-${id}`}
      avatar={{ firstname: owner.fullname, uri: owner.avatarUrl }}
      type={isQuestion ? t('mobile.Question for an expert') : undefined}
      title={owner.fullname}
      timestamp={comment.createdAt}
      likes={showsCounts && onPressLike ? votes.likes : undefined}
      dislikes={showsCounts && onPressDislike ? votes.dislikes : undefined}
      myReaction={votes.reaction}
      onLike={toPress('like', onPressLike)}
      onDislike={toPress('dislike', onPressDislike)}
      badgeText={comment.isTheBest ? t('standard.Best Answer') : undefined}
      badgeTheme="success"
      best={canBeMarkedBest(comment, user, parentOwner) ? comment.isTheBest : undefined}
      onSelectBest={onPressBestAnswer && !isLoadingTheBestAnswer ? () => onPressBestAnswer(comment) : undefined}
      isQuestion={type !== CommentItemType.COMMENT}
      onPress={isUnconfirmed(comment) ? undefined : pressBody}
      onReply={onPressReply && comment.canReply ? () => onPressReply(toReplyTarget(comment)) : undefined}
      footerLabel={comment.relatedContent ? `${t('standard.Related to')}: ${comment.relatedContent}` : undefined}
      onLinkPress={onLinkPress}
    >
      {comment.title}
    </CommentBubble>
  );
};
