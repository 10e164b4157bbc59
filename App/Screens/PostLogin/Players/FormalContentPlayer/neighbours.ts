import type { LoItem } from 'App/Mappers/LearningObject/records';
import { TYPE_E_SIGNATURE } from 'App/Utils/Constants/content';

const ifOpen = (item: LoItem | undefined) => (item?.locked ? undefined : item);

/** The objects that Previous and Next lead to; none where the way is closed. */
export const getNeighbours = (items: readonly LoItem[], currentId: string | undefined) => {
  const index = items.findIndex(({ id }) => id === currentId);
  if (index < 0) return {};
  const next = items[index + 1];
  const isSignatureNotDue = next === items.at(-1) && next?.type === TYPE_E_SIGNATURE && next.status !== 'pending';
  return { previous: ifOpen(items[index - 1]), next: isSignatureNotDue ? undefined : ifOpen(next) };
};
