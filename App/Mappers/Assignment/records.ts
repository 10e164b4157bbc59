export interface SubmissionFile {
  filename: string;
  /** Without its scheme. */
  url: string;
}

export interface Author {
  firstname: string;
  lastname: string;
  /** The mail address of somebody without a name. */
  fullname: string;
  avatar?: string;
}

/** A text that the platform leaves out is empty; dates are in UTC. */
export interface AssignmentSubmission {
  id: string;
  name: string;
  description: string;
  submissionDate: string;
  status: 'waiting' | 'passed' | 'failed';
  /** Out of 100. */
  score?: number;
  files: SubmissionFile[];
  /** The link that was handed in in place of files. */
  videoUrl: string;
  evaluator?: Author;
  evaluationDate: string;
  /** HTML. */
  evaluatorComment: string;
  evaluationFile?: SubmissionFile;
  learnerReply: string;
}

export interface AssignmentItem {
  /** HTML. */
  instructions: string;
  allowResubmission: boolean;
  allowMultipleUploads: boolean;
  /** The newest first. */
  submissions: AssignmentSubmission[];
}

/** What the learner hands in: a link, or files by the names under which they were uploaded. */
export interface NewSubmission {
  name: string;
  description: string;
  videoUrl?: string;
  fileNames?: readonly string[];
}
