import { storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

export interface SearchResultItem {
  id: string;
  type?: string;
  typeLabels: string;
  typePlaceholder: string;
  typeSubObject: string;
  title: string;
  /** The course that holds a learning object. */
  parentId?: string | number;
  courseType?: string;
  parentCourseType?: string;
  imageUrl?: string;
  canEnter?: boolean;
  canEnterReason?: string;
  itemCanEnroll?: string;
  waiting?: number;
  isUserEnrolled?: number;
  isPlaylist: boolean;
}

/** A group of results. */
export interface SearchTab {
  title: string;
  group: number;
  count: number;
}

export interface SearchResultPage {
  items: SearchResultItem[];
  totalItems: number;
}

export interface LatestSearchEntry {
  value: string;
  title: string;
}

interface FoundTabs {
  tabs: SearchTab[];
  criteria: string;
  pageSize: number;
  /** The group whose first page is fetched next. */
  group: number;
  continueRequest?: boolean;
}

export const getTab = (criteria: string, pageSize: number) =>
  storeAction(Types.FETCH_TABS_REQUEST, { criteria, pageSize });
export const getTabSuccess = ({ tabs, criteria, pageSize, group, continueRequest = false }: FoundTabs) =>
  storeAction(Types.FETCH_TABS_SUCCESS, { tabs, criteria, pageSize, group, continueRequest });
export const getTabFailure = () => storeAction(Types.FETCH_TABS_FAILURE);
export const getTabCancel = () => storeAction(Types.FETCH_TABS_CANCEL);

export const getSearchData = (criteria: string, pageSize: number, group: number) =>
  storeAction(Types.FETCH_SEARCH_DATA_REQUEST, { criteria, pageSize, group });
export const getSearchDataSuccess = (resultSearchData: SearchResultPage) =>
  storeAction(Types.FETCH_SEARCH_DATA_SUCCESS, { resultSearchData });
export const getSearchDataFailure = () => storeAction(Types.FETCH_SEARCH_DATA_FAILURE);
export const getMoreSearchData = (criteria: string, pageSize: number, group: number) =>
  storeAction(Types.FETCH_MORE_SEARCH_DATA_REQUEST, { criteria, pageSize, group });
export const getMoreSearchDataSuccess = (resultSearchData: SearchResultPage) =>
  storeAction(Types.FETCH_MORE_SEARCH_DATA_SUCCESS, { resultSearchData });
export const getMoreSearchDataFailure = () => storeAction(Types.FETCH_MORE_SEARCH_DATA_FAILURE);

export const getSuggestionData = (criteria: string, pageSize: number, group: number) =>
  storeAction(Types.FETCH_SUGGESTION_DATA_REQUEST, { criteria, pageSize, group });
export const getSuggestionDataSuccess = (resultSuggestionData: SearchResultItem[]) =>
  storeAction(Types.FETCH_SUGGESTION_DATA_SUCCESS, { resultSuggestionData });
export const getSuggestionDataFailure = () => storeAction(Types.FETCH_SUGGESTION_DATA_FAILURE);
export const getSuggestionCancel = () => storeAction(Types.FETCH_SUGGESTION_DATA_CANCEL);

export const getLatestSearchData = () => storeAction(Types.FETCH_LATEST_SEARCH_DATA_REQUEST);
export const getLatestSearchDataSuccess = (resultSuggestionData: LatestSearchEntry[]) =>
  storeAction(Types.FETCH_LATEST_SEARCH_DATA_SUCCESS, { resultSuggestionData });
export const getLatestSearchDataFailure = () => storeAction(Types.FETCH_LATEST_SEARCH_DATA_FAILURE);
export const updateLatestSearchData = (text: string) => storeAction(Types.UPDATE_LATEST_SEARCH_DATA_REQUEST, { text });
export const updateLatestSearchDataFailure = () => storeAction(Types.UPDATE_LATEST_SEARCH_DATA_FAILURE);
export const resetSearchReducer = () => storeAction(Types.RESET_SEARCH_REDUCER);
