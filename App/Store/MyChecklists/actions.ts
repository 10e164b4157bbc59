import type { ChecklistFilters, MyChecklists } from 'App/Mappers/Checklist/records';

import { widgetActions } from '../core/widgetActions';

export interface ChecklistPages extends MyChecklists {
  /** The last page that is loaded, from 1. */
  currentPage: number;
  hasMore: boolean;
}

export const myChecklistsActions = widgetActions<ChecklistFilters, ChecklistPages>('FETCH_MY_CHECKLISTS_FROM_WIDGET');
