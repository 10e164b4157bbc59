import type { MentionType } from 'App/Mappers/Comments/records';
import type { MentionableItem, MentionAudience } from 'App/Mappers/Questions/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';

// Whom and what a text can mention. No slice keeps the lists: they reach the input through `onSuccess`.

export const FETCH_MENTIONABLE_ITEMS_REQUEST = 'FETCH_MENTIONABLE_ITEMS_REQUEST';

export const getMentionableItems = (
  query: MentionAudience & { type: MentionType; searchText: string },
  callbacks?: ActionCallbacks<MentionableItem[]>,
) => requestAction(FETCH_MENTIONABLE_ITEMS_REQUEST, query, callbacks);
export const getMentionableItemsFailure = () => storeAction('FETCH_MENTIONABLE_ITEMS_FAILURE');
