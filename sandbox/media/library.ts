import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

import type { Platform } from '../data';
import { DECK_LENGTH } from './slides';

export const MEDIA_FOLDER = join(__dirname, 'files');
export const VIDEO_SECONDS = 24;
export const AUDIO_SECONDS = 30;

const list = (folder: string) => ({
  /** H.264 and AAC, 960 by 540. */
  video: `${folder}espresso.mp4`,
  /** The same film in segments. */
  hls: `${folder}hls/espresso.m3u8`,
  poster: `${folder}espresso.jpg`,
  captions: `${folder}espresso.en.vtt`,
  germanCaptions: `${folder}espresso.de.vtt`,
  audio: `${folder}water.mp3`,
  pdf: `${folder}handbook.pdf`,
  pictures: {
    showroom: `${folder}pictures/showroom.jpg`,
    classroom: `${folder}pictures/classroom.jpg`,
    beans: `${folder}pictures/beans.jpg`,
    cappuccino: `${folder}pictures/cappuccino.jpg`,
  },
  slides: Array.from({ length: DECK_LENGTH }, (_, index) => `${folder}slides/${index + 1}.jpg`),
});

/** The sample files by name, for `readMedia`. `npm run media` makes them. */
export const mediaFiles = list('');

export const readMedia = (name: string): Promise<Buffer> => readFile(join(MEDIA_FOLDER, name));

/** The sample files' addresses, open to everybody. */
export const media = ({ foreignAddress }: Platform) => list(`${foreignAddress}/media/`);

/** The same files at the CDN, which refuses requests without the learner's signed parameters. */
export const cdnMedia = ({ foreignAddress }: Platform) => list(`${foreignAddress}/cdn/media/`);

/** The page pictures of a deck of any name and length, drawn when they are asked for. */
export const getSlideAddresses = ({ foreignAddress }: Platform, title: string, count: number): string[] =>
  Array.from(
    { length: count },
    (_, index) => `${foreignAddress}/media/decks/${encodeURIComponent(title)}/${index + 1}-of-${count}.svg`,
  );

/** A PDF with this text, made when it is asked for. */
export const getPdfAddress = ({ foreignAddress }: Platform, title: string, ...paragraphs: string[]): string => {
  const query = new URLSearchParams(paragraphs.map((text) => ['text', text])).toString();
  return `${foreignAddress}/media/documents/${encodeURIComponent(title)}.pdf${query && `?${query}`}`;
};

/** Moves an address of this module behind the CDN. */
export const behindCdn = (address: string): string => address.replace('/media/', '/cdn/media/');

/** The platform gives many addresses without their scheme: "//localhost:4010/…". */
export const withoutScheme = (address: string): string => address.replace(/^https?:/, '');
