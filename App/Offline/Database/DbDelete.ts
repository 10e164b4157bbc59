import * as DbKeys from './DbKeys';
import type { TrackingKeyFields } from './DbRecords.types';
import { changeRows, quietly, removeRecord } from './DbStore';

// Failures are not passed on.
export const removeDataTracking = (fields: TrackingKeyFields) =>
  quietly(() => removeRecord('Tracking', DbKeys.getKeyForTracking(fields)), undefined);
export const removeDataResource = (originalDomain: string, resourceId: string, type: string) =>
  quietly(() => removeRecord('Resource', DbKeys.getKeyForResource(originalDomain, resourceId, type)), undefined);

// Failures reach the caller, whose own handling tells the learner.
export const removeDataCourseStatus = (originalDomain: string, courseId: string, userId: string) =>
  removeRecord('CourseStatus', DbKeys.getKeyForCourseStatus(originalDomain, courseId, userId));
export const removeDataCourseMetadata = (originalDomain: string, courseId: string, userId: string) =>
  removeRecord('CourseMetadata', DbKeys.getKeyForCourseMetadata(originalDomain, courseId, userId));
export const removeDataCourse = (originalDomain: string, courseId: string) =>
  removeRecord('Course', DbKeys.getKeyForCourse(originalDomain, courseId));
export const removeDataAsset = (originalDomain: string, id: string) =>
  removeRecord('Asset', DbKeys.getKeyForAsset(originalDomain, id));
export const removeDataAssetStatus = (originalDomain: string, id: string, userId: string) =>
  removeRecord('AssetStatus', DbKeys.getKeyForAssetStatus(originalDomain, id, userId));
export const removeAllInteractions = () => changeRows('Interactions', (rows) => (rows.length ? [] : rows));
