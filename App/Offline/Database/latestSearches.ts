const MAX_SEARCHES = 5;

/** Each text once, at its first place, and of these the newest. */
export const toLatestSearches = (searches: readonly string[]) => [...new Set(searches)].slice(-MAX_SEARCHES);
