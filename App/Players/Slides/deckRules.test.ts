import { expect, it } from 'vitest';

import { closeElements, getSwipeStep, toPage } from './deckRules';

it('opens at a whole page of the deck', () => {
  expect([3.7, 12, 500, -1, Number.NaN].map((bookmark) => toPage(bookmark, 12))).toEqual([3, 11, 11, 0, 0]);
});

it('orders the pages from the open one outwards', () => {
  expect(closeElements(1, 5)).toEqual([1, 0, 2, 3, 4]);
  expect(closeElements(3, 5)).toEqual([3, 2, 4, 1, 0]);
});

it.each([
  ['half a page, slowly', 0.5, 0, 1],
  ['less, slowly', -0.4, -0.1, 0],
  ['a flick', -0.1, -1, -1],
  ['a flick that takes it back', 0.8, -1, 0],
  ['more than a page', 2.5, 3, 1],
])('a swipe of %s', (_, share, speed, step) => {
  expect(getSwipeStep(share, speed)).toBe(step);
});
