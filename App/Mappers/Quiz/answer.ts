import type { Figure, Flag, Id } from '../answerFields';

/** An empty one comes as a list. */
export type RawMap<Value> = Record<string, Value> | Value[] | null;

export interface RawQuizSettings {
  allow_answer_edit?: Flag;
  allow_backtracking?: Flag;
  allow_partial_submission?: Flag;
  request_all_answers?: Flag;
  hide_user_info?: Flag;
  max_attempts?: Figure;
  max_score?: Figure;
  pass_mark?: Figure;
  order_type?: Figure;
  show_average_score?: Flag;
  show_final_score?: Flag;
  show_score_by_category?: Flag;
  time_limit?: Figure;
  time_option?: string;
}

export interface RawQuizUserStatus {
  status?: string;
  score?: Figure;
  max_score?: Figure;
  average_user_score?: Figure;
  evaluation_status?: string | null;
  completion_status?: string | null;
  suspension_time?: Figure;
  time_consumed?: Figure;
  attempts_consumed?: Figure;
  feedback_message?: string | null;
  show_results?: Flag;
  score_per_category?: { category_name?: string; questions_count?: Figure; score?: Figure }[] | null;
}

export interface RawQuizLaunchParams {
  pages_count?: Figure;
  questions_count?: Figure;
  proctoring?: unknown;
  settings?: RawQuizSettings;
  user_status?: RawQuizUserStatus;
}

export interface RawQuestionStatus {
  id_answer?: Id | null;
  /** A list of options, or a map from an option or a blank to its answer. */
  id_answers?: RawMap<Id>;
  answer?: Id | false | null;
  is_correct?: Flag | RawMap<Flag>;
  show_user_answers?: Flag;
}

export interface RawQuestionFeedback {
  user_score?: Figure;
  correct_answer?: Id | null;
  /** The texts that a blank accepts are joined by commas. */
  correct_answers?: RawMap<Id>;
  comment?: string | null;
  comments?: RawMap<string>;
}

export interface RawQuestion {
  question: Id;
  question_index?: Figure;
  type: string;
  title?: string;
  category?: string;
  time_limit?: Figure;
  additional_info?: {
    answers?: { id_answer?: Id | null; text?: string }[];
    associations?: { id: Id | null; title?: string }[];
  } | null;
  user_status?: RawQuestionStatus | null;
  feedback?: RawQuestionFeedback | null;
}

export interface RawQuizAcknowledge {
  page_number?: Figure;
  questions?: RawQuestion[] | null;
  user_status?: RawQuizUserStatus | null;
}
