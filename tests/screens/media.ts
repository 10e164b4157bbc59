import type { InformalPlayerItem, RouteInputs } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { media } from 'sandbox/media/library';

import { sandbox } from '../visits/client';
import { visit } from '../visits/visit';

const toLesson = (loId: string) => `/learn/courses/12/course/lessons/${loId}`;
const toAsset = (item: InformalPlayerItem) => ({ name: Screen.INFORMAL_CONTENT_PLAYER, params: { item } }) as const;
const toPreview = (playerType: RouteInputs[typeof Screen.PREVIEW_PLAYER]['playerType'], url: string) =>
  ({ name: Screen.PREVIEW_PLAYER, params: { playerType, url, title: `Preview of ${playerType}` } }) as const;

visit([
  {
    link: toLesson('12001'),
    steps: ['Subtitles', 'Full screen'],
    see: '−10 seconds',
    on: Screen.FORMAL_CONTENT_PLAYER,
  },
  { link: toLesson('12003'), steps: ['Next page'], see: '2 of 12', on: Screen.FORMAL_CONTENT_PLAYER },
  {
    route: toAsset({ type: 'audio', title: 'A talk', sources: [{ uri: '' }, { uri: 'https://cdn.example/talk.mp3' }] }),
    see: 'Full screen',
  },
  { route: toAsset({ type: 'images', title: 'Photos', image: media(sandbox).poster }), see: 'Page 1' },
  { route: toAsset({ type: 'youtube', title: 'No video', sources: [{ uri: 'https://example.org' }] }), see: 'Error!' },
  { route: toPreview('video', 'https://cdn.example/film.mp4'), see: 'Share' },
  { route: toPreview('image', 'https://cdn.example/photo.jpg'), see: 'Preview of image' },
  { route: toPreview('text', 'https://cdn.example/notes.txt'), see: 'Preview of text' },
  { route: toPreview('pdf', 'file:///notes.pdf'), see: 'Preview of pdf' },
  { route: toPreview('embedded_video', 'https://youtu.be/abc'), see: 'Preview of embedded_video' },
  { route: toPreview('embedded_video', 'https://example.org'), see: /^Something went wrong/ },
  { route: { name: Screen.SIMPLE_VIDEO, params: { uri: media(sandbox).video } }, see: 'Full screen' },
]);
