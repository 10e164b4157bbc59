import type { RawSearchPage, RawSearchTabs } from 'App/Mappers/Search/answer';
import { toSearchResultPage, toSearchResults, toSearchTabs } from 'App/Mappers/Search/mappers';
import type { SearchResultItem, SearchResultPage, SearchTab } from 'App/Mappers/Search/records';
import { ALL_RESULTS_GROUP } from 'App/Utils/Constants/search';

import { getHttpClient, type Session } from './HttpClient';

const RESULTS_PAGE_SIZE = 24;
const SUGGESTIONS = 4;

interface Search {
  criteria: string;
}

interface Find extends Search {
  /** Without it, only what is free. */
  ecommerceEnabled: boolean;
}

const find = async (session: Session, { criteria, ecommerceEnabled }: Find, params: object) => {
  const { data } = await getHttpClient(session).get<{ data?: RawSearchPage }>('/manage/v1/globalsearch/search', {
    params: { adv: 1, criteria, ...params, is_paid: ecommerceEnabled ? undefined : 0 },
  });
  return data.data;
};

export const getTabResultSearch = async (session: Session, { criteria }: Search): Promise<SearchTab[]> => {
  const { data } = await getHttpClient(session).get<{ data?: RawSearchTabs }>('/manage/v1/globalsearch', {
    params: { criteria, adv: 1 },
  });
  return toSearchTabs(data.data);
};

export const getSuggestionsSearch = async (session: Session, search: Find): Promise<SearchResultItem[]> =>
  toSearchResults(await find(session, search, { g: ALL_RESULTS_GROUP, page_size: SUGGESTIONS }), session.baseUrl);

/** `fromIndex`: the `nextIndex` of the page before. */
export const getResultSearch = async (
  session: Session,
  { group, fromIndex, ...search }: Find & { group: number; fromIndex?: number | undefined },
): Promise<SearchResultPage> => {
  const answer = await find(session, search, {
    sort_attr: '_score',
    sort_dir: 'desc',
    g: group,
    page_size: RESULTS_PAGE_SIZE,
    from: fromIndex,
  });
  return toSearchResultPage(answer, { fromIndex: fromIndex ?? 0, domain: session.baseUrl });
};
