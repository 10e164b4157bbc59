import type { QuestionResp } from 'App/Mappers/Quiz/records';

export type AnswerStatus = 'CORRECT' | 'ERROR' | 'WAITING' | 'PARTIALLY_CORRECT';

const getScore = ({ feedback }: QuestionResp) => Number.parseFloat(feedback?.userScore ?? '0');

/** The platform may leave parts without a verdict; only a wrong one counts against the learner. */
const judgeParts = (results: Record<string, boolean> = {}): AnswerStatus => {
  const verdicts = Object.values(results);
  if (!verdicts.includes(true)) return 'ERROR';
  return verdicts.includes(false) ? 'PARTIALLY_CORRECT' : 'CORRECT';
};

const judgeTicks = (answers: Record<string, boolean>, correctAnswers: string[], score: number): AnswerStatus => {
  const ticked = Object.keys(answers).filter((id) => answers[id]);
  const hits = ticked.filter((id) => correctAnswers.includes(id)).length;
  if (hits === correctAnswers.length && hits === ticked.length) return 'CORRECT';
  if (hits > 0) return 'PARTIALLY_CORRECT';
  return score > 0 ? 'CORRECT' : 'ERROR';
};

/** How a reviewed question came out. Nothing where the platform keeps its correction back. */
export const getAnswerStatus = (question: QuestionResp, isEvaluated: boolean): AnswerStatus | undefined => {
  const { type, userStatus, userStatusReview, feedback } = question;
  if (type === 'title') return undefined;
  if (type === 'extended_text' || type === 'upload') {
    if (!feedback) return undefined;
    if (!isEvaluated || Number.isNaN(getScore(question))) return 'WAITING';
    return getScore(question) > 0 ? 'CORRECT' : 'ERROR';
  }
  if (!userStatus) return 'ERROR';
  if ('answer' in userStatus) {
    const isCorrect = userStatusReview?.isCorrect;
    if (isCorrect === undefined) return undefined;
    return isCorrect ? 'CORRECT' : 'ERROR';
  }
  if (!feedback) return undefined;
  if (userStatus.type !== 'choice_multiple')
    return judgeParts(type === 'associate' ? userStatusReview?.userAnswers : userStatus.answersWithResult);
  const correctAnswers = feedback.type === 'choice_multiple' ? feedback.correctAnswers : [];
  return judgeTicks(userStatus.answers, correctAnswers, getScore(question));
};
