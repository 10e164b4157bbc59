import { expect, jest } from '@jest/globals';
import { fireEvent, screen } from '@testing-library/react-native/pure';
import { Platform } from 'react-native';

import { Files } from 'App/Platform/Files';
import { Zip } from 'App/Platform/Zip';
import { downloadsData } from 'sandbox/downloads/data';

import { visit } from '../../visits/visit';
import { press, see, seeNo, until } from '../client';
import { nativeModules } from '../device/standIns';

const { ReactNativeStaticServer: server, ReactNativeFs: disk } = nativeModules;
const linking = Platform.OS === 'ios' ? nativeModules.LinkingManager : nativeModules.IntentAndroid;

/** The device fetches and unpacks; here it only leaves the chapters' pages. */
const standInForDownloads = () => {
  jest.spyOn(Files, 'getFreeSpace').mockResolvedValue(1e10);
  jest.spyOn(Files, 'download').mockImplementation(({ uri }) => ({
    result: Files.writeText(uri, '').then(() => ({ status: 200, uri })),
    cancel() {},
  }));
  jest.spyOn(Zip, 'extract').mockImplementation(async (_zipUri, folderUri) => {
    for (const name of ['dose.html', 'time.html', 'routine.html']) await Files.writeText(`${folderUri}/${name}`, '');
  });
};

const findLauncher = (scoId: string) =>
  until(
    () =>
      screen.UNSAFE_root.findAll(
        ({ type, props }) => String(type) === 'RNCWebView' && props.newSource.uri.includes(`&id_item=${scoId}&`),
      ).at(-1),
    `Chapter ${scoId} does not show`,
  );

const say = async (scoId: string, message: object) =>
  fireEvent(await findLauncher(scoId), 'message', { nativeEvent: { data: JSON.stringify(message) } });

const expectServing = async () => {
  const [, visitName] =
    /^http:\/\/127\.0\.0\.1:50123\/(\w{32})\//.exec((await findLauncher('1')).props.newSource.uri) ?? [];
  const config = disk.writeFile.mock.calls.map(([, text]) => atob(String(text))).join();
  expect(config).toContain('server.bind = "127.0.0.1"');
  expect(config).toMatch(new RegExp(`"/${visitName}/package/" => "/[^"]*/scormorg/5018005/"`));
};

const openLinks = async () => {
  for (const url of ['intent://pay', 'mivora://course/1', 'https://example.com/milk'])
    await say('1', { type: 'CLICK_TARGET_BLANK', payload: { url } });
  await until(() => linking.openURL.mock.calls.length > 0, 'No link has opened');
  expect(linking.openURL.mock.calls).toEqual([['https://example.com/milk']]);
};

/** The mastery score passes the chapter, and only its Finish leads on to the next, which brings its own title. */
const passFirstChapter = async () => {
  const cmi = { 'cmi.core.lesson_status': 'incomplete', 'cmi.core.credit': 'credit', 'cmi.core.score.raw': '80' };
  for (const request of ['LoadRemoteSco', 'Commit', 'Finish']) await say('1', { request, scoId: '1', cmi });
  await see('Time and taste');
  await say('2', { request: 'Finish', scoId: '2', cmi });
};

visit(
  [
    {
      link: 'mivora://course/18',
      steps: [
        standInForDownloads,
        'Options',
        'Download Course',
        'Continue',
        () => until(() => jest.mocked(Zip.extract).mock.calls.length === 7, 'The download has not ended'),
      ],
      see: 'Service on the road',
    },
    {
      steps: [
        'Menu',
        'Mara Lindqvist',
        'Switch offline',
        'Offline Courses',
        'Service on the road',
        'Content',
        /Dialling in on site/,
        expectServing,
        openLinks,
        passFirstChapter,
        () => see('Automatically saved'),
        () => press(/^Close$/i),
        () => seeNo('Automatically saved'),
        () => until(() => server.stop.mock.calls.length === server.start.mock.calls.length, 'The server runs on'),
      ],
      see: 'Service on the road',
    },
  ],
  { prepare: ({ data }) => void (data(downloadsData).busyPolls = 0) },
);
