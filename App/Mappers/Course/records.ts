/** What the store reads of a course; the mapper of courses brings the other fields. */
export interface CourseExtended {
  isRating?: boolean;
  currentRating?: number;
  sessions?: object[];
}

export interface AdditionalEnrollmentFields {
  items: object[];
}

/** Field id to the learner's answer. */
export type EnrollmentAnswers = Record<string, unknown>;

export interface EnrollCourseResponse {
  enrolled?: { userId: string; courseId: string; waiting: boolean };
  errors: unknown;
}

export interface EventRecording {
  type: string;
  url: string;
}

/** A learning object that a question can be about. */
export interface AssignableContent {
  parentId: string;
  itemId: string;
  selected: boolean;
  title: string;
  subTitle: string;
}

export interface MarkOutdatedResult {
  success: boolean;
  alreadyMarked: boolean;
}
