import { expect, test } from 'vitest';

import { readServiceVideo } from './VideoServices';

test.each([
  ['youtube', 'https://www.youtube.com/watch?list=1&v=a-_1', 'a-_1'],
  ['youtube', 'https://youtu.be/a1?t=3', 'a1'],
  ['youtube', 'https://www.youtube.com/embed/a1', 'a1'],
  ['youtube', 'https://www.youtube.com/', undefined],
  ['vimeo', 'https://vimeo.com/channels/staffpicks/12', '12'],
  ['vimeo', 'https://vimeo.com/12/af34', '12?h=af34'],
  ['vimeo', 'https://player.vimeo.com/video/12?h=af', '12?h=af'],
  ['vimeo', 'https://vimeo.com/about', undefined],
  ['wistia', 'https://acme.wistia.com/medias/a1b', 'a1b'],
  ['wistia', 'https://fast.wistia.net/embed/iframe/a1b', 'a1b'],
])('a link to %s, %s, names the video %s', (service, link, videoId) => {
  expect(readServiceVideo(service, link)).toEqual({ itemType: service, videoId });
});
