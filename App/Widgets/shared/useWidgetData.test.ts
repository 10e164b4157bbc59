// @vitest-environment happy-dom
import { configureStore } from '@reduxjs/toolkit';
import { act } from 'react';
import { expect, test, vi } from 'vitest';

import { eventBus, RECOVERY } from 'App/Navigation/EventBus';
import { usePagedList } from 'App/Pages/Layouts/usePagedList';
import { renderHook } from 'App/Requests/renderHook';
import type { ActionOf } from 'App/Store/core/action';
import { none } from 'App/Store/core/none';
import { widgetActions } from 'App/Store/core/widgetActions';
import { widgetSlice } from 'App/Store/core/widgetSlice';

import { useWidgetData } from './useWidgetData';

const widget = { uidPage: 'page', uidWidget: 'widget' };
const actions = widgetActions<{ letter: string }, string[]>('LETTERS');
const reducer = widgetSlice(actions, { join: (held, page) => [...held, ...page] });

/** A widget on a platform that has a1 to a6, b1 to b6 and so on, three on each page. The test plays the task. */
const start = ({ loadsOnce = false, hasButton = false, onError = (): boolean => false } = {}) => {
  const requests: ActionOf<typeof actions.request>[] = [];
  const store = configureStore({
    reducer: (state: ReturnType<typeof reducer> | undefined, action) => {
      if (action.type === actions.types.request) requests.push(action as ActionOf<typeof actions.request>);
      return reducer(state, action);
    },
    middleware: (getDefault) => getDefault({ serializableCheck: false }),
  });
  const select = () => store.getState()[widget.uidWidget];
  const rendered = renderHook(store, () => {
    const source = useWidgetData(widget, { actions, select, query: { letter: 'a' }, loadsOnce, onError });
    const all = source.data ?? none;
    const next = all.length < 6 ? { load: source.loadMore, status: source.status } : undefined;
    return { ...source, ...usePagedList(all, { hasButton, step: 2, next }) };
  });
  const answer = (letters = 3) => {
    const { query, reason, held = none } = requests.at(-1)?.payload ?? expect.fail('Nothing was asked');
    const steps = [1, 2, 3].slice(0, letters);
    const page = steps.map((step) => `${query.letter}${step + (reason === 'more' ? held.length : 0)}`);
    act(() => void store.dispatch(actions.success(widget, page)));
  };
  const loseConnection = () => act(() => void store.dispatch(actions.failure(widget)));
  const fail = (code = 500, message?: string) => {
    loseConnection();
    act(() => requests.at(-1)?.callbacks?.onError?.({ code, message, errorCaught: undefined }));
  };
  return {
    ...rendered,
    requests,
    select,
    answer,
    fail,
    loseConnection,
    getShown: () => rendered.read().items.join(' '),
  };
};
const emit = (action: 'WIDGET_FOCUS' | 'REFRESH_WIDGETS') => act(() => eventBus.emit(widget.uidPage, { action }));
const recover = () => act(() => eventBus.emit(RECOVERY, { action: 'REFRESH_WIDGETS' }));

test('a choice holds when the page comes into view again, a refresh drops it, and a widget that goes leaves nothing', () => {
  const { read, requests, answer, getShown, select, unmount } = start();
  expect([read().status, requests.length]).toEqual(['loading', 0]);
  act(() => read().reload({ letter: 'b' }));
  emit('WIDGET_FOCUS');
  answer();
  expect(getShown()).toBe('b1 b2 b3');
  emit('REFRESH_WIDGETS');
  answer();
  expect(getShown()).toBe('a1 a2 a3');
  unmount();
  expect(select()).toBeUndefined();
});

test('a widget that joins a page which is in view already loads at once', () => {
  const { remove } = eventBus.addListener(widget.uidPage, () => {});
  emit('WIDGET_FOCUS');
  const { requests } = start();
  expect(requests).toHaveLength(1);
  remove();
});

test('a feed loads once and pages by scrolling; after a failure, a button asks for the same page', () => {
  const { read, requests, answer, fail, getShown, snackbar } = start({ loadsOnce: true });
  emit('WIDGET_FOCUS');
  answer();
  act(() => {
    read().onEndReached?.();
    read().onEndReached?.();
  });
  expect(requests.map(({ payload }) => payload.reason)).toEqual(['load', 'more']);
  fail();
  expect([getShown(), read().onEndReached]).toEqual(['a1 a2 a3', undefined]);
  expect(snackbar.showGenericErrorSnackbar).toHaveBeenCalledOnce();
  act(() => read().loadMoreData?.onPressLoadMore());
  answer();
  expect([getShown(), read().loadMoreData]).toEqual(['a1 a2 a3 a4 a5 a6', undefined]);
});

test('a button shows what is loaded before it asks for the next page', () => {
  const { read, requests, answer, getShown } = start({ loadsOnce: true, hasButton: true });
  const press = () => act(() => read().loadMoreData?.onPressLoadMore());
  answer();
  expect(getShown()).toBe('a1 a2');
  press();
  expect([getShown(), requests.length]).toEqual(['a1 a2 a3', 1]);
  press();
  expect(read().loadMoreData?.isLoading).toBe(true);
  answer();
  expect(getShown()).toBe('a1 a2 a3 a4 a5');
});

test('a list that nobody asked for again fails quietly; a failed choice shows in its place and can be tried again', () => {
  const { read, answer, fail, getShown, snackbar } = start();
  emit('WIDGET_FOCUS');
  answer();
  emit('WIDGET_FOCUS');
  fail();
  expect(getShown()).toBe('a1 a2 a3');
  act(() => read().reload({ letter: 'b' }));
  fail();
  expect([read().status, getShown()]).toEqual(['failed', '']);
  expect(snackbar.showGenericErrorSnackbar).not.toHaveBeenCalled();
  act(() => read().tryAgain());
  answer();
  expect(getShown()).toBe('b1 b2 b3');
});

test('once the platform is back, a list asks for what has failed, and stays as it is otherwise', () => {
  const { read, requests, answer, fail, getShown } = start();
  emit('WIDGET_FOCUS');
  recover();
  answer();
  recover();
  expect(requests).toHaveLength(1);
  act(() => read().onEndReached?.());
  fail(503);
  recover();
  expect(requests.map(({ payload }) => payload.reason)).toEqual(['load', 'more', 'more']);
  answer();
  expect(getShown()).toBe('a1 a2 a3 a4 a5 a6');
});

test('a refusal is told once, in the words of the platform or by the widget itself', () => {
  const onError = vi.fn(() => false);
  const { read, answer, fail, loseConnection, snackbar } = start({ onError });
  act(() => read().reload());
  fail(403, 'Not for you');
  expect(read()).toMatchObject({ status: 'failed', reason: 'Not for you' });
  act(() => read().tryAgain());
  loseConnection();
  expect(read()).toMatchObject({ status: 'failed', reason: undefined });

  act(() => read().tryAgain());
  answer();
  act(() => read().reload());
  fail(403, 'Not for you');
  expect(snackbar.showSnackbar).toHaveBeenCalledOnce();
  onError.mockReturnValue(true);
  act(() => read().reload());
  fail(403, 'Not for you');
  expect(snackbar.showSnackbar).toHaveBeenCalledOnce();
});

test('a list goes on by itself, but after a page that has brought nothing only when it is asked to', () => {
  const { read, answer, requests, getShown } = start();
  const goOn = () => act(() => read().onEndReached?.());
  emit('WIDGET_FOCUS');
  answer();
  goOn();
  answer(0);
  goOn();
  expect(requests).toHaveLength(2);
  act(() => read().loadMoreData?.onPressLoadMore());
  answer();
  expect(getShown()).toBe('a1 a2 a3 a4 a5 a6');
});
