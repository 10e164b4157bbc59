import type { Figure, Flag, Id } from '../answerFields';

export interface RawSubmissionFile {
  filename?: string | null;
  /** Without its scheme. In a new submission: the name under which the file was uploaded. */
  url?: string | null;
}

export interface RawSubmission {
  id: Id;
  name?: string | null;
  description?: string | null;
  submission_date?: string | null;
  status?: string;
  score?: Figure;
  files?: RawSubmissionFile[] | null;
  video_url?: string | null;
  evaluation_date?: string | null;
  evaluator_comment?: string | null;
  evaluation_file?: RawSubmissionFile | null;
  learner_reply?: string | null;
  evaluator?: {
    instructor_id?: Id | null;
    avatar_url?: string | null;
    firstname?: string | null;
    lastname?: string | null;
    email?: string | null;
  } | null;
}

/** The launch parameters of an assignment. */
export interface RawAssignment {
  instructions?: string | null;
  allow_multiple_uploads?: Flag;
  allow_resubmission?: Flag;
  allowed_max_file_size?: Figure;
  submissions?: RawSubmission[] | null;
}

/** What the track call takes: a new submission, or the reply to the evaluation of the one with this `id`. */
export interface RawAssignmentTrack {
  type: 'submission' | 'comment_reply';
  submission: {
    id?: string;
    name: string;
    description: string;
    files: RawSubmissionFile[];
    video_url: string;
    learner_reply: string;
  };
}
