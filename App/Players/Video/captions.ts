import { parse } from '@plussub/srt-vtt-parser';

import { decodeEntities } from 'App/Utils/Basics/Html/decodeEntities';

export interface Cue {
  /** Milliseconds. */
  from: number;
  to: number;
  text: string;
}

/** The parser takes the colon of a cue's settings ("align:start") for part of its time. */
const toPlainLines = (file: string) =>
  file
    .trimStart()
    .replace(/\r\n?/g, '\n')
    .replace(/(--> [\d:.,]+).*/g, '$1');

/** Reads WebVTT or SubRip; places, voices and styles are left out. Throws for anything else. */
export const readCues = (file: string): Cue[] =>
  parse(toPlainLines(file)).entries.map(({ from, to, text }) => ({
    from,
    to,
    text: decodeEntities(text.replace(/<[^>]*>/g, '')),
  }));

export const getCaption = (cues: readonly Cue[], seconds: number): string =>
  cues
    .filter(({ from, to }) => from <= seconds * 1000 && seconds * 1000 < to)
    .map(({ text }) => text)
    .join('\n');
