import type { SEARCH_TYPES } from 'App/Utils/Constants/search';

export interface SearchResultItem {
  id: string;
  type: (typeof SEARCH_TYPES)[keyof typeof SEARCH_TYPES];
  /** What the learner reads for its kind. */
  typeLabels: string;
  /** Names the picture of a content without one of its own. */
  typePlaceholder: string;
  title: string;
  /** The course that holds a learning object. */
  parentId?: string | undefined;
  courseType?: string | undefined;
  parentCourseType?: string | undefined;
  imageUrl?: string | undefined;
  canEnter?: boolean | undefined;
  canEnterReason?: string | undefined;
  itemCanEnroll?: string | undefined;
  waiting: boolean;
  isUserEnrolled: boolean;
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
  /** Where the next page begins; none after the last. */
  nextIndex?: number | undefined;
}
