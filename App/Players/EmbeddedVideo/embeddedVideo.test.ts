import { runInNewContext } from 'node:vm';

import { afterEach, expect, it, vi } from 'vitest';

import { generateVideoLayoutFromEmbedVideoWidgetModel, getVideoBox } from 'App/Pages/Layouts/videoModels';

import { createEmbeddedReports } from './embeddedReports';
import { videoPages } from './videoPages';

afterEach(() => void vi.useRealTimers());

type Listener = (event?: object) => void;

/** Runs a page's script beside a player of the test's own, which answers both as Vimeo's and as Wistia's. */
const openPage = (provider: 'vimeo' | 'wistia', initialBookmarks = 0) => {
  vi.useFakeTimers();
  const listeners: Record<string, Listener> = {};
  const listen = (name: string, listener: Listener) => (listeners[name] = listener);
  const seek = vi.fn(async (_seconds: number) => undefined);
  const sent: { type: string; payload: { seconds?: number } }[] = [];
  const player = {
    on: listen,
    bind: listen,
    ready: async () => undefined,
    setCurrentTime: seek,
    time: (seconds?: number) => (seconds === undefined ? 42 : seek(seconds)),
    duration: () => 100,
  };
  const window = {
    addEventListener: listen,
    ReactNativeWebView: { postMessage: (text: string) => sent.push(JSON.parse(text)) },
  };
  const document = {
    addEventListener: () => undefined,
    getElementById: () => ({}),
    createElement: () => ({}),
    body: { appendChild: ({ onload }: { onload?: Listener }) => onload?.() },
  };
  const script = /<script>(.*)<\/script>/s.exec(videoPages[provider]({ videoId: '1', title: '', initialBookmarks }));
  const Vimeo = { Player: new Proxy(Object, { construct: () => player }) };
  runInNewContext(script?.[1] ?? '', { window, document, Vimeo, setInterval, clearInterval });
  (Reflect.get(window, '_wq') as { onReady: Listener }[] | undefined)?.[0]?.onReady(player);
  return {
    seek,
    emit: async (name: string, seconds: number) => {
      listeners[name]?.({ seconds, duration: 100 });
      await vi.advanceTimersByTimeAsync(0);
    },
    order: (data: string) => listeners.message?.({ data }),
    getSent: () => sent.map(({ type, payload }) => `${type} ${payload.seconds ?? ''}`.trim()),
  };
};

it('a page seeks to the bookmark until that has worked once, and tells of playing every ten seconds', async () => {
  const { seek, emit, getSent } = openPage('vimeo', 30);
  seek.mockRejectedValueOnce(new Error('Not yet'));
  for (const name of ['play', 'pause', 'play']) await emit(name, 0);
  await emit('timeupdate', 31);
  vi.advanceTimersByTime(10_000);
  await emit('timeupdate', 40);
  await emit('timeupdate', 40.2);
  await emit('pause', 41);
  vi.advanceTimersByTime(20_000);
  await emit('play', 41);
  await emit('timeupdate', 42);
  expect(seek.mock.calls).toEqual([[30], [30]]);
  expect(getSent().slice(-6)).toEqual(['PLAYING 0', 'MOVED 31', 'PLAYING 40', 'PAUSED 41', 'PLAYING 41', 'MOVED 42']);
});

it('a bookmark beyond the end is passed over', async () => {
  const { seek, emit } = openPage('wistia', 100);
  await emit('play', 0);
  expect(seek).not.toHaveBeenCalled();
});

it.each([
  ['wistia', ['PLAYER_IS_READY', 'BACKGROUND 42', 'BACKGROUND 42']],
  ['vimeo', ['PLAYER_IS_READY', 'BACKGROUND 0', 'BACKGROUND 7']],
] as const)('the page of %s tells where it is left, and plays on where the app says', async (provider, answers) => {
  const { seek, emit, order, getSent } = openPage(provider);
  await vi.advanceTimersByTimeAsync(0);
  for (const text of ['no JSON', 'null', '{}', '{"type":"toString"}', '{"type":"BACKGROUND"}']) order(text);
  order('{"type":"SET_SEEK","payload":{"seconds":7}}');
  order('{"type":"BACKGROUND"}');
  expect(getSent()).toEqual(answers);
  await emit('play', 0);
  expect(seek.mock.calls).toEqual([[7]]);
});

it.each(Object.entries(videoPages))('no text from outside becomes markup of the page of %s', (_, drawPage) => {
  const text = `"'><img src=x onerror=alert(1)></script>`;
  expect(drawPage({ videoId: `1?h=${text}`, title: text, previewUrl: text })).not.toContain('<img');
});

it('reports each message of the page, and on leaving where the learner has been since', () => {
  const trackLo = vi.fn();
  const { onPlayback, onLeave } = createEmbeddedReports(trackLo);
  const tell = (type: string, seconds: number) => onPlayback({ type, seconds, duration: 100 });
  tell('PLAYING', 89.9);
  tell('MOVED', 90);
  tell('PAUSED', 90);
  tell('ENDED', 100);
  onLeave();
  tell('MOVED', 5);
  onLeave();
  expect(trackLo.mock.calls.map(([{ status, payload }]) => [status, payload.track])).toEqual([
    ['in_progress', { bookmark: 89, complete: false }],
    ['completed', { bookmark: 90, complete: true }],
    ['completed', { bookmark: 0, complete: true }],
    ['in_progress', { bookmark: 5, complete: false }],
  ]);
});

it.each([
  [{ width: 200, height: 100 }, false, 375, { width: 375, height: 187.5 }],
  [{ width: 200, height: 100 }, true, 1024, { width: 688, height: 344 }],
  [{ width: 0, height: 0 }, false, 1024, { width: 720, height: 540 }],
  [{}, false, 375, undefined],
])('a video of %j (in a card: %s) in a window %s wide gets %j', (size, isActivityLayout, windowWidth, box) => {
  const model = generateVideoLayoutFromEmbedVideoWidgetModel({ source: 'https://vimeo.com/1', ...size }, '');
  expect(getVideoBox({ ...model, isActivityLayout }, windowWidth)).toEqual(box);
});
