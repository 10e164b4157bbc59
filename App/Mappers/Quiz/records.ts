export type QuizStatus = 'UNKNOWN' | 'INITIAL' | 'IN_PROGRESS' | 'REVIEW' | 'COMPLETED';

/** The settings of a test; the mapper of tests names the fields. */
export type QuizOptions = object;
export type QuizQuestion = object;

/** What the store reads of the learner's standing; the mapper of tests brings the other fields. */
export interface QuizUserStatus {
  status: string;
  /** Seconds. */
  timeConsumed?: number;
}

/** The learner's answer to a question, in the form of its kind. */
export interface QuizAnswer {
  id: string;
  userStatus?: object;
}

export interface QuizUploadFile {
  id: string;
  name: string;
  uri: string;
  mimeType: string;
  status?: string;
  presignedFilename?: string;
}
