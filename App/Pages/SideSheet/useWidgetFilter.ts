import { useRef, useState } from 'react';

import { useDelayedCall } from 'App/Components/hooks/useDelayedCall';
import type { OptionalFilter, WidgetFilter } from 'App/Utils/Filters/Filters.types';
import { isFilterActive } from 'App/Utils/Filters/isFilterActive';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { chooseItem, getClearedFilter } from './filterChoices';

/** A pause in typing, and then one in choosing: the widget sends one request for a row of changes. */
const PAUSE_MS = 300;
const MIN_SEARCH_LENGTH = 3;

interface SheetFilter {
  searchText: string;
  optional: OptionalFilter[];
}

const toSheetFilter = ({ searchText = '', optional = [] }: WidgetFilter): SheetFilter => ({ searchText, optional });

/** What the learner searches and chooses in the sheet, told to the widget after each pause. */
export const useWidgetFilter = (currentFilter: WidgetFilter, onChangeFilter: (filter: WidgetFilter) => void) => {
  const [filter, setFilter] = useState(() => toSheetFilter(currentFilter));
  const [isClearable, setIsClearable] = useState(() => isFilterActive(currentFilter));
  // Two presses can come before the sheet is drawn again.
  const newest = useRef(filter);
  const change = (next: Partial<SheetFilter>) => {
    newest.current = { ...newest.current, ...next };
    setFilter(newest.current);
  };

  const report = useDelayedCall((next: WidgetFilter) => {
    setIsClearable(isFilterActive(next));
    onChangeFilter(next);
  }, PAUSE_MS);
  const search = useDelayedCall(() => {
    const { length } = newest.current.searchText;
    if (length === 0 || length >= MIN_SEARCH_LENGTH) report.call(newest.current);
  }, PAUSE_MS);

  const [actions] = useState(() => ({
    editSearch: (searchText: string) => {
      change({ searchText });
      search.call();
    },
    submitSearch: () => {
      search.cancel();
      report.call(newest.current);
    },
    resetSearch: () => {
      search.cancel();
      change({ searchText: '' });
      report.call(newest.current);
    },
    choose: (code: string, place: number) => {
      change({
        optional: newest.current.optional.map((group) => (group.code === code ? chooseItem(group, place) : group)),
      });
      report.call(newest.current);
    },
    /** Tells the widget nothing by itself, and nothing of what was changed just before. */
    clear: (): WidgetFilter => {
      search.cancel();
      report.cancel();
      trackUserActivity('RESET_FILTERS');
      const cleared = getClearedFilter({ ...currentFilter, optional: newest.current.optional });
      change(toSheetFilter(cleared));
      setIsClearable(false);
      return cleared;
    },
  }));
  return { ...filter, isClearable, ...actions };
};
