// @vitest-environment happy-dom
import { act } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';

import { eventBus } from 'App/Navigation/EventBus';
import { BuiltInPageId, Screen } from 'App/Navigation/Screens';
import { renderHook } from 'App/Requests/renderHook';
import { setRootScreen } from 'App/Store/AppConfig/actions';
import { getAssetsInConvertingSuccess } from 'App/Store/Contribute/actions';
import { createTestStore } from 'App/Store/testStore';
import { CardType } from 'App/Utils/Constants/CardType';

import { useContributions } from './useContributions';

const film = {
  _type: CardType.ASSET_IN_CONVERTING,
  id: '501',
  title: 'A film',
  typeLabel: 'Video',
  assetType: 'video',
};
const emit = (action: 'WIDGET_FOCUS' | 'WIDGET_BLUR') => act(() => eventBus.emit('page', { action }));
const wait = (ms: number) => act(() => void vi.advanceTimersByTime(ms));

const start = (isOwn: boolean) => {
  const { store } = createTestStore([]);
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  onTestFinished(() => void vi.useRealTimers());
  store.dispatch(setRootScreen(Screen.PAGE_SCREEN, BuiltInPageId.MY_CHANNEL_PAGEID));
  store.dispatch(getAssetsInConvertingSuccess([film]));
  const loadAgain = vi.fn();
  const { read } = renderHook(store, () => useContributions({ uidPage: 'page', isOwn, isLoading: false, loadAgain }));
  emit('WIDGET_FOCUS');
  return { store, read, loadAgain };
};

test('a conversion is watched while the page is in view, also after a return, and ends with one more look', () => {
  const { store, read, loadAgain } = start(true);
  expect(read().map(({ title }) => title)).toEqual(['A film']);
  wait(3000);
  emit('WIDGET_BLUR');
  wait(9000);
  expect(loadAgain).toHaveBeenCalledTimes(1);

  emit('WIDGET_FOCUS');
  wait(3000);
  act(() => void store.dispatch(getAssetsInConvertingSuccess([])));
  wait(9000);
  expect(loadAgain).toHaveBeenCalledTimes(3);
});

test('a colleague’s channel neither shows nor watches the learner’s conversions', () => {
  const { read, loadAgain } = start(false);
  wait(9000);
  expect([read(), loadAgain.mock.calls]).toEqual([[], []]);
});
