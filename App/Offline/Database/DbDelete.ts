import * as DbKeys from './DbKeys';
import { changeRows, removeRecord } from './DbStore';

// Failures reach the caller, whose own handling tells the learner.
export const removeDataCourseStatus = (originalDomain: string, courseId: string, userId: string) =>
  removeRecord('CourseStatus', DbKeys.getKeyForCourseStatus(originalDomain, courseId, userId));
export const removeDataCourseMetadata = (originalDomain: string, courseId: string, userId: string) =>
  removeRecord('CourseMetadata', DbKeys.getKeyForCourseMetadata(originalDomain, courseId, userId));
export const removeDataAsset = (originalDomain: string, id: string) =>
  removeRecord('Asset', DbKeys.getKeyForAsset(originalDomain, id));
export const removeAllInteractions = () => changeRows('Interactions', () => []);
