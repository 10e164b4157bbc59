// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test, vi } from 'vitest';

import { followChannels } from 'App/Api/ChannelFollowApi';
import type { Channel } from 'App/Mappers/Channels/records';
import { eventBus } from 'App/Navigation/EventBus';
import { renderHook } from 'App/Requests/renderHook';
import type { AnyRequest } from 'App/Store/core/action';
import { createTestStore } from 'App/Store/testStore';

import { useFollowStreams } from './useFollowStreams';

vi.mock('App/Components/Overlays/ActionSheet/context', () => ({ useActionSheetContext: () => ({}) }));
vi.mock('App/Components/Overlays/ModalDialog/context', () => ({ useModalDialogContext: () => ({}) }));

const channels = ['2', '4', '5'].map((id) => ({ id, followedStatus: 'unfollowed' }) as Channel);
const streams = channels.map(({ id }) => ({ id, header: { title: id }, cards: [], onPressSeeAll: vi.fn() }));

test('a press changes its own row alone, leaving sends it at once, and a lost connection gives the button back', () => {
  const { store, actions } = createTestStore([]);
  const input = { uidPage: 'page', channels, streams, isLoading: false, loadAgain: vi.fn() };
  const { read, unmount } = renderHook(store, () => useFollowStreams(input).streams);
  const before = read();
  act(() => before[1]?.onPressFollow?.('4', 'Sales'));
  expect(read().map((row, place) => row === before[place])).toEqual([true, false, true]);

  act(() => eventBus.emit('page', { action: 'WIDGET_BLUR' }));
  expect(actions.at(-1)).toMatchObject({ payload: { send: followChannels, input: { channelsId: ['4'] } } });
  // As with a lost connection, the task ends and calls neither of its callbacks.
  act(() => (actions.at(-1) as AnyRequest).onEnd?.());
  expect(read()[1]).toBe(before[1]);

  const sent = actions.length;
  unmount();
  expect(actions).toHaveLength(sent);
});
