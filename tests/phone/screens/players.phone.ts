import { expect } from '@jest/globals';
import { fireEvent, screen } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';

import { Screen } from 'App/Navigation/Screens';
import { CLICK_TARGET_BLANK_EVENT } from 'App/Utils/Urls/WebViewScripts';

import { visit } from '../../visits/visit';
import { pressBackKey, sandbox, see, seeNo, type, until } from '../client';
import { nativeModules } from '../device/standIns';

const toLesson = (courseId: number, loId: string) => `/learn/courses/${courseId}/course/lessons/${loId}`;

const findPage = () =>
  until(() => screen.UNSAFE_root.findAll(({ type: kind }) => String(kind) === 'RNCWebView').at(-1), 'No page shows');

const expectPage = (source: object) => async () =>
  expect((await findPage()).props.newSource).toMatchObject(source as Record<string, unknown>);

const loseConnection = async () =>
  fireEvent(await findPage(), 'loadingError', { persist() {}, isDefaultPrevented: () => true, nativeEvent: {} });

const { openURL } = nativeModules.LinkingManager;
const askForWindow = (url: string) => async () =>
  fireEvent(await findPage(), 'message', {
    nativeEvent: { data: JSON.stringify({ type: CLICK_TARGET_BLANK_EVENT, payload: { url } }) },
  });
const expectOpened =
  (...urls: string[]) =>
  () =>
    until(() => openURL.mock.calls.flat().join() === urls.join(), `The system was to open ${urls.join()}`);

const EXCLUSION = '/share/v1/discover/exclusion';
const item = { id: 'water', title: 'Why water matters', uri: 'https://journal.example/water' };
const suggestion = { name: Screen.WEB_VIEW_PLUS, params: { item, enableFooter: true } } as const;
const waitForRequests = (start: string, count: number) => () =>
  until(() => sandbox.requests.filter((request) => request.startsWith(start)).length === count, `No ${start}`);

visit([
  {
    link: toLesson(12, '12006:1'),
    steps: [
      expectPage({ uri: expect.stringMatching(/&player=mobile&auth_code=[\da-f]{40}&.*launch_type_mobile=mobile_/) }),
      askForWindow('upi://pay?pa=somebody&am=900'),
      askForWindow('https://journal.example/water'),
      askForWindow('mivora://course/13'),
      expectOpened('https://journal.example/water', 'mivora://course/13'),
      loseConnection,
      'Try again',
      findPage,
      Platform.OS === 'android' ? pressBackKey : /^(Close|Back)$/,
      () => seeNo('Previous'),
    ],
    see: 'Espresso from bean to cup',
  },
  {
    link: toLesson(12, '12016'),
    steps: [expectPage({ html: expect.stringContaining('name="oauth_signature"') }), 'Previous'],
    see: 'Content stored in Google Drive',
  },
  {
    link: toLesson(19, '19001'),
    steps: [
      'Begin the test',
      'Proceed',
      () => see(/^1m \d\ds$/),
      Platform.OS === 'android' ? pressBackKey : 'Leave test',
    ],
    see: 'Are you sure you want to leave the test?',
  },
  {
    link: toLesson(16, '16002'),
    steps: [
      expectPage({ html: expect.stringContaining('Finding the leak') }),
      'Next',
      'Next',
      () => type(/One Time Password/, '246810'),
      'Complete the course',
      () => seeNo('Complete the course'),
    ],
    see: 'Pressure vessels: the rules you sign for',
  },
  {
    route: {
      name: Screen.INFORMAL_CONTENT_PLAYER,
      params: { item: { type: 'link', title: 'Water', sources: [item] } },
    },
    steps: [expectPage({ uri: item.uri })],
    see: 'Water',
  },
  {
    route: { name: Screen.WEB_VIEW, params: { url: item.uri, title: 'Water', showFooter: true } },
    steps: [loseConnection, 'Try again', expectPage({ uri: item.uri })],
    see: 'Water',
  },
  {
    route: suggestion,
    steps: [
      loseConnection,
      'Try again',
      findPage,
      'Not interesting',
      /ask me again/,
      () => until(() => screen.queryByTestId(/notRequired-selected/) ?? false, 'The box is not ticked'),
      'Proceed',
      'Undo',
      waitForRequests(`DELETE ${EXCLUSION}`, 1),
      'Not interesting',
      waitForRequests(`POST ${EXCLUSION}`, 2),
    ],
    see: item.title,
  },
]);
