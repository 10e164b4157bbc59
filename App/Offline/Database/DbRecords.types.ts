import type { Bootstrap } from 'App/Mappers/Bootstrap/records';
import type { User } from 'App/Mappers/Session/records';
import type { TranslationRow } from 'App/Mappers/Translations/mappers';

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

/** The course screen's record with what the database itself reads of it. Status and locks are per user: `CourseStatusRecord`. */
export interface CourseRecord {
  originalDomain: string;
  courseId: string;
  /** The downloaded copy. */
  thumbnail?: string | undefined;
  backgroundImage?: { url?: string | undefined } | undefined;
  tree: object[];
  [field: string]: unknown;
}

export interface CourseStatusRecord {
  originalDomain: string;
  courseId: string;
  userId: string;
  status: string;
  canEnter: boolean;
  esignatureStatus?: string | undefined;
  /** Every node of the course, folders too, parents before their children. */
  tree: { loId: string; locked: boolean; status: string }[];
  /** Offline study times, oldest first; one that still runs ends when it started. */
  sessions: { loId: string; startAt: string; endAt: string }[];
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
  scoItems?: { scoId: string; launchUrl: string; masteryScore?: number; requirements: string[] }[];
  deepLinkPlay?: string;
}

export interface ResourceRecord {
  originalDomain: string;
  resourceId: string;
  /** The learning object's type word. */
  type: string;
  metadata: ResourceMetadata;
}

export interface TrackingKeyFields {
  originalDomain: string;
  resourceId: string;
  type: string;
  userId: string;
}

export interface TrackingRecord extends TrackingKeyFields {
  tracks: {
    bookmark?: number;
    scoItems?: { scoId: string; cmiList: { key: string; value: string }[]; originalTotalTime: string }[];
  };
  /** The first offline play since the last synchronisation; absent when there is nothing to send. */
  firstAttempt?: string | undefined;
  timestamp?: string | undefined;
}

/** The asset screen's record with what the database itself reads of it. */
export interface AssetRecord {
  originalDomain: string;
  id: string;
  thumbnail?: string | undefined;
  /** The downloaded file. */
  localPath: string;
  [field: string]: unknown;
}

export interface AssetStatusRecord {
  originalDomain: string;
  id: string;
  userId: string;
  /** "new" until the asset is opened offline, then "done". */
  status: string;
  /** When the platform took note of it. */
  tracking?: string | undefined;
}

export interface LearnerKeyFields {
  originalDomain: string;
  userId: string;
}

export interface LatestSearchRecord extends LearnerKeyFields {
  /** Oldest first. */
  latestSearch: string[];
}

export interface AccountDeletionRequestDateRecord extends LearnerKeyFields {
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
