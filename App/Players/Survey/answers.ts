import type { SurveyPage, SurveyQuestion } from 'App/Mappers/LearningObject/surveys';

/** An answer in the form in which the platform takes it. */
export interface SurveyAnswer {
  answer?: string;
  /** The ticked options, or the point of the scale by statement. */
  answers?: Record<string, true | string | number>;
  multi_choice?: true;
  free_text?: true;
  linker_scale?: true;
  linkerScaleQuestions?: { idScaleItem: string; label: string }[];
}

/** By the id of the question. */
export type SurveyAnswers = Readonly<Record<string, SurveyAnswer>>;

/** The id of the option that stands for no answer in a drop-down list. */
export const EMPTY_OPTION = 'null';

export const getOptions = ({ additionalInfo: info }: SurveyQuestion) =>
  (info.singleChoiceAdditionalInfo ?? info.multiChoiceAdditionalInfo ?? info.inlineChoiceAdditionalInfo)?.answers ?? [];

export const getScale = ({ additionalInfo }: SurveyQuestion) =>
  additionalInfo.linkerScaleChoiceAdditionalInfo ?? { questions: [], questionScale: [] };

/** Not a title, a kind that the client doesn't know, or a question with nothing to choose from. */
export const isAnswerable = (question: SurveyQuestion): boolean => {
  const { questions, questionScale } = getScale(question);
  return (
    question.type === 'extended_text' || getOptions(question).length > 0 || questions.length * questionScale.length > 0
  );
};

export const toTicks = (ids: readonly string[]): SurveyAnswer => ({
  multi_choice: true,
  answers: Object.fromEntries(ids.map((id) => [id, true])),
});

/** What the learner has answered on an earlier visit. */
export const getStoredAnswer = ({ userStatus: stored }: SurveyQuestion): SurveyAnswer | undefined => {
  const { multiChoiceUserStatus, freeTextUserStatus, linkerScaleUserStatus } = stored;
  if (multiChoiceUserStatus) return toTicks(multiChoiceUserStatus.idAnswers);
  if (freeTextUserStatus) return { free_text: true, answer: freeTextUserStatus.answer || undefined };
  if (linkerScaleUserStatus) {
    const { answers } = linkerScaleUserStatus;
    return Object.keys(answers).length > 0 ? { answers } : {};
  }
  const answer = (stored.singleChoiceUserStatus ?? stored.inlineChoiceUserStatus)?.idAnswer;
  return answer ? { answer } : undefined;
};

const isAnswered = (question: SurveyQuestion, { answer = '', answers = {} }: SurveyAnswer = {}) => {
  if (question.type === 'likert_scale')
    return getScale(question).questions.every(({ idScaleItem }) => answers[idScaleItem]);
  if (question.type === 'choice_multiple') return Object.keys(answers).length > 0;
  return answer.trim() !== '' && !(question.type === 'inline_choice' && answer === EMPTY_OPTION);
};

/** The mandatory questions of a page that have no answer. One that was emptied has none, whatever is stored. */
export const getMissingAnswers = (page: SurveyPage | undefined, given: SurveyAnswers): string[] =>
  (page?.surveyQuestions ?? [])
    .filter((question) => question.isMandatory && isAnswerable(question))
    .filter((question) => !isAnswered(question, given[question.idQuestion] ?? getStoredAnswer(question)))
    .map(({ idQuestion }) => idQuestion);

/** A submission carries every answer, also those of earlier visits. */
export const mergeUserStatusWithCurrentTrack = (pages: readonly SurveyPage[], given: SurveyAnswers): SurveyAnswers => {
  const stored = pages
    .flatMap(({ surveyQuestions }) => surveyQuestions)
    .flatMap((question) => {
      const answer = getStoredAnswer(question);
      return answer ? [[question.idQuestion, answer] as const] : [];
    });
  return { ...Object.fromEntries(stored), ...given };
};

export const toTrackQuestions = (answers: SurveyAnswers) =>
  Object.fromEntries(Object.entries(answers).map(([id, answer]) => [id, { user_status: answer }]));
