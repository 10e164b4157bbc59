import type { AssetDetail } from 'App/Mappers/Asset/records';
import type { Bootstrap } from 'App/Mappers/Bootstrap/records';
import type { CourseTreeNode } from 'App/Mappers/Course/records';
import type { ScoItem, ScoTracking } from 'App/Mappers/Download/records';
import type { User } from 'App/Mappers/Session/records';
import type { TranslationRow } from 'App/Mappers/Translations/mappers';

import type { OwnCourseFields, SharedCourseFields } from './courseFields';
import type * as Names from './DbSchemaNames';

/** Timestamps are UTC texts "YYYY-MM-DD HH:mm:ss"; ids are texts; `userId` "0" stands for nobody signed in. */

export interface AliasRecord {
  /** The address by which the learner reached the platform, with its scheme. */
  aliasDomain: string;
  /** The platform's own domain. */
  originalDomain: string;
}

export interface LmsRecord {
  originalDomain: string;
  bootstrap: Bootstrap;
  /** Names of the toggles that are on. */
  featureToggles: string[];
}

export type UserRecord = User & { originalDomain: string };

export interface TranslationListRecord {
  aliasDomain: string;
  languageCode: string;
  translations: TranslationRow[];
}

/** All learners of the platform share it, so it holds nobody's progress, locks or dates. */
export interface CourseRecord extends SharedCourseFields {
  originalDomain: string;
  /** The downloaded copy. */
  thumbnail?: string | undefined;
  tree: StoredNode[];
}

export interface StoredNode extends Omit<CourseTreeNode, 'status' | 'locked' | 'children'> {
  children: StoredNode[];
}

/** A stretch of time in which an object was open in offline mode. */
export interface StudySession {
  /** Tells the session of an open player from one that an ended process has left. */
  id?: string;
  loId: string;
  startAt: string;
  endAt: string;
}

export interface CourseStatusRecord extends OwnCourseFields {
  originalDomain: string;
  courseId: string;
  userId: string;
  /** Every node of the course, folders too, parents before their children. */
  tree: { loId: string; locked: boolean; status: string }[];
  /** Those that have not been sent, oldest first. */
  sessions: StudySession[];
}

export interface CourseMetadataRecord {
  originalDomain: string;
  courseId: string;
  userId: string;
  /** Every node but the folders. */
  tree: { loId: string; downloaded: boolean; prerequisites: string[] }[];
}

/** Paths are relative to the documents folder. Which fields there are depends on the resource's `type`. */
export interface ResourceMetadata {
  presentationOrder: string[];
  fileUrl?: string;
  fileName?: string;
  fileSize?: number;
  mp4Url?: string;
  seekMode?: string;
  slides?: { uri: string }[];
  scormVersion?: string;
  scoItems?: ScoItem[];
  deepLinkPlay?: string;
}

export interface ResourceRecord {
  originalDomain: string;
  resourceId: string;
  /** The learning object's type word. */
  type: string;
  metadata: ResourceMetadata;
}

/** Progress belongs to an object of one course: several courses may hold the same files, and a new version has others. */
export interface TrackingKeyFields {
  originalDomain: string;
  userId: string;
  courseId: string;
  /** Of the package, for all its chapters. */
  loId: string;
}

/** A chapter of a SCORM package. The total time in its `cmiList` is only the time that has not been sent. */
export interface StoredSco extends ScoTracking {
  /** The total as the platform knows it. */
  originalTotalTime: string;
}

export interface TrackingRecord extends TrackingKeyFields {
  /** Of the version that the learner has downloaded. */
  resourceId: string;
  type: string;
  scormVersion?: string | undefined;
  tracks: {
    bookmark?: number;
    scoItems?: StoredSco[];
  };
  /** The first offline play since the last synchronisation; absent when there is nothing to send. */
  firstAttempt?: string | undefined;
  timestamp?: string | undefined;
  /** The latest report on each chapter, or on the object itself, that the platform has yet to take. */
  reports?: Record<string, string> | undefined;
  /** When the platform last took progress from this row, in milliseconds since 1970. */
  settledAt?: number | undefined;
  /** The furthest place of the film or the slides that the device knew before the latest of these reports. */
  furthestBefore?: number | undefined;
}

/** The asset screen's record. Its `thumbnail` is the downloaded copy. */
export interface AssetRecord extends Omit<AssetDetail, 'status'> {
  originalDomain: string;
  localPath: string;
}

export interface AssetStatusRecord {
  originalDomain: string;
  id: string;
  userId: string;
  /** "new" until the asset is opened offline, then "done". */
  status: 'new' | 'done';
  /** When the platform took note of it. */
  tracking?: string | undefined;
  /** The asset is gone; the row stays only until the platform has heard that it was opened. */
  removed?: boolean | undefined;
}

export interface LearnerKeyFields {
  originalDomain: string;
  userId: string;
}

interface LatestSearchRecord extends LearnerKeyFields {
  /** Oldest first. */
  latestSearch: string[];
}

interface AccountDeletionRequestDateRecord extends LearnerKeyFields {
  /** Days "DD/MM/YYYY" in the device's time zone, oldest first. */
  deletionRequestDate: string[];
}

export interface DbSchemas {
  [Names.COURSE_SCHEMA_NAME]: CourseRecord;
  [Names.COURSE_STATUS_SCHEMA_NAME]: CourseStatusRecord;
  [Names.ASSET_SCHEMA_NAME]: AssetRecord;
  [Names.ASSET_STATUS_SCHEMA_NAME]: AssetStatusRecord;
  [Names.COURSE_METADATA_DOWNLOAD_SCHEMA_NAME]: CourseMetadataRecord;
  [Names.ALIAS_SCHEMA_NAME]: AliasRecord;
  [Names.LMS_SCHEMA_NAME]: LmsRecord;
  [Names.RESOURCE_SCHEMA_NAME]: ResourceRecord;
  [Names.TRACKING_SCHEMA_NAME]: TrackingRecord;
  [Names.USER_SCHEMA_NAME]: UserRecord;
  [Names.TRANSLATION_LIST_SCHEMA_NAME]: TranslationListRecord;
  [Names.INTERACTIONS_SCHEMA_NAME]: object;
  [Names.LATEST_SEARCH]: LatestSearchRecord;
  [Names.ACCOUNT_DELETION_REQUEST_DATE]: AccountDeletionRequestDateRecord;
}
export type SchemaName = keyof DbSchemas;

export type StoredRow<Of extends SchemaName = SchemaName> = DbSchemas[Of] & { primaryKey: string };
