// Makes the sandbox's sample files anew. Needs an ffmpeg with librsvg, flite, x264 and lame, and the font Noto Sans.
import { execFileSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';

import { scenes } from '../../sandbox/media/drawings';
import { AUDIO_SECONDS, MEDIA_FOLDER, mediaFiles, VIDEO_SECONDS } from '../../sandbox/media/library';
import { makePdf } from '../../sandbox/media/pdf';
import { DECK_LENGTH, DECK_TITLE, drawDeckPage, drawSlide, toPicture } from '../../sandbox/media/slides';
import { film, handbook, talk } from './texts';

const FRAMES_PER_SECOND = 25;
const FADE_SECONDS = 0.3;
/** The voice begins so long after its shot. */
const PAUSE_SECONDS = 0.5;

const work = mkdtempSync(join(tmpdir(), 'media-'));
/** The old files stay until all new ones are there. */
const made = join(work, 'made');

const toPath = (name: string) => {
  const path = join(made, name);
  mkdirSync(dirname(path), { recursive: true });
  return path;
};

/** `options` are split at blanks; what may hold blanks goes into `more`. */
const ffmpeg = (options: string, ...more: string[]) =>
  execFileSync('ffmpeg', ['-v', 'error', '-y', ...options.trim().split(/\s+/), ...more], {
    cwd: work,
    stdio: 'inherit',
  });

const makeJpeg = (name: string, picture: string) => {
  writeFileSync(join(work, 'picture.svg'), picture);
  ffmpeg('-i picture.svg -q:v 4 -bitexact', toPath(name));
};

/** A voice over a slow broken chord, as "sound.wav". */
const makeSound = (lines: { start: number; text: string }[], seconds: number) => {
  const voices = lines.map(({ start, text }, index) => {
    writeFileSync(join(work, `${index}.txt`), text);
    return `flite=textfile=${index}.txt:voice=slt,aresample=44100,adelay=${(start + PAUSE_SECONDS) * 1000}[v${index}];`;
  });
  const notes = [261.63, 329.63, 392, 493.88].map(
    (pitch, index) =>
      `sin(2*PI*${pitch}*t)*exp(-2*mod(t+${3 - index * 0.75},3))*min(1,60*mod(t+${3 - index * 0.75},3))`,
  );
  const music = `aevalsrc='0.03*(${notes.join('+')})':d=${seconds},afade=t=out:st=${seconds - 2}:d=2[music];`;
  const mix = `[music]${lines.map((_, index) => `[v${index}]`).join('')}amix=${lines.length + 1}:duration=first:normalize=0`;
  ffmpeg(`-filter_complex ${voices.join('')}${music}${mix} -ac 1 sound.wav`);
};

const shots = film.map(({ slide, words, seconds }, index) => ({
  slide,
  words,
  seconds,
  start: film.slice(0, index).reduce((sum, shot) => sum + shot.seconds, 0),
}));

const drawFrame = (second: number) => {
  const { slide, start, seconds } = shots.findLast((shot) => shot.start <= second) ?? shots[0]!;
  // The film neither begins nor ends on an empty picture: players show both ends while they stand still.
  const sinceCut = start ? second - start : Infinity;
  const untilCut = start + seconds < VIDEO_SECONDS ? start + seconds - second : Infinity;
  return drawSlide(slide, (second - start) / seconds, Math.min(1, sinceCut / FADE_SECONDS, untilCut / FADE_SECONDS));
};

const makeFilm = () => {
  for (let frame = 0; frame < VIDEO_SECONDS * FRAMES_PER_SECOND; frame += 1)
    writeFileSync(join(work, `frame${frame}.svg`), drawFrame(frame / FRAMES_PER_SECOND));
  makeSound(
    shots.map(({ start, words }) => ({ start, text: words.en })),
    VIDEO_SECONDS,
  );
  ffmpeg(
    `-framerate ${FRAMES_PER_SECOND} -i frame%d.svg -i sound.wav -vf scale=960:540:out_color_matrix=bt709 -pix_fmt yuv420p
    -colorspace bt709 -color_primaries bt709 -color_trc iec61966-2-1 -c:v libx264 -profile:v main -crf 21
    -g ${FRAMES_PER_SECOND * 2} -sc_threshold 0 -c:a aac -b:a 64k -movflags +faststart`,
    toPath(mediaFiles.video),
  );
  // Segments of MP4: the other kind ends in ".ts", which every tool here would take for TypeScript.
  const segments = '-c copy -hls_time 4 -hls_playlist_type vod -hls_segment_type fmp4'.split(' ');
  ffmpeg('-i', toPath(mediaFiles.video), ...segments, toPath(mediaFiles.hls));
  makeJpeg(mediaFiles.poster, drawFrame(1.5));
};

const toStamp = (second: number) => new Date(second * 1000).toISOString().slice(11, 23);

const makeCaptions = (name: string, language: 'en' | 'de') => {
  const cues = shots.map(
    ({ start, seconds, words }) =>
      `${toStamp(start + PAUSE_SECONDS)} --> ${toStamp(start + seconds - PAUSE_SECONDS)}\n${words[language]}\n`,
  );
  writeFileSync(toPath(name), ['WEBVTT\n', ...cues].join('\n'));
};

const makeAll = async () => {
  makeFilm();
  makeCaptions(mediaFiles.captions, 'en');
  makeCaptions(mediaFiles.germanCaptions, 'de');

  makeSound(
    talk.map((text, index) => ({ start: index * 5, text })),
    AUDIO_SECONDS,
  );
  ffmpeg('-i sound.wav -b:a 48k -metadata', 'title=Coffee break: water', toPath(mediaFiles.audio));

  mediaFiles.slides.forEach((name, index) => makeJpeg(name, drawDeckPage(DECK_TITLE, index + 1, DECK_LENGTH)));
  const makePicture = (name: keyof typeof scenes) => {
    makeJpeg(mediaFiles.pictures[name], toPicture(scenes[name]));
    return readFileSync(toPath(mediaFiles.pictures[name]));
  };
  const pictures = {
    showroom: makePicture('showroom'),
    classroom: makePicture('classroom'),
    beans: makePicture('beans'),
    cappuccino: makePicture('cappuccino'),
  };
  writeFileSync(toPath(mediaFiles.pdf), await makePdf(handbook(pictures)));

  rmSync(MEDIA_FOLDER, { recursive: true, force: true });
  cpSync(made, MEDIA_FOLDER, { recursive: true });
};

void makeAll().finally(() => rmSync(work, { recursive: true }));
