import type { AssetDetail } from '../Asset/records';
import type { CourseExtended } from '../Course/records';

/** The platform calls SCORM 2004 "1.3". */
export const ScormVersion = { SCORM_12: '1.2', SCORM_2004: '1.3' } as const;

/** A chapter of a SCORM package. */
export interface ScoItem {
  scoId: string;
  /** Its first page, as an address relative to the package's folder. */
  launchUrl: string;
  requirements: string[];
  /** 0 when there is none. */
  masteryScore: number;
}

/** An element of the SCORM run-time data, such as "cmi.core.lesson_status". */
export interface CmiItem {
  key: string;
  value: string;
}

export interface ScoTracking {
  scoId: string;
  cmiList: CmiItem[];
}

export interface DownloadMetadata {
  /** The names of a deck's pictures. */
  presentationOrder: string[];
  /** Ids of the objects that must be completed first. */
  prerequisites: string[];
  seekMode?: string | undefined;
  /** Of an object that another app downloads and plays. */
  external?: { deepLinkPlay?: string | undefined; deepLinkDownload?: string | undefined } | undefined;
  scormVersion?: string | undefined;
  scoItems: ScoItem[];
}

export interface DownloadCourseObject {
  /** Without a chapter's part. */
  id: string;
  type: string;
  /** Empty when the platform names none. */
  resourceId: string;
  /** The address of its zip file. */
  path?: string | undefined;
  metadata: DownloadMetadata;
  /** The learner's progress as the platform knew it. */
  tracking: { bookmark: number; scoItems: ScoTracking[] };
}

/** What the platform has packed of a course, or of one of its objects. */
export interface DownloadCourse {
  /** Bytes. */
  totalSize: number;
  /** "completed" once the packages can be fetched. */
  jobStatus: string;
  los: DownloadCourseObject[];
}

// The cards of what is on the device. Their pictures are files, or empty.

/** The status is empty when the device knows none. */
export type DownloadedCourse = Pick<
  CourseExtended,
  '_type' | 'courseId' | 'name' | 'thumbnail' | 'type' | 'status' | 'language' | 'currentRating'
>;

export type DownloadedAsset = Pick<
  AssetDetail,
  '_type' | 'id' | 'title' | 'thumbnail' | 'type' | 'owner' | 'rating' | 'viewsCounter'
>;
