import { getTimestamp } from 'App/I18n/DateHelper';
import { toCommentDates } from 'App/Mappers/Comments/mappers';
import { toUnconfirmedBody } from 'App/Mappers/Comments/mentions';
import {
  CommentItemType,
  type CommentItem,
  type CommentItemKey,
  type CommentOwner,
  type MentionText,
  type ReplyTarget,
  type ThreadType,
} from 'App/Mappers/Comments/records';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';

// What a learner does to a discussion shows at once. A slice keeps the fetched list as it came, and beside it the
// changes made since: one that fails is simply dropped, whatever else is under way, and the next fetch drops them all.

type Change =
  /** `learningObjectId` is what a question in a course is about. */
  | { kind: 'add'; item: CommentItem & { type: ThreadType }; isLast: boolean; learningObjectId?: string }
  | { kind: 'reply'; item: CommentItem; target: ReplyTarget }
  | { kind: 'edit'; target: CommentItemKey; written: MentionText }
  | { kind: 'delete'; target: CommentItemKey }
  /** `replacedId` is the answer that gives up the mark, as a question has one best answer at most. */
  | { kind: 'mark'; answerId: string; isTheBest: boolean; replacedId?: string | undefined };

export type ThreadChange = Change & { id: string };
export type Addition = Extract<ThreadChange, { kind: 'add' }>;

export const createChange = (change: Change): ThreadChange => ({ ...change, id: generateUUID() });

/** Stands in the list until the platform's own record arrives. */
export const createUnconfirmedItem = <Type extends CommentItemType>(
  type: Type,
  written: MentionText,
  owner: CommentOwner,
): CommentItem & { type: Type } => ({
  id: `tmp-${generateUUID()}`,
  type,
  ...toUnconfirmedBody(written),
  ...toCommentDates(getTimestamp()),
  owner,
  canReply: false,
  readOnly: true,
  subItems: [],
});

/** The item with this key, at any depth, gives way to what `replace` makes of it. */
const replaceItem = (
  items: readonly CommentItem[],
  key: CommentItemKey,
  replace: (item: CommentItem) => CommentItem[],
): CommentItem[] =>
  items.flatMap((item) => {
    if (item.id === key.id && item.type === key.type) return replace(item);
    return item.subItems.length ? { ...item, subItems: replaceItem(item.subItems, key, replace) } : item;
  });

const applyChange = (items: readonly CommentItem[], change: ThreadChange): readonly CommentItem[] => {
  switch (change.kind) {
    case 'add':
      return change.isLast ? [...items, change.item] : [change.item, ...items];
    case 'reply': {
      const { id, answerId = id, type } = change.target;
      return replaceItem(items, { id: answerId, type }, (parent) => [
        { ...parent, subItems: [change.item, ...parent.subItems] },
      ]);
    }
    case 'edit':
      return replaceItem(items, change.target, (item) => [{ ...item, ...toUnconfirmedBody(change.written) }]);
    case 'delete':
      return replaceItem(items, change.target, () => []);
    case 'mark': {
      const mark = (list: readonly CommentItem[], id: string, isTheBest: boolean) =>
        replaceItem(list, { id, type: CommentItemType.ANSWER }, (answer) => [{ ...answer, isTheBest }]);
      const others = change.replacedId ? mark(items, change.replacedId, false) : items;
      return mark(others, change.answerId, change.isTheBest);
    }
  }
};

export const applyChanges = (items: readonly CommentItem[], changes: readonly ThreadChange[]): readonly CommentItem[] =>
  changes.reduce(applyChange, items);

export const withoutChange = (changes: readonly ThreadChange[], changeId: string): ThreadChange[] =>
  changes.filter(({ id }) => id !== changeId);

/** Whether the change is about a comment, and not about a question or its answers. */
export const concernsComment = (change: ThreadChange): boolean =>
  change.kind !== 'mark' && (change.kind === 'add' ? change.item : change.target).type === CommentItemType.COMMENT;
