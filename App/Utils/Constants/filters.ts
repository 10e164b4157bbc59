export const RADIO_FILTER_TYPE = 'radio_filter';
export const CHECKBOX_FILTER_TYPE = 'checkbox_filter';
export const DEFAULT_SORT = { attribute: 'item_name', direction: 'asc' } as const;
export const DEFAULT_GO1_SORT = { attribute: 'popularity', direction: 'desc' } as const;
export const DEFAULT_LIL_SORT = { attribute: 'relevance', direction: 'desc' } as const;
export const COMMENT_SORTING_DESCENDING = 'SORT_DESC';
export const COMMENT_SORTING_ASCENDING = 'SORT_ASC';
export const ANSWERS_SORTING_NEW_TO_OLD = 'SORT_DESC';
