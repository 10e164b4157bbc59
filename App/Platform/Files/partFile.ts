/**
 * Where a download grows until it is whole. An older file at its target stays meanwhile, two downloads of one file
 * keep apart, and what an ended process leaves lies in the cache.
 */
export const createPartUri = (cacheFolder: string): string =>
  `${cacheFolder}/transfers/${Date.now()}-${Math.random().toString(36).slice(2)}`;
