/** Filters by code, as a link to a list of courses carries them. */
export type LinkFilters = Record<string, string[]>;
