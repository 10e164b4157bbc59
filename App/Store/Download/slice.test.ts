import { expect, test } from 'vitest';

import type { CourseExtended } from 'App/Mappers/Course/records';

import { cleanUpReducers } from '../AppConfig/actions';
import type { StoreAction } from '../core/action';
import { logoutSuccess } from '../Session/actions';
import * as Actions from './actions';
import { downloadReducer, type DownloadState } from './slice';

const run = (...actions: StoreAction[]) =>
  actions.reduce<DownloadState | undefined>(downloadReducer, undefined) as DownloadState;

const dialogs = { hideModalDialog: () => undefined, showModalDialog: () => undefined };
const prepared = Actions.downloadCourseRequest({
  courseId: 'c',
  loIds: ['1', '2'],
  course: {} as CourseExtended,
  ...dialogs,
});
const failed = { preparing: false, error: true, progress: 0 };

test('each learning object of a course has its own state until it is on the device', () => {
  const downloading = [prepared, Actions.updateProgressLo('c', '1', { '1': failed })];
  expect(run(...downloading).courseLosStatus).toMatchObject({ c: { '1': { error: true }, '2': { preparing: true } } });

  const done = run(
    ...downloading,
    Actions.removeErrorStatus('c', '1'),
    Actions.stopDownloadLoRequest('2'),
    Actions.updateLosCompleted('c', '1'),
  );
  expect(done).toMatchObject({ courseLosStatus: { c: {} }, losCompleted: ['1'] });
  expect(downloadReducer(done, Actions.updateLosCompleted('c', '1')).losCompleted).toEqual(['1']);
});

test('a restart forgets what was running and keeps what is on the device; a logout forgets both', () => {
  const stored = [
    prepared,
    Actions.downloadFileSuccess({ loId: '3', downloadPath: '/files/3.pdf', userId: '7' }),
    Actions.downloadAssetSuccess('9'),
    Actions.downloadAssetRequest('10'),
    cleanUpReducers(),
  ];
  const kept = {
    downloadFileCompleted: { '3': { downloadPath: '/files/3.pdf', userId: '7' } },
    assetsDownloaded: ['9'],
  };
  expect(run(...stored)).toEqual({ ...run(cleanUpReducers()), ...kept });
  expect(run(...stored, logoutSuccess())).toEqual(run(cleanUpReducers()));
});
