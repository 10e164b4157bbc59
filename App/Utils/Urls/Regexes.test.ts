import { describe, expect, it } from 'vitest';

import * as Regexes from './Regexes';

const patterns = { ...Regexes };

const cases: [keyof typeof patterns, string[], string[]][] = [
  [
    'EMAIL_REGEX',
    ['ada@acme.example', 'Ada.Lovelace+1@mail.acme.co', '"ada l"@acme.example', 'ada@[10.0.0.1]', 'josé@acme.example'],
    [
      'ada',
      'ada@acme',
      'ada@acme.c',
      '.ada@acme.example',
      'ada..l@acme.example',
      'a da@acme.example',
      'ada@acme.example x',
    ],
  ],
  [
    'URL_REGEX',
    [
      'acme.example',
      'see https://acme.example/a?b#c there',
      'ftp://me:secret@acme.example:2121',
      '8.8.8.8',
      '(münchen.example)',
      'a-acme.example',
    ],
    [
      '',
      'acme',
      '10.1.2.3',
      '127.0.0.1',
      '192.168.1.10',
      '172.16.0.1',
      'http://169.254.1.1/x',
      '1.5',
      'end. Next',
      '…',
    ],
  ],
  ['ALPHANUMERIC_REGEX', ['a1', '1\nA', 'é1b'], ['abc', '123', 'é1', '']],
  [
    'MICRO_SERVICE_REGEX',
    ['learn', '/learn/course/1', 'share?x', 'otj#a'],
    ['learning', 'learn.example.org/training', 'https://learn/', '//learn/x'],
  ],
  ['YOUTUBE_REGEX', ['https://www.youtube.com/watch?v=1', 'x youtu.be/1'], ['youtube.com', 'https://vimeo.com/1']],
  [
    'VIMEO_REGEX',
    ['https://vimeo.com/12', 'vimeo.com/channels/staffpicks/12?x', 'vimeo.com/album/3/video/4/'],
    ['vimeo.com/about', 'vimeo.com/12a'],
  ],
  [
    'WISTIA_REGEX',
    ['https://acme.wistia.com/medias/a1', 'http://wi.st/x'],
    ['acme.wistia.com/medias/a1', 'https://acme.wistia.com/'],
  ],
  [
    'GOOGLE_DOCS_URL_REGEX',
    ['https://docs.google.com/document/d/1/edit', 'https://docs.google.com/a/acme/document/d/1'],
    ['https://docs.google.com/spreadsheets/d/1'],
  ],
  [
    'GOOGLE_UNSUPPORTED_MOBILE_URLS_REGEX',
    ['https://x/d/1/pub', 'https://x/d/1/embed?a=1'],
    ['https://x/pub/1', 'https://x/embed?a=/b'],
  ],
  [
    'ASSIGNMENT_YOUTUBE_REGEX',
    ['youtube.com/watch?v=a', 'https://youtu.be/-a'],
    ['HTTPS://YOUTU.BE/a', 'see youtu.be/a', 'youtube.com/embed/a'],
  ],
  [
    'ASSIGNMENT_WISTIA_REGEX',
    ['https://a.wistia.com/medias/x', 'http://wi.st/embed/x'],
    ['https://a.wistia.com/folders/x'],
  ],
  [
    'ASSIGNMENT_GDRIVE_REGEX',
    ['https://docs.google.com/drawings/d/a_-1'],
    ['https://docs.google.com/forms/d/a', 'https://drive.google.com/open?id=1'],
  ],
  [
    'OPEN_COURSE_LESSON_DETAIL_REGEX',
    ['/learn/courses/1/a/lessons/2:3/b'],
    ['/learn/courses/1/a/lessons/e-signature', '/learn/courses/1/a/lessons/e-signature/sign'],
  ],
];

describe('patterns', () => {
  it.each(cases)('%s', (name, accepted, refused) => {
    const pattern = patterns[name];
    expect(accepted.filter((text) => !pattern.test(text))).toEqual([]);
    expect(refused.filter((text) => pattern.test(text))).toEqual([]);
  });

  it('reads long texts that almost match without stalling', () => {
    const nearMisses = [
      'a.'.repeat(50_000),
      'a'.repeat(100_000),
      'a-'.repeat(50_000),
      `${'a'.repeat(50_000)}@`,
      'a:'.repeat(50_000),
      '1.'.repeat(50_000),
    ];
    // The processor's time: a busy machine makes everything else take longer.
    const start = process.cpuUsage();
    for (const text of nearMisses) {
      Regexes.URL_REGEX.test(text);
      Regexes.EMAIL_REGEX.test(text);
      Regexes.ALPHANUMERIC_REGEX.test(text);
    }
    expect(process.cpuUsage(start).user).toBeLessThan(1_000_000);
  });
});
