import type { SagaGenerator } from 'typed-redux-saga';

/**
 * Goes on to the next page while one has nothing to show: a list would seem to end there, or to be empty. `fetch` gets
 * the page before.
 */
export function* fetchShown<Page>(
  fetch: (last?: Page) => SagaGenerator<Page>,
  goesOn: (page: Page) => boolean,
): SagaGenerator<Page> {
  let page = yield* fetch();
  while (goesOn(page)) page = yield* fetch(page);
  return page;
}
