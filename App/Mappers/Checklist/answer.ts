import type { Figure, Flag, Id } from '../answerFields';

type Text = string | null;

export interface RawChecklistUser {
  id: Id;
  username?: Text;
  firstname?: Text;
  lastname?: Text;
  email?: Text;
  avatar?: Text;
}

export interface RawChecklistAttempt {
  status?: string;
  submission_date?: Text;
  approval_date?: Text;
  message?: Text;
}

export interface RawChecklistApproval {
  type?: string;
  approver?: RawChecklistUser | null;
  /** In lists and launch parameters; an empty list before the first. */
  last_attempt?: RawChecklistAttempt | [] | null;
  /** In the answer for one checklist, the newest first. */
  attempts?: RawChecklistAttempt[] | null;
}

/** A checklist that is assigned to somebody. Launch parameters carry one without `evaluated`. */
export interface RawChecklistAssignment {
  id: Id;
  status?: string;
  evaluation_type?: string;
  start_date?: Text;
  end_date?: Text;
  completion_date?: Text;
  score?: Figure;
  checklist?: {
    id: Id;
    title?: Text;
    code?: Text;
    description?: Text;
    enable_notes?: Flag;
    pass_fail?: Flag;
  };
  evaluated?: RawChecklistUser | null;
  evaluator?: RawChecklistUser | null;
  based_on_course?: Flag;
  course_schedule?: { course_id: Id; course_name?: Text; lo_id: Id; lo_name?: Text } | null;
  approval?: RawChecklistApproval | null;
}

export type RawChecklistAnswer = string | number | Id[] | null;

export interface RawChecklistQuestion {
  id: Id;
  title?: Text;
  answer_type?: string;
  options?: { id: Id; title?: Text }[] | null;
  answer?: RawChecklistAnswer;
  answer_note?: Text;
}

export interface RawChecklistDetail extends RawChecklistAssignment {
  readonly?: Flag;
  /** The one name in camel case. */
  questionGroups?: {
    id: Id;
    title?: Text;
    description?: Text;
    show_title?: Flag;
    questions?: RawChecklistQuestion[];
  }[];
}

export interface RawMyChecklists {
  items?: RawChecklistAssignment[];
  total_count?: Figure;
}

/** What a save sends. */
export interface RawChecklistAnswers {
  sent: boolean;
  score?: Figure;
  questions: { id: string; answer: RawChecklistAnswer; answer_note?: Text }[];
}
