import { legacy_createStore as createStore, type UnknownAction } from '@reduxjs/toolkit';
import { expect, test, vi } from 'vitest';

import { cleanUpReducers } from '../AppConfig/actions';
import { combineSlices } from './combineSlices';

const counter = (count = 0, { type }: UnknownAction) => (type === 'ADD' ? count + 1 : count);
const cleanedCounter = (count = 0, action: UnknownAction) =>
  action.type === cleanUpReducers().type ? 0 : counter(count, action);

const openStore = () => {
  const getLater = vi.fn(() => cleanedCounter);
  const store = createStore(combineSlices({ first: () => counter, later: getLater }, ['first']));
  store.dispatch(cleanUpReducers());
  return { store, getLater };
};

test('a store opens without running its later slices, which can be read all the same', () => {
  const { store, getLater } = openStore();
  expect({ ...store.getState() }).toEqual({ first: 0 });
  expect(getLater).not.toHaveBeenCalled();
  expect(store.getState().later).toBe(0);
});

test('later slices miss no action, and once they have joined no clean-up either', () => {
  const { store } = openStore();
  store.dispatch({ type: 'ADD' });
  expect(store.getState()).toEqual({ first: 1, later: 1 });
  store.dispatch(cleanUpReducers());
  expect(store.getState()).toEqual({ first: 1, later: 0 });
});
