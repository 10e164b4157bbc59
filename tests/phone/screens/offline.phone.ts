import { expect, jest } from '@jest/globals';

import { CrashReports } from 'App/Platform/CrashReports';
import { Files } from 'App/Platform/Files';
import { WidgetType } from 'App/Utils/Constants/pages';
import { downloadsData } from 'sandbox/downloads/data';

import { visit } from '../../visits/visit';
import { see, until } from '../client';
import { nativeModules } from '../device/standIns';

const { RNZipArchive: zip } = nativeModules;

/** The device fetches and unpacks; the second of the three archives points out of its folder. */
const standInForDevice = () => {
  jest.spyOn(CrashReports, 'recordError').mockReturnValue();
  jest.spyOn(Files, 'getFreeSpace').mockResolvedValue(1e10);
  jest.spyOn(Files, 'download').mockImplementation(({ uri }) => ({
    result: Files.writeText(uri, '').then(() => ({ status: 200, uri })),
    cancel() {},
  }));
  zip.listContents.mockImplementation(async () =>
    zip.listContents.mock.calls.length === 2 ? ([{ path: '..\\index.html' }] as never) : [],
  );
  zip.unzip.mockImplementation(async (_zipPath, folder) => {
    await Files.writeText(`file://${encodeURI(String(folder))}/index.html`, '<p>Plug out</p>');
  });
};

const untilFetched = async () => {
  await until(
    () => zip.listContents.mock.calls.length === 3 && zip.unzip.mock.calls.length > 1,
    'The download has not ended',
  );
  expect(zip.unzip).toHaveBeenCalledTimes(2);
  expect(CrashReports.recordError).toHaveBeenCalledTimes(1);
};

visit(
  [
    {
      link: 'mivora://course/13',
      steps: [standInForDevice, 'Options', 'Download Course', 'Continue', untilFetched],
      see: 'Your first repair, step by step',
    },
    {
      widget: { type: WidgetType.OFFLINE_CONTENT_WIDGET_IDENTIFIER, props: {} },
      steps: [() => see('Your first repair, step by step'), /Options/, /^Remove from offline content$/i, /^Remove$/i],
      see: /has been removed from the Offline Content area/,
    },
  ],
  { prepare: ({ data }) => void (data(downloadsData).busyPolls = 0) },
);
