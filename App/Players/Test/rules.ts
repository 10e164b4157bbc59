import { t } from 'App/I18n/i18n';
import type { QuizOptions, QuizUserStatus } from 'App/Mappers/Quiz/records';
import type { QuizState } from 'App/Store/Quiz/slice';
import type { TimerEntry } from 'App/Store/Timer/slice';

export const QUIZ_TIMER = 'timer[quiz]';

const WARNING_SHARE = 0.8;

export const isRunningOut = (entry: TimerEntry | undefined): boolean =>
  !!entry && entry.timer / entry.threshold > WARNING_SHARE;

/** What the clock begins with; nothing where there is no limit. */
export const getSecondsLeft = ({ options, userStatus, questions }: QuizState): number | undefined => {
  if (options?.timeOption === 'PER_TEST' && options.timeLimit > 0)
    return options.timeLimit - (userStatus?.timeConsumed ?? 0);
  const limit = questions[0]?.timeLimit ?? 0;
  return options?.timeOption === 'PER_QUESTION' && limit > 0 ? limit : undefined;
};

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "5m 07s", "01h 5m 07s"; the hours count on beyond a day. */
export const formatSeconds = (seconds: number): string => {
  const hours = Math.floor(seconds / 3600);
  const rest = `${Math.floor(seconds / 60) % 60}m ${twoDigits(seconds % 60)}s`;
  return hours > 0 ? `${twoDigits(hours)}h ${rest}` : rest;
};

export const getTimeLimitText = (seconds: number): string => (seconds > 0 ? formatSeconds(seconds) : '00m 00s');

export const isLastPage = ({ currentPage, options }: QuizState): boolean =>
  currentPage + 1 >= (options?.pagesCount ?? 1);

/** Not to a question whose time is used up. */
export const mayGoBack = ({ currentPage, options, questions, expiredQuestions, isTimeUp }: QuizState): boolean => {
  const index = questions[0]?.index;
  if (currentPage === 0 || !options?.allowBacktracking || isTimeUp) return false;
  // A page of unknown kinds has no first question to go by.
  if (index === undefined) return !expiredQuestions.at(-1);
  return !!index && !expiredQuestions.includes(index - 1);
};

export const hasSavedAttempt = (options: QuizOptions, { status, completionStatus }: QuizUserStatus): boolean =>
  options.allowPartialSubmission && status === 'NOT_SUBMITTED' && completionStatus === 'ATTEMPTED';

/** Why the test cannot be taken again now. */
export const getRetakeBlock = (
  { maxAttempts }: QuizOptions,
  { attemptsConsumed, suspensionTime }: QuizUserStatus,
): string | undefined => {
  if (maxAttempts > 0 && attemptsConsumed >= maxAttempts) return t('standard.Maximum number of attempts reached!');
  if (!suspensionTime) return undefined;
  const unit = t(suspensionTime === 1 ? 'app5813.minute' : 'webapp.minutes');
  return `${t('mobile.Your test is suspended, You will be able to retake your test in')} ${suspensionTime} ${unit}`;
};
