import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

import { isWatched } from '../shared/mediaRules';
import { getCaption, readCues } from './captions';
import { formatTime, getSeekModeOffline, toVideoDescription } from './playback';
import { createVideoReports } from './videoReports';

it.each([
  [100, 90],
  [25, 22],
  [150.9, 135],
  [151, 136],
  [600, 585],
])('a video of %s seconds counts as seen from second %s', (duration, second) => {
  expect([isWatched(second - 0.1, duration), isWatched(second, duration)]).toEqual([false, true]);
});

it('a video of unknown length is never seen, one of less than a second at once', () => {
  expect([isWatched(500, 0), isWatched(0, 0.5)]).toEqual([false, true]);
});

it('writes times and descriptions', () => {
  expect([0, 59.9, 3599, 3725].map(formatTime)).toEqual(['--:--', '00:59', '59:59', '01:02:05']);
  expect(toVideoDescription(`<p>${'a'.repeat(300)}</p>`)).toBe(`${'a'.repeat(250)}...`);
});

it.each([
  ['0', 'completed', false],
  ['1', 'not_started', true],
  ['2', 'in_progress', false],
  ['2', 'completed', true],
  [undefined, 'in_progress', true],
  ['0', '', true],
])('a downloaded video with seek mode %s and status "%s" may be sought: %s', (mode, status, maySeek) => {
  expect(getSeekModeOffline(mode, status)).toBe(maySeek);
});

it.each([
  '\uFEFFWEBVTT\r\n\r\nNOTE made by hand\r\n\r\n00:01.500 --> 00:03.000 align:start\r\n<v Freya>Salt &amp;\r\n<i>pepper</i>\r\n',
  '1\n00:00:01,500 --> 00:00:03,000\nSalt &amp;\n<i>pepper</i>\n',
])('reads the captions %j', (file) => {
  const cues = readCues(file);
  expect([1.4, 1.5, 3].map((seconds) => getCaption(cues, seconds))).toEqual(['', 'Salt &\npepper', '']);
});

const at = (currentPosition: number) => ({ currentPosition, duration: 100 });
const listen = () => {
  const sent: string[] = [];
  const stored: string[] = [];
  const reports = createVideoReports({
    trackLo: ({ status, payload }) =>
      sent.push(`${status} ${Object.values((payload as { track: object }).track).join()}`),
    onTrackDB: ({ trackStatus, bookmark }) => void stored.push(`${trackStatus} ${bookmark}`),
  });
  return { reports, sent, stored };
};

describe('the reports of a video', () => {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  it('go out at the start and then every ten seconds, and none follows the end', () => {
    const { reports, sent, stored } = listen();
    reports.onLoad(at(0));
    for (const second of [0.5, 4, 89.6]) reports.onProgress(at(second));
    vi.advanceTimersByTime(10_000);
    reports.onProgress(at(95));
    vi.advanceTimersByTime(10_000);
    reports.onProgress(at(99));
    reports.onEnd(at(100));
    vi.advanceTimersByTime(30_000);
    reports.onLeave();
    expect(sent).toEqual([
      'in_progress 0,false',
      'in_progress 1,false',
      'in_progress 90,false',
      'in_progress 95,true',
      'completed 100,true',
    ]);
    expect(stored.slice(2)).toEqual(['in_progress 90', 'completed 95', 'completed 100']);
  });

  it('skip the start when it resumes, and send what waits when the learner leaves', () => {
    const { reports, sent } = listen();
    reports.onLoad(at(84));
    reports.onProgress(at(84));
    reports.onProgress(at(91));
    reports.onLeave();
    vi.advanceTimersByTime(30_000);
    expect(sent).toEqual(['in_progress 84,false', 'completed 91,true']);
  });
});
