// @vitest-environment happy-dom
import { act } from 'react';
import { call } from 'typed-redux-saga';
import { expect, test, vi } from 'vitest';

import { renderHook } from 'App/Requests/renderHook';
import { type ActionOf, requestAction, storeAction } from 'App/Store/core/action';
import { platformTask } from 'App/Store/core/platformTask';
import { taskRow } from 'App/Store/core/taskRow';
import { createTestStore, signIn } from 'App/Store/testStore';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { useListSearch } from './useListSearch';

const find = (text: string, callbacks: ActionCallbacks<string[]>) => requestAction('FIND', { text }, callbacks);

/** The platform answers when the test says so, with the text itself. */
const start = (hasOpeningList: boolean) => {
  const waiting = new Map<string, (failure?: object) => void>();
  const run = platformTask<ActionOf<typeof find>>({
    *run({ payload: { text } }) {
      const failure = yield* call(() => new Promise<object | undefined>((resolve) => void waiting.set(text, resolve)));
      if (failure) throw failure;
      return [text || 'suggestion'];
    },
    failure: () => storeAction('FIND_FAILURE'),
  });
  const testStore = createTestStore([taskRow({ on: 'FIND', run, mode: 'every' })]);
  signIn(testStore);
  const { read } = renderHook(testStore.store, () => useListSearch<string>(find, { hasOpeningList }));
  return {
    type: (text: string) => act(() => read().onChangeText(text)),
    answer: async (text: string, failure?: object) => {
      const end = await act(() => vi.waitUntil(() => waiting.get(text), { timeout: 2000 }));
      waiting.delete(text);
      await act(async () => end(failure));
    },
    tryAgain: () => act(() => read().onTryAgain()),
    see: () => [read().status, ...read().items],
    count: () => testStore.actions.filter(({ type }) => type === 'FIND').length,
  };
};

test('a list shows only under its own text, in whatever order the answers come', async () => {
  const { type, answer, see, count } = start(true);
  expect(see()).toEqual(['loading']);
  for (const text of ['m', 'mi', 'mil', 'milk']) type(text);
  await answer('milk');
  expect(see()).toEqual(['ready', 'milk']);
  await answer('');
  expect(see()).toEqual(['ready', 'milk']);
  expect(count()).toBe(2);

  type('milk st');
  expect(see()).toEqual(['loading']);
  type('');
  expect(see()).toEqual(['ready', 'suggestion']);
});

test('a failure belongs to its text, and can be tried again', async () => {
  const { type, answer, tryAgain, see } = start(false);
  expect(see()).toEqual(['ready']);
  type('milk');
  await answer('milk', { response: { status: 500 } });
  expect(see()).toEqual(['failed']);
  type('');
  expect(see()).toEqual(['ready']);
  type('milk');
  expect(see()).toEqual(['failed']);
  tryAgain();
  await answer('milk');
  expect(see()).toEqual(['ready', 'milk']);
});
