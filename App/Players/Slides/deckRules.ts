/** The page to open at: a whole one within the deck, whatever the bookmark says. */
export const toPage = (bookmark: number, count: number): number =>
  Math.max(0, Math.min(Math.trunc(bookmark) || 0, count - 1));

/** All pages by their distance from this one; of two equally far, the earlier comes first. */
export const closeElements = (page: number, count: number): number[] =>
  Array.from({ length: count }, (_, index) => index).sort((a, b) => Math.abs(a - page) - Math.abs(b - page) || a - b);

/** The pages from `first` to `last` that the deck has. */
export const getPages = (first: number, last: number, count: number): number[] => {
  const start = Math.max(0, first);
  return Array.from({ length: Math.max(0, Math.min(last, count - 1) - start + 1) }, (_, index) => start + index);
};

const FLICK_SPEED = 0.3;

/** How many pages a swipe turns. Both of its measures count towards the next page; `speed` is in points a millisecond. */
export const getSwipeStep = (share: number, speed: number): number => {
  if (Math.abs(speed) > FLICK_SPEED) return Math.sign(speed) === Math.sign(share) ? Math.sign(share) : 0;
  return Math.abs(share) >= 0.5 ? Math.sign(share) : 0;
};
