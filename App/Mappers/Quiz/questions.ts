/*
 * Turns one raw question into the client's QuestionResp. toQuestion settles the kind first, and
 * that kind then picks the branch that reads the stored answer, the review and the feedback. The
 * steps depend on each other: the option ids come from the additional info and complete a multiple
 * choice answer, and whether an answer was found decides if most kinds get a review.
 */
import {
  type Flag,
  toFlag,
  toList,
  toNumber,
  toOptionalFlag,
  toOptionalId,
  toOptionalRecord,
  toText,
  toWords,
} from '../answerFields';
import type { RawMap, RawQuestion, RawQuestionFeedback, RawQuestionStatus } from './answer';
import {
  NO_ANSWER_ID,
  NO_ASSOCIATION_ID,
  type QuestionFeedback,
  type QuestionKind,
  type QuestionResp,
  type QuestionUserStatus,
  type QuestionUserStatusReview,
} from './records';

/**
 * toQuestion drops a question whose type isn't listed here. The compiler doesn't demand
 * completeness, so a kind added to QuestionKind must be added here too.
 */
const kinds: readonly QuestionKind[] = [
  'choice',
  'choice_multiple',
  'text_entry',
  'extended_text',
  'inline_choice',
  'associate',
  'upload',
  'fill_in_the_blank',
  'title',
];

/**
 * A flag, null or undefined in place of the map gives an empty object. An array is read by
 * position: ['a', 'b'] has the keys "0" and "1".
 */
const toMap = <Raw, Value>(raw: RawMap<Raw> | Flag | undefined, toValue: (value: Raw) => Value) => {
  const entries = raw && typeof raw === 'object' ? Object.entries<Raw>(raw) : [];
  return Object.fromEntries(entries.map(([key, value]) => [key, toValue(value)]));
};

/**
 * `??` replaces only a missing id, so an association with the id 0 keeps "0" and isn't taken for
 * the one that stands for none.
 */
const toAdditionalInfo = (raw: RawQuestion['additional_info']): QuestionResp['additionalInfo'] => ({
  answers: toList(raw?.answers).map(({ id_answer, text }) => ({
    id: toOptionalId(id_answer) ?? NO_ANSWER_ID,
    text: toWords(text),
  })),
  associations: toList(raw?.associations).map(({ id, title }) => ({
    id: String(id ?? NO_ASSOCIATION_ID),
    title: toWords(title),
  })),
});

/**
 * Undefined means that no answer is held, and toQuestion passes that on to toReview. Empty texts
 * and missing ids count as no answer.
 */
const toStoredAnswer = (
  type: QuestionKind,
  { id_answer, id_answers, answer, is_correct }: RawQuestionStatus,
  optionIds: readonly string[],
): QuestionUserStatus | undefined => {
  if (type === 'title') return undefined;
  const choice = toOptionalId(id_answer);
  if (type === 'choice' || type === 'inline_choice') return choice ? { type, answer: choice } : undefined;
  if (type === 'text_entry' || type === 'extended_text' || type === 'upload')
    return answer ? { type, answer: String(answer) } : undefined;
  if (!id_answers) return undefined;
  if (type === 'associate') return { type, answers: toMap(id_answers, toText) };
  if (type === 'fill_in_the_blank')
    return { type, answers: toMap(id_answers, toText), answersWithResult: toMap(is_correct, toFlag) };
  const ticked = toList(id_answers).map(toText);
  // Every option gets an entry: options 1, 2 and 3 with 2 ticked give false, true, false. A ticked
  // id that isn't among the options is still added as true. Both lists hold text, which `includes`
  // needs for its strict comparison.
  return { type, answers: Object.fromEntries([...optionIds, ...ticked].map((id) => [id, ticked.includes(id)])) };
};

const toReview = (
  type: QuestionKind,
  { is_correct, show_user_answers }: RawQuestionStatus,
  isAnswered: boolean,
): QuestionUserStatusReview | undefined => {
  // These two kinds come before the test for an answer, so show_user_answers alone decides. An
  // empty object isn't the same as undefined: it lets the answer be shown without a verdict.
  if (type === 'upload' || type === 'fill_in_the_blank') return toFlag(show_user_answers) ? {} : undefined;
  if (!isAnswered) return undefined;
  if (type === 'extended_text') return {};
  if (type === 'choice_multiple' || type === 'associate')
    return is_correct ? { userAnswers: toMap(is_correct, toFlag) } : undefined;
  if (is_correct === undefined) return undefined;
  return { isCorrect: toOptionalFlag(is_correct) };
};

const toFeedback = (type: QuestionKind, raw: RawQuestionFeedback): QuestionFeedback | undefined => {
  const { correct_answer, correct_answers } = raw;
  const common = {
    userScore: raw.user_score ? toText(raw.user_score) : undefined,
    comments: toMap(raw.comments, toText),
    comment: toText(raw.comment),
  };
  if (type === 'title') return undefined;
  if (type === 'extended_text' || type === 'upload') return { ...common, type };
  if (type === 'choice_multiple') return { ...common, type, correctAnswers: toList(correct_answers).map(toText) };
  if (type === 'associate') return { ...common, type, correctAnswers: toMap(correct_answers, toText) };
  // Catches 'choice', 'inline_choice' and 'text_entry' together. Only 'fill_in_the_blank' gets
  // past this line.
  if (type !== 'fill_in_the_blank') return { ...common, type, correctAnswer: toText(correct_answer) };
  if (!correct_answers) return undefined;
  // Each blank may accept several texts, parted by commas: "red,blue" becomes ['red', 'blue'].
  // Blanks around a comma stay in the texts.
  return { ...common, type, correctAnswers: toMap(correct_answers, (texts) => toText(texts).split(',')) };
};

/** Nothing for a kind that the client doesn't know. */
export const toQuestion = (raw: RawQuestion): QuestionResp | undefined => {
  const type = kinds.find((kind) => kind === raw.type);
  if (!type) return undefined;
  const additionalInfo = toAdditionalInfo(raw.additional_info);
  // The empty object lets the helpers take a missing status apart; it leads to no answer and no
  // review.
  const status = raw.user_status ?? {};
  const optionIds = additionalInfo.answers.map(({ id }) => id);
  const userStatus = toStoredAnswer(type, status, optionIds);
  return {
    id: toText(raw.question),
    index: toNumber(raw.question_index),
    type,
    title: toText(raw.title),
    timeLimit: toNumber(raw.time_limit),
    additionalInfo,
    userStatus,
    userStatusReview: toReview(type, status, !!userStatus),
    feedback: toOptionalRecord(raw.feedback, (feedback) => toFeedback(type, feedback)),
  };
};
