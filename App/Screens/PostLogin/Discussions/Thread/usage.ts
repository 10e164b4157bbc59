import type { CommentItemType } from 'App/Mappers/Comments/records';
import type { ThreadChange } from 'App/Store/Comments/changes';
import type { UsageEvent } from 'App/Utils/Usage/UsageEvents.types';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

type Deed = Exclude<ThreadChange['kind'], 'mark'>;

/** The event of a change, and the word that the flow of comments has for it. An entry that names the item's kind wins. */
export type UsageTable = Partial<
  Record<Deed | `${Deed} ${CommentItemType}`, readonly [UsageEvent, ('CREATE' | 'RESPONSE' | 'EDIT' | 'DELETE')?]>
>;

export const reportChange = (table: UsageTable, change: ThreadChange): void => {
  if (change.kind === 'mark') return;
  const { type } = change.kind === 'add' ? change.item : change.target;
  const [event, flowType] = table[`${change.kind} ${type}`] ?? table[change.kind] ?? [];
  if (flowType) trackUserActivity('BF_8_13_Comments_in_courses_and_assets', { type: flowType });
  if (event) trackUserActivity(event);
};
