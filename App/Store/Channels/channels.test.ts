import { describe, expect, test, vi } from 'vitest';

import { followChannels } from 'App/Api/ChannelFollowApi';
import { getUniqueCards } from 'App/Mappers/Channels/itemKeys';
import { CardType } from 'App/Utils/Constants/CardType';
import { channelsData } from 'sandbox/channels/data';
import { ChannelId } from 'sandbox/channels/samples';
import { makeGate } from 'sandbox/makeGate';
import { openSignedInStore } from 'sandbox/signedInStore';

import { type AllChannels, allChannelsActions, type AllChannelsQuery } from '../AllChannels/actions';
import { allChannelsTaskRows } from '../AllChannels/sagas';
import { AllChannelsReducerSelectors } from '../AllChannels/selectors';
import { platformCall } from '../core/platformCall';
import { type CustomChannels, customChannelsActions, type CustomChannelsQuery } from '../CustomChannels/actions';
import { customChannelsTaskRows } from '../CustomChannels/sagas';

const CHANNELS = 'GET /learn/v1/channels';
const widget = { uidPage: 'page', uidWidget: 'widget' };
const choices = { displayMode: 'stream', filter: undefined, sort: {} } as const;

const start = async () => {
  const opened = await openSignedInStore([...allChannelsTaskRows, ...customChannelsTaskRows]);
  const { store, sandbox, ask } = opened;
  const getAll = () => AllChannelsReducerSelectors.getEntry(store.getState(), widget.uidWidget)?.data;
  return {
    ...opened,
    getAll,
    getSent: (endpoint: Parameters<typeof sandbox.received>[0] = CHANNELS) =>
      Object.fromEntries(sandbox.received(endpoint).at(-1)?.query ?? []),
    loadAll: async (changes: Partial<AllChannelsQuery> = {}, reason: 'load' | 'more' = 'load') => {
      const query = { ...choices, onlyFollowedChannels: false, ...changes };
      await ask<AllChannels>((callbacks) => allChannelsActions.request({ ...widget, query, reason }, callbacks));
      return getAll();
    },
    loadCustom: (changes: Partial<CustomChannelsQuery>) => {
      const query = { ...choices, customChannelIds: [], isLatestContent: false, ...changes };
      return ask<CustomChannels>((callbacks) =>
        customChannelsActions.request({ ...widget, query, reason: 'load' }, callbacks),
      );
    },
  };
};

describe('all channels', () => {
  test('pages are joined, and come again in one request that keeps the place', async () => {
    const { loadAll, getSent, sandbox } = await start();
    await loadAll();
    const { channels } = sandbox.data(channelsData);
    channels.unshift(...channels.splice(30, 1));
    const ids = (await loadAll({}, 'more'))?.channels.map(({ id }) => id) ?? [];
    expect(getSent()).toMatchObject({ page: '2', page_size: '16', items_per_channel: '24' });
    expect(new Set(ids).size).toBe(ids.length);
    expect(ids).toContain('30');

    expect(await loadAll()).toMatchObject({ currentPage: 2, totalPageCount: 3 });
    expect(getSent()).toMatchObject({ page: '1', page_size: '32' });
    expect(sandbox.received('GET /manage/v1/channels')).toHaveLength(1);
  });

  test('channels behind pages of empty ones show, at the start of the list and further down', async () => {
    const { loadAll, sandbox } = await start();
    const { channels } = sandbox.data(channelsData);
    const empty = channels.find(({ id }) => id === ChannelId.EMPTY)!;
    const emptyPages = (from: number) => Array.from({ length: 32 }, (_, index) => ({ ...empty, id: from + index }));
    channels.splice(16, 0, ...emptyPages(2000));
    channels.unshift(...emptyPages(1000));

    expect(await loadAll()).toMatchObject({ currentPage: 3, channels: { length: 16 } });
    expect(await loadAll({}, 'more')).toMatchObject({ currentPage: 6, channels: { length: 32 } });
  });

  test('a seventeenth followed channel makes a second page', async () => {
    const { loadAll, ask } = await start();
    const followed = { onlyFollowedChannels: true };
    const first = await loadAll(followed);
    expect(first?.totalPageCount).toBe(1);
    expect(first?.filter.optional?.map(({ code }) => code)).not.toContain('channel');
    await ask((callbacks) =>
      platformCall(followChannels)(
        { channelsId: Array.from({ length: 14 }, (_, index) => String(15 + index)) },
        callbacks,
      ),
    );
    expect((await loadAll(followed))?.totalPageCount).toBe(2);
    expect((await loadAll(followed, 'more'))?.channels).toHaveLength(17);
  });

  test('a search is a grid from its first page, which a slow earlier search does not undo', async () => {
    const { loadAll, getAll, getSent, sandbox } = await start();
    await loadAll();
    await loadAll({}, 'more');
    const slow = makeGate();
    sandbox.disturb(CHANNELS, { until: slow.isOpen, times: 1 });
    void loadAll({ filter: { searchText: 'milk' } });
    await vi.waitUntil(() => sandbox.received(CHANNELS).length === 3, 10_000);
    await loadAll({ filter: { searchText: 'forklift' } });
    expect(getSent()).toMatchObject({ page: '1', page_size: '12', exclude_channels_info: '1' });
    slow.open();
    await loadAll({ filter: { searchText: 'forklift' } }, 'more');
    expect(getAll()).toMatchObject({ displayMode: 'grid', filter: { searchText: 'forklift' } });
    expect(getAll()?.channels[0]?.subItems[0]?.title).toMatch(/forklift/i);

    expect(await loadAll({ filter: {} })).toMatchObject({ displayMode: 'stream', currentPage: 1 });
  });
});

describe('chosen channels', () => {
  test('several come in their order with one card more than a row shows, and without the empty ones', async () => {
    const { loadCustom } = await start();
    const { channels } = await loadCustom({ customChannelIds: ['4', String(ChannelId.EMPTY), '1'] });
    expect(channels.map(({ id, subItems, followedStatus }) => [id, subItems.length, followedStatus])).toEqual([
      ['4', 17, 'unfollowed'],
      ['1', 17, 'followed'],
    ]);
  });

  test('one channel comes in its own order, and a course and an asset with one id are two cards', async () => {
    const { loadCustom } = await start();
    expect((await loadCustom({ customChannelIds: ['9'] })).sort).toEqual({ attribute: 'title', direction: 'asc' });
    const items = (await loadCustom({ customChannelIds: ['2'] })).channels.flatMap(({ subItems }) => subItems);
    const twelves = getUniqueCards([...items, ...items]).filter(({ id }) => id === '12');
    expect(twelves.map(({ _type }) => _type).toSorted()).toEqual([CardType.COURSE_AND_LP, CardType.MY_ASSET]);
  });

  test('the latest content is what is new and not begun; the skills channel has filters of its own', async () => {
    const { loadCustom, getSent } = await start();
    await loadCustom({ isLatestContent: true });
    expect(getSent()).toMatchObject({ show: 'week', 'status[0]': '0', include_external_content: '1' });
    const { filter, channels } = await loadCustom({ customChannelIds: [String(ChannelId.SKILLS)] });
    expect(filter.optional?.map(({ code }) => code)).toEqual(['show', 'areas']);
    expect(channels[0]).toMatchObject({ isSkillChannel: true, followedStatus: 'undefined' });
    expect(channels[0]?.subItems.map(({ title }) => title)).toContain('What a good apology is made of');
  });

  test('a channel that is gone or closed is no failure, but any other refusal is', async () => {
    const { loadCustom, sandbox } = await start();
    expect((await loadCustom({ customChannelIds: ['999'] })).isUnavailable).toBe(true);
    expect((await loadCustom({ customChannelIds: [String(ChannelId.CLOSED)] })).isUnavailable).toBe(true);
    sandbox.disturb('GET /learn/v1/channels/:id/assets', { status: 404 });
    await expect(loadCustom({ customChannelIds: ['1'] })).rejects.toMatchObject({ code: 404 });
  });
});
