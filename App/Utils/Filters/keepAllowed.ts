import type { OptionalFilter } from './Filters.types';

/** In the place of a platform's list of filters: it allows all of them. */
const ALL_FILTERS = 'filter_all';

/** Only the filters whose codes the platform allows, in its order. */
export const keepAllowed = (filters: readonly OptionalFilter[], allowed: readonly string[]): OptionalFilter[] =>
  allowed.includes(ALL_FILTERS)
    ? filters.slice()
    : allowed.flatMap((code) => filters.find((filter) => filter.code === code) ?? []);
