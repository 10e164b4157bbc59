import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

import { CommentItemType, type CommentItem, type CommentOwner } from 'App/Mappers/Comments/records';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';

dayjs.extend(relativeTime);

/** The optimistic changes of a discussion: each returns a new tree and leaves the given one as it is. */

interface NewAnswer {
  items: readonly CommentItem[];
  newItem: CommentItem;
  parentId: string;
}

/** The new item stands first among the answers of its parent, found at any depth. */
export const addAnswer = ({ items, newItem, parentId }: NewAnswer): CommentItem[] =>
  items.map((item) => ({
    ...item,
    subItems:
      item.id === parentId ? [newItem, ...item.subItems] : addAnswer({ items: item.subItems, newItem, parentId }),
  }));

export const editParamsAnswer = (
  items: readonly CommentItem[],
  id: string,
  type: CommentItemType,
  changes: Partial<CommentItem>,
): CommentItem[] =>
  items.map((item) =>
    item.id === id && item.type === type
      ? { ...item, ...changes }
      : { ...item, subItems: editParamsAnswer(item.subItems, id, type, changes) },
  );

/** Removes the item with all its answers. */
export const deleteAnswer = (items: readonly CommentItem[], id: string, type: CommentItemType): CommentItem[] =>
  items.flatMap((item) =>
    item.id === id && item.type === type ? [] : [{ ...item, subItems: deleteAnswer(item.subItems, id, type) }],
  );

/** Sets the mark of an answer of the first level; an answer that is not there changes nothing. */
export const markBestAnswer = (
  items: readonly CommentItem[],
  questionId: string,
  answerId: string,
  isTheBest: boolean,
): CommentItem[] =>
  items.map((item) =>
    item.id === questionId
      ? {
          ...item,
          subItems: item.subItems.map((answer) => (answer.id === answerId ? { ...answer, isTheBest } : answer)),
        }
      : item,
  );

/** Stands in the list until the platform's own record arrives. */
export const createAnswer = (text: string, { id, avatarUrl, fullname }: CommentOwner): CommentItem => ({
  id: `tmp-${generateUUID()}`,
  title: text.replaceAll('\n', '<br />'),
  text,
  type: CommentItemType.ANSWER,
  createdAt: dayjs().fromNow(),
  createdAtTimestamp: String(dayjs().unix()),
  readOnly: true,
  likes: 0,
  dislikes: 0,
  owner: { id, avatarUrl, fullname },
  canReply: false,
  subItems: [],
  mentions: [],
  level: 1,
});
