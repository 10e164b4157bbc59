import { expect } from '@jest/globals';
import { fireEvent, screen } from '@testing-library/react-native/pure';

import type { InformalPlayerItem, RouteInputs } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';

import { sandbox, until } from '../client';
import { visit } from '../visit';

const toLesson = (loId: string) => `/learn/courses/12/course/lessons/${loId}`;
const toAsset = (item: InformalPlayerItem) => ({ name: Screen.INFORMAL_CONTENT_PLAYER, params: { item } }) as const;
const toPreview = (playerType: RouteInputs[typeof Screen.PREVIEW_PLAYER]['playerType'], url: string) =>
  ({ name: Screen.PREVIEW_PLAYER, params: { playerType, url, title: `Preview of ${playerType}` } }) as const;

const findPage = () =>
  until(() => screen.UNSAFE_root.findAll(({ type }) => String(type) === 'RNCWebView').at(-1), 'No page shows');
const pageSays = (type: string, payload?: object) => async () =>
  fireEvent(await findPage(), 'message', { nativeEvent: { data: JSON.stringify({ type, payload }) } });
const findReport = (loId: string) =>
  sandbox.received('POST /learn/v1/lo/:id/track').findLast(({ params }) => params.id === loId);
const expectReport = (loId: string, track: object) => async () =>
  expect((await until(() => findReport(loId), 'Nothing was reported')).body).toMatchObject({ track });

visit([
  {
    link: toLesson('12001'),
    steps: [expectReport('12001', { bookmark: 0 }), 'Subtitles', 'Full screen'],
    see: '−10 seconds',
  },
  { link: toLesson('12003'), steps: ['Next page'], see: '2 of 12' },
  {
    link: toLesson('12013'),
    steps: [
      pageSays('PAUSED', { seconds: 95.5, duration: 100 }),
      expectReport('12013', { bookmark: 95, complete: true }),
      pageSays('FAILED'),
      'Try again',
      findPage,
    ],
    see: 'A day on a coffee farm',
  },
  {
    route: toAsset({ type: 'audio', title: 'A talk', sources: [{ uri: '' }, { uri: 'https://cdn.example/talk.mp3' }] }),
    see: 'Full screen',
  },
  { route: toAsset({ type: 'images', title: 'Photos', image: 'file:///photo.jpg' }), see: 'Page 1' },
  { route: toAsset({ type: 'youtube', title: 'No video', sources: [{ uri: 'https://example.org' }] }), see: 'Error!' },
  { route: toPreview('video', 'https://cdn.example/film.mp4'), see: 'Share' },
  { route: toPreview('image', 'https://cdn.example/photo.jpg'), see: 'Preview of image' },
  { route: toPreview('text', 'https://cdn.example/notes.txt'), steps: [findPage], see: 'Preview of text' },
  { route: toPreview('pdf', 'file:///notes.pdf'), see: 'Preview of pdf' },
  { route: toPreview('embedded_video', 'https://youtu.be/abc'), steps: [findPage], see: 'Preview of embedded_video' },
  { route: toPreview('embedded_video', 'https://example.org'), see: /^Something went wrong/ },
  { route: { name: Screen.SIMPLE_VIDEO, params: { uri: 'file:///picked.mp4' } }, see: 'Full screen' },
]);
