import * as DbKeys from './DbKeys';
import type {
  AliasRecord,
  AssetRecord,
  AssetStatusRecord,
  CourseMetadataRecord,
  CourseRecord,
  CourseStatusRecord,
  DbSchemas,
  LmsRecord,
  SchemaName,
  TrackingRecord,
  TranslationListRecord,
  UserRecord,
} from './DbRecords.types';
import { changeRecord, quietly } from './DbStore';

/** The record takes the place of the stored one as a whole: a field left out is gone. Failures are not passed on. */
const store = <Name extends SchemaName>(name: Name, primaryKey: string, record: DbSchemas[Name]) =>
  quietly(() => changeRecord(name, primaryKey, () => record), undefined);

export const setAlias = (record: AliasRecord) => store('Alias', DbKeys.getKeyForAlias(record.aliasDomain), record);
export const setLms = (record: LmsRecord) => store('Lms', DbKeys.getKeyForLms(record.originalDomain), record);
export const setUser = (record: UserRecord) =>
  store('User', DbKeys.getKeyForUser(record.originalDomain, record.userId), record);
export const setTranslation = (record: TranslationListRecord) =>
  store('TranslationList', DbKeys.getKeyForTranslationList(record.aliasDomain, record.languageCode), record);
export const setCourse = (record: CourseRecord) =>
  store('Course', DbKeys.getKeyForCourse(record.originalDomain, record.courseId), record);
export const setCourseStatus = (record: CourseStatusRecord) =>
  store('CourseStatus', DbKeys.getKeyForCourseStatus(record.originalDomain, record.courseId, record.userId), record);
export const setCourseMetadata = (record: CourseMetadataRecord) =>
  store(
    'CourseMetadata',
    DbKeys.getKeyForCourseMetadata(record.originalDomain, record.courseId, record.userId),
    record,
  );
export const setResourceTracking = (record: TrackingRecord) =>
  store('Tracking', DbKeys.getKeyForTracking(record), record);
export const setAsset = (record: AssetRecord) =>
  store('Asset', DbKeys.getKeyForAsset(record.originalDomain, record.id), record);
export const setAssetStatus = (record: AssetStatusRecord) =>
  store('AssetStatus', DbKeys.getKeyForAssetStatus(record.originalDomain, record.id, record.userId), record);
