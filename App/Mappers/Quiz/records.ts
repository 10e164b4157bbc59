export type QuizStatus = 'UNKNOWN' | 'INITIAL' | 'IN_PROGRESS' | 'REVIEW' | 'COMPLETED';

export type OrderType = 'SEQUENCE' | 'RANDOM' | 'RESTRICTED_SEQUENCE' | 'RANDOM_CATEGORY';

/** The settings of a test. */
export interface QuizOptions {
  pagesCount: number;
  questionsCount?: number | undefined;
  allowAnswerEdit: boolean;
  allowBacktracking: boolean;
  allowPartialSubmission: boolean;
  allAnswersMandatory: boolean;
  hideUserInfo: boolean;
  /** 0: unlimited. */
  maxAttempts: number;
  maxScore?: number | undefined;
  minScore?: number | undefined;
  orderType: OrderType;
  showAverageScore: boolean;
  showFinalScore: boolean;
  showScoreByCategory: boolean;
  /** Seconds for the whole test; 0: no limit. */
  timeLimit: number;
  timeOption: 'NONE' | 'PER_TEST' | 'PER_QUESTION';
  isProctoringEnabled: boolean;
}

/** The learner's standing in a test. */
export interface QuizUserStatus {
  status: 'SUBMITTED' | 'NOT_SUBMITTED';
  score?: number | undefined;
  maxScore?: number | undefined;
  averageUserScore?: number | undefined;
  evaluationStatus?: 'WAITING_EVALUATION' | 'EVALUATED' | undefined;
  completionStatus?: 'FAILED' | 'ATTEMPTED' | 'COMPLETED' | undefined;
  /** Minutes until the test may be taken again. */
  suspensionTime: number;
  /** Seconds. */
  timeConsumed: number;
  attemptsConsumed: number;
  /** HTML. */
  feedbackMessage: string;
  /** The answers may be reviewed. */
  showResult: boolean;
  scorePerCategory: { categoryName: string; questionsCount: string; score: string }[];
}

export interface QuizPlayParams {
  options: QuizOptions;
  userStatus: QuizUserStatus;
}

/** An answer: an option's id, a text or a file's name; or one for each option, pair or blank. */
export type QuestionUserStatus =
  | { type: 'choice' | 'inline_choice' | 'text_entry' | 'extended_text' | 'upload'; answer: string }
  | { type: 'choice_multiple'; answers: Record<string, boolean> }
  | {
      type: 'associate' | 'fill_in_the_blank';
      answers: Record<string, string>;
      answersWithResult?: Record<string, boolean>;
    };

/** A "title" is a heading between questions. */
export type QuestionKind = QuestionUserStatus['type'] | 'title';

/** The platform's verdict on the answer that it holds. Without it a review doesn't show that answer. */
export interface QuestionUserStatusReview {
  isCorrect?: boolean | undefined;
  /** Whether each pair of an "associate" question is right. */
  userAnswers?: Record<string, boolean>;
}

type Solution =
  | { type: 'choice' | 'inline_choice' | 'text_entry'; correctAnswer: string }
  | { type: 'choice_multiple'; correctAnswers: string[] }
  | { type: 'associate'; correctAnswers: Record<string, string> }
  | { type: 'fill_in_the_blank'; correctAnswers: Record<string, string[]> }
  | { type: 'extended_text' | 'upload' };

export type QuestionFeedback = Solution & {
  /** As the platform wrote it. */
  userScore?: string | undefined;
  /** The author's, in HTML, by option or blank. */
  comments: Record<string, string>;
  /** The author's on a short text. */
  comment: string;
};

/** A question as the platform has sent it. */
export interface QuestionResp {
  id: string;
  /** Its number in the test, from 1. */
  index: number;
  type: QuestionKind;
  /** HTML; blanks stand in it as "[answ 1]". */
  title: string;
  /** Seconds; 0: no limit. */
  timeLimit: number;
  additionalInfo: { answers: { id: string; text: string }[]; associations: { id: string; title: string }[] };
  /** The answer that the platform holds. */
  userStatus?: QuestionUserStatus | undefined;
  userStatusReview?: QuestionUserStatusReview | undefined;
  feedback?: QuestionFeedback | undefined;
}

/** The learner's answer to a question. */
export interface QuestionReq {
  id: string;
  userStatus: QuestionUserStatus;
}

/** The id of an option that came without one. */
export const NO_ANSWER_ID = '';
/** The id of the association that stands for none. */
export const NO_ASSOCIATION_ID = '-1';

export interface QuizAcknowledge {
  /** Where the attempt stands, from 1. */
  pageNumber?: number | undefined;
  /** Absent when none came; empty when all were of kinds that the client doesn't know. */
  questions?: QuestionResp[] | undefined;
  userStatus?: QuizUserStatus | undefined;
}

export type QuizTrackAction =
  | { action: 'start' | 'continue' | 'review' }
  | {
      action: 'next' | 'prev' | 'submit' | 'time_elapsed_submit' | 'submit_partial' | 'time_enabled_force_exit';
      /** The questions of the page that is left. */
      page: readonly QuestionResp[];
      questions: readonly QuestionReq[];
    };
