import { LOStatus } from 'App/Mappers/Course/statuses';
import { extractLoId } from 'App/Mappers/LearningObject/loIds';
import type { LoItem } from 'App/Mappers/LearningObject/records';
import { TYPE_E_SIGNATURE } from 'App/Utils/Constants/content';

const ifOpen = (item: LoItem | undefined) => (item?.locked ? undefined : item);

const isChapterOf = (packageId: string, { id }: LoItem) => id !== packageId && extractLoId(id) === packageId;

const isToDo = ({ status }: LoItem) => status !== LOStatus.COMPLETED;

/** The chapter with which to go on in a package; any other object stands for itself. */
export const getChapterToPlay = (items: readonly LoItem[], item: LoItem): LoItem => {
  const chapters = items.filter((other) => isChapterOf(item.id, other));
  return chapters.find(isToDo) ?? chapters[0] ?? item;
};

/** The objects that Previous and Next lead to, and the chapter that follows by itself; none where the way is closed. */
export const getNeighbours = (items: readonly LoItem[], currentId: string | undefined) => {
  const index = items.findIndex(({ id }) => id === currentId);
  if (index < 0) return {};
  const packageId = extractLoId(items[index]?.id ?? '');
  const next = items[index + 1];
  const isSignatureNotDue = next === items.at(-1) && next?.type === TYPE_E_SIGNATURE && next.status !== 'pending';
  return {
    // From its first chapter a package would only lead back into itself.
    previous: ifOpen(items.slice(0, index).findLast(({ id }) => id !== packageId)),
    next: isSignatureNotDue ? undefined : ifOpen(next),
    nextChapter: next && isChapterOf(packageId, next) && isToDo(next) ? ifOpen(next) : undefined,
  };
};
