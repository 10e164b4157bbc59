type Id = number | string;
type Figure = number | string | null;

/** An empty one comes as a list. */
export type RawMap<Value> = Record<string, Value> | Value[] | null;

export interface RawQuizSettings {
  allow_answer_edit?: boolean;
  allow_backtracking?: boolean;
  allow_partial_submission?: boolean;
  request_all_answers?: boolean;
  hide_user_info?: boolean;
  max_attempts?: Figure;
  max_score?: Figure;
  pass_mark?: Figure;
  order_type?: Id;
  show_average_score?: boolean;
  show_final_score?: boolean;
  show_score_by_category?: boolean;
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
  show_results?: boolean;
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
  is_correct?: boolean | RawMap<boolean>;
  show_user_answers?: boolean;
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
