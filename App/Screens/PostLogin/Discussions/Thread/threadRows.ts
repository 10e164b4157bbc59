import { CommentItemType, type CommentItem, type CommentOwner } from 'App/Mappers/Comments/records';

/** Threads are laid out as one flat list, so that a thread of any length draws only what is near the screen. */
export type ThreadRow = { key: string; depth: number } & (
  | { kind: 'item'; item: CommentItem; parentOwner: CommentOwner | undefined }
  | { kind: 'more'; groupKey: string; headId: string; hiddenCount: number }
);

/** By the key of an item: whether only the last of its replies shows. */
export type CollapsedGroups = ReadonlyMap<string, boolean>;

const toKey = ({ type, id }: CommentItem) => `${type}-${id}`;

/** A group is judged once, when it first shows: a reply that arrives later hides nothing. */
export const withNewGroups = (known: CollapsedGroups, items: readonly CommentItem[]): CollapsedGroups => {
  const added: [string, boolean][] = [];
  const visit = (item: CommentItem) => {
    if (!known.has(toKey(item))) added.push([toKey(item), item.subItems.length > 1]);
    item.subItems.forEach(visit);
  };
  items.forEach(visit);
  return added.length ? new Map([...known, ...added]) : known;
};

export const toThreadRows = (
  items: readonly CommentItem[],
  collapsed: CollapsedGroups,
  parentOwner: CommentOwner | undefined,
  depth = 0,
): ThreadRow[] =>
  items.flatMap((item) => {
    const key = toKey(item);
    const asker = item.type === CommentItemType.QUESTION ? item.owner : parentOwner;
    const hiddenCount = collapsed.get(key) ? Math.max(item.subItems.length - 1, 0) : 0;
    const rows: ThreadRow[] = [{ kind: 'item', key, depth, item, parentOwner }];
    if (hiddenCount)
      rows.push({ kind: 'more', key: `${key}-more`, depth: depth + 1, groupKey: key, headId: item.id, hiddenCount });
    return [...rows, ...toThreadRows(item.subItems.slice(hiddenCount), collapsed, asker, depth + 1)];
  });
