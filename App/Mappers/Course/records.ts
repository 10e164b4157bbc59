import type { CardType } from 'App/Utils/Constants/CardType';
import type * as Words from 'App/Utils/Constants/courses';

import type { CourseInstructor, CourseSession } from './sessionRecords';

// Plain data throughout: a downloaded course is stored as it is. Dates are the platform's "2026-12-24 18:00:00".

export interface CourseEnterStatus {
  /** An `EnterStatus` word, as the platform sent it. */
  status: string;
  price?: number | undefined;
  subscription?: { actived: boolean };
}

/** A learning object or a folder. */
export interface CourseTreeNode {
  /** A chapter of a SCORM package is "12:3": the package's id and its own. */
  loId: string;
  resourceId: string;
  name: string;
  /** HTML. */
  description: string;
  shortDescription?: string | undefined;
  type: string;
  thumbnail?: string | undefined;
  /** A `LOStatus` word, another word of the platform, or empty. */
  status: string;
  isFolder: boolean;
  isEndObject: boolean;
  locked: boolean;
  /** False for what its author has switched off for phones. */
  playable: boolean;
  children: CourseTreeNode[];
}

/** A fact about the course that the company has added; not a question of the enrolment. */
export interface CourseAdditionalField {
  id: string;
  type: 'textfield' | 'dropdown' | 'textarea' | 'date' | 'accrediframe';
  title: string;
  value: string;
  visibleToUser: boolean;
}

export type EnrollmentPolicy =
  | typeof Words.ADMIN_ENROLLED
  | typeof Words.MODERATOR_ENROLLED
  | typeof Words.FREE_ENROLLED;

/** A course of the platform, or one of a marketplace that the platform has yet to import. */
export interface CourseExtended {
  _type: typeof CardType.COURSE;
  courseId: string;
  marketplaceId?: string | undefined;
  /** "elearning", "classroom", "webinar", or a kind that the client doesn't know. */
  type: string;
  name: string;
  description: string;
  descriptionHTML: string;
  language: string;
  thumbnail: string;
  backgroundImage: { url: string; aspectRatio?: string | undefined };
  tags?: string[];
  instructors: CourseInstructor[];
  additionalFields: CourseAdditionalField[];
  tree: CourseTreeNode[];
  learningPlans: string[];

  // The learner's progress
  status: string;
  completionDate?: string | undefined;
  completionCertificate?: string | undefined;
  ratingOption: string;
  currentRating?: number | undefined;
  /** The learner has rated. */
  isRating: boolean;

  // Who may enter
  enterStatus: CourseEnterStatus;
  /** Of the course's first learning plan. */
  lpEnterStatus?: CourseEnterStatus | undefined;
  canEnter: boolean;
  /** Absent when nothing keeps the learner out; never empty. */
  canEnterReason?: string | undefined;
  enrolled?: boolean | undefined;
  enrollmentPolicy: EnrollmentPolicy | '';
  canSelfUnenroll: boolean;
  /** The platform lets the learner in although the dates have passed. */
  inSoftDeadline: boolean;
  courseDateStart?: string | undefined;
  courseDateEnd?: string | undefined;
  enrollmentDateStart?: string | undefined;
  enrollmentDateEnd?: string | undefined;
  deadline?: string | undefined;

  price: number;
  affiliatePrice?: number | undefined;
  onSale: boolean;

  hasESignatureEnabled: boolean;
  /** "signed", "locked" or another word. */
  esignatureStatus?: string | undefined;
  esignatureTitle?: string | undefined;
  esignatureDescription?: string | undefined;

  sessions: CourseSession[];
  /** Free seats by session id. */
  availableSeats: Record<string, number>;
  allowOverbooking: boolean;
  canSessionSelfUnenroll: boolean;
  canSessionChange: boolean;
}

export interface CourseRating {
  /** Whole stars. */
  averageRating: number | undefined;
}

/** What the platform knows of the learner's progress, after the device has sent its own. */
export interface CourseTrackingSnapshot {
  course: { status: string; completionDate?: string | undefined };
  chapters: { loId: string; status: string; trackings?: { bookmark?: unknown; cmi?: unknown } | undefined }[];
}

export type CourseWidget = { id: string; position: number } & (
  | { type: typeof Words.COURSE_COMMENT_WIDGET; title: string; forumId: string }
  | {
      type:
        | typeof Words.COURSE_QUESTIONS_ANSWERS_WIDGET
        | typeof Words.COURSE_VIRTUAL_LAB
        | typeof Words.COURSE_FILE_REPOSITORY_WIDGET;
    }
);

/** A question that the learner answers when enrolling in a course or a learning plan. */
export interface AdditionalEnrollmentField {
  id: string;
  /** "1" a date, "2" a list to choose from, "3" one line, "4" free text. */
  type: string;
  title: string;
  mandatory: boolean;
  options: { key: string; value: string }[];
  sequence: number;
}

export interface AdditionalEnrollmentFields {
  items: AdditionalEnrollmentField[];
}

/** Field id to the learner's answer. */
export type EnrollmentAnswers = Record<string, unknown>;

export interface EnrollCourseResponse {
  /** Absent when the platform has refused. */
  enrolled?: { userId: string; courseId: string; waiting: boolean } | undefined;
  errors: unknown;
}
