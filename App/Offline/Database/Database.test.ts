import { beforeEach, expect, test, vi } from 'vitest';

import { CrashReports } from 'App/Platform/CrashReports';
import { RecordStorage } from 'App/Platform/RecordStorage';

import * as DbDelete from './DbDelete';
import * as DbInsert from './DbInsert';
import type { AssetRecord, CourseMetadataRecord, CourseRecord, CourseStatusRecord } from './DbRecords.types';
import * as DbSelect from './DbSelect';
import * as DbUpdate from './DbUpdate';

const ACME = 'acme.example';
const OTHER = 'other.example';
const anna = { originalDomain: ACME, userId: '1' };

const toCourse = (originalDomain: string, courseId: string) => ({ originalDomain, courseId }) as CourseRecord;
const toStatus = (courseId: string, userId: string) =>
  ({ originalDomain: ACME, courseId, userId, tree: [] }) as unknown as CourseStatusRecord;
const toMetadata = (originalDomain: string, courseId: string): CourseMetadataRecord => ({
  originalDomain,
  courseId,
  userId: '1',
  tree: [],
});
const toAsset = (originalDomain: string) =>
  ({
    originalDomain,
    id: '5',
    title: originalDomain,
    localPath: 'file:///a.pdf',
  }) as AssetRecord;

beforeEach(async () => {
  vi.restoreAllMocks();
  await RecordStorage.clear();
});

test('answers nothing, and no error, while nothing is stored', async () => {
  expect(await DbSelect.getUserByCredentials({ username: 'anna', originalDomain: ACME })).toBeUndefined();
  expect(await DbSelect.getCourseByKey(ACME, '7')).toBeUndefined();
  expect(await DbSelect.getTranslationList('https://acme.example', 'en')).toEqual([]);
  expect(await DbSelect.getOfflineEnabledAliasDomains()).toEqual([]);
  expect(await DbSelect.getCoursesDownloadedByUser(ACME, '1')).toEqual([]);
  expect(await DbSelect.getAssetsDownloadedByUserId(ACME, '1')).toEqual([]);
});

test('keeps every one of many overlapping changes', async () => {
  const ids = Array.from({ length: 20 }, (_, index) => String(index));
  await Promise.all(ids.map((id) => DbInsert.setCourseStatus(toStatus(id, '1'))));
  await Promise.all([DbDelete.removeDataCourseStatus(ACME, '3', '1'), DbInsert.setCourseStatus(toStatus('4', '2'))]);
  expect(await DbSelect.getCoursesStatus()).toHaveLength(20);
  expect((await DbSelect.getCoursesStatus()).filter(({ courseId }) => courseId === '4')).toHaveLength(2);
});

test('a new record replaces the old one with all its fields', async () => {
  const key = { ...anna, courseId: '7', loId: '70', resourceId: '5', type: 'video' };
  await DbInsert.setResourceTracking({ ...key, tracks: { bookmark: 3 }, firstAttempt: '2026-01-02 03:04:05' });
  await DbInsert.setResourceTracking({ ...key, tracks: { bookmark: 9 }, firstAttempt: undefined });
  const stored = await DbSelect.getTrackings();
  expect(stored).toEqual([{ ...key, tracks: { bookmark: 9 }, primaryKey: expect.any(String) }]);
});

test('a full storage is reported, keeps what was saved and does not block later changes', async () => {
  const reported = vi.spyOn(CrashReports, 'recordError');
  await DbInsert.setCourseStatus(toStatus('1', '1'));
  vi.spyOn(RecordStorage, 'write')
    .mockRejectedValueOnce(new Error('disk full'))
    .mockRejectedValueOnce(new Error('disk full'));

  await DbInsert.setCourseStatus(toStatus('2', '1'));
  expect(reported).toHaveBeenCalledOnce();
  await expect(DbDelete.removeDataCourseStatus(ACME, '1', '1')).rejects.toThrow('disk full');

  await DbInsert.setCourseStatus(toStatus('3', '1'));
  expect((await DbSelect.getCoursesStatus()).map(({ courseId }) => courseId)).toEqual(['1', '3']);
});

test('an unreadable list is not taken for an empty one and written over', async () => {
  vi.spyOn(CrashReports, 'recordError').mockReturnValue();
  const write = vi.spyOn(RecordStorage, 'write');
  vi.spyOn(RecordStorage, 'read').mockRejectedValue(new Error('broken'));
  await DbInsert.setCourseStatus(toStatus('1', '1'));
  expect(write).not.toHaveBeenCalled();
  expect(await DbSelect.getCourseStatusByKey(ACME, '1', '1')).toBeUndefined();
  await expect(DbSelect.getCoursesStatus()).rejects.toThrow('broken');
});

test('lists the downloads of one learner on one platform, though others use the same ids', async () => {
  await Promise.all([
    DbInsert.setCourse(toCourse(ACME, '7')),
    DbInsert.setCourse(toCourse(OTHER, '7')),
    DbInsert.setCourse(toCourse(OTHER, '8')),
  ]);
  await DbInsert.setCourseMetadata(toMetadata(ACME, '7'));
  await DbInsert.setCourseMetadata(toMetadata(OTHER, '8'));
  const courses = await DbSelect.getCoursesDownloadedByUser(ACME, '1');
  expect(courses.map(({ originalDomain, courseId }) => [originalDomain, courseId])).toEqual([[ACME, '7']]);

  await Promise.all([DbInsert.setAsset(toAsset(OTHER)), DbInsert.setAsset(toAsset(ACME))]);
  await DbInsert.setAssetStatus({ originalDomain: ACME, id: '5', userId: '2', status: 'done' });
  await DbInsert.setAssetStatus({ ...anna, id: '5', status: 'new' });
  expect(await DbSelect.getAssetsDownloadedByUserId(ACME, '1')).toMatchObject([
    { id: '5', title: ACME, status: 'new' },
  ]);
});

test('keeps the last five different searches, a repeated one at its earlier place', async () => {
  for (const lastSearch of ['a', 'b', 'c', 'd', 'e', 'b']) await DbUpdate.addLastSearch({ ...anna, lastSearch });
  expect((await DbSelect.getLatestSearchByKey(anna))?.latestSearch).toEqual(['a', 'b', 'c', 'd', 'e']);
  await DbUpdate.addLastSearch({ ...anna, lastSearch: 'f' });
  expect((await DbSelect.getLatestSearchByKey(anna))?.latestSearch).toEqual(['b', 'c', 'd', 'e', 'f']);
});

test('an http and an https address of one platform become one', async () => {
  await DbInsert.setAlias({ aliasDomain: 'http://learn.acme.example', originalDomain: 'old.example' });
  await DbInsert.setAlias({ aliasDomain: 'https://learn.acme.example', originalDomain: ACME });
  await DbUpdate.updateFromHttpToHttps();
  expect(await DbSelect.getAlias()).toMatchObject([
    { aliasDomain: 'https://learn.acme.example', originalDomain: ACME },
  ]);
});
