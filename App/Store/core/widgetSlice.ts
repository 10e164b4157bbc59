import type { Reducer, UnknownAction } from '@reduxjs/toolkit';

import { isDeepEqual } from 'App/Utils/Basics/isDeepEqual';
import type { LoadStatus } from 'App/Utils/Errors/Failure';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actionTypes';
import type { ActionOf } from './action';
import type { WidgetActions, WidgetQuestion } from './widgetActions';

/** The status, query and reason are those of the newest request. */
export interface WidgetEntry<Query, Data> extends Pick<WidgetQuestion<Query, Data>, 'query' | 'reason'> {
  status: LoadStatus;
  /** The last answer. It stays while the next one loads, and when that fails unless it answers another query. */
  data?: Data | undefined;
  /** The query that `data` answers. */
  answered?: Query | undefined;
}

/** By `uidWidget`. */
export type WidgetEntries<Query, Data> = Record<string, WidgetEntry<Query, Data>>;

/** The entry's data, if it answers this query. */
export const getHeld = <Query, Data>(entry: WidgetEntry<Query, Data> | undefined, query: Query): Data | undefined =>
  isDeepEqual(entry?.answered, query) ? entry?.data : undefined;

interface SliceOptions<Query, Data> {
  /** For a widget that pages: what it holds once the next page has come. */
  join?: (held: Data, page: Data) => Data;
  /** A `featureReducer` for what else changes the entries, such as following one of the items. */
  otherCases?: Reducer<WidgetEntries<Query, Data>>;
}

/** The slice of a widget: an entry for each one that is on a page, from its first request until its cancel. */
export const widgetSlice = <Query extends object, Data>(
  { types }: WidgetActions<Query, Data>,
  { join, otherCases }: SliceOptions<NoInfer<Query>, NoInfer<Data>> = {},
): Reducer<WidgetEntries<Query, Data>> => {
  type Entry = WidgetEntry<Query, Data>;
  type Actions = WidgetActions<Query, Data>;
  type Payload = ActionOf<Actions['request']>['payload'] & ActionOf<Actions['success']>['payload'];

  const change = (entry: Entry | undefined, type: string, { query, reason, data }: Payload): Entry | undefined => {
    if (type === types.request) return { ...entry, query, reason, status: 'loading' };
    // Only a request makes an entry: a late answer finds the widget gone.
    if (!entry || type === types.cancel) return undefined;
    const held = getHeld(entry, entry.query);
    if (type === types.failure) return { ...entry, status: 'failed', data: held };
    const isNextPage = entry.reason === 'more' && held !== undefined && join;
    return { ...entry, status: 'ready', data: isNextPage ? join(held, data) : data, answered: entry.query };
  };

  const ownTypes = new Set(Object.values(types));
  return (entries = {}, action: UnknownAction) => {
    if (action.type === CLEAN_UP_REDUCERS) return {};
    if (!ownTypes.has(action.type)) return otherCases?.(entries, action) ?? entries;
    const payload = action.payload as Payload;
    const { [payload.uidWidget]: entry, ...others } = entries;
    const changed = change(entry, action.type, payload);
    if (changed === entry) return entries;
    return changed ? { ...others, [payload.uidWidget]: changed } : others;
  };
};
