import { expect } from '@jest/globals';
import { fireEvent, screen } from '@testing-library/react-native/pure';

import type { RouteInputs } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';

import { visit } from '../../visits/visit';
import { sandbox, until } from '../client';

const toLesson = (loId: string) => `/learn/courses/12/course/lessons/${loId}`;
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
    steps: [expectReport('12001', { bookmark: 0 })],
    see: 'Full screen',
  },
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
  { route: toPreview('text', 'https://cdn.example/notes.txt'), steps: [findPage], see: 'Preview of text' },
  { route: toPreview('embedded_video', 'https://youtu.be/abc'), steps: [findPage], see: 'Preview of embedded_video' },
]);
