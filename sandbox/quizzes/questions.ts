import type { RawQuestion, RawQuestionFeedback, RawQuestionStatus } from 'App/Mappers/Quiz/answer';

import { Refusal } from '../answers';
import type { Draft } from './papers';

export interface Question extends Draft {
  id: number;
  /** Its number in the test, from 1. */
  index: number;
}

/** An answer, by option, pair or blank; the one text or choice of the other kinds stands under "answer". */
export type Given = Record<string, string>;

/** An answer as a client sends it. */
export interface Sent {
  answer?: unknown;
  answers?: Record<string, unknown>;
}

export const POINTS = 2;

const inOnePiece = ['choice', 'inline_choice', 'text_entry', 'extended_text', 'upload'];
const inParts = ['choice_multiple', 'associate', 'fill_in_the_blank'];

/** Titles, and kinds that only the desktop can show, neither count nor must be answered. */
export const isAnswerable = ({ type }: Draft): boolean => [...inOnePiece, ...inParts].includes(type);

export const isGradedByHand = ({ type }: Draft): boolean => type === 'extended_text' || type === 'upload';

const getOptions = ({ id, options, pairs = [] }: Question) =>
  (options ?? pairs.map(([left]) => left)).map((text, place) => ({
    id: id * 100 + place + 1,
    text: text.replace(/^\*/, ''),
    isRight: text.startsWith('*'),
  }));

const getPartners = ({ id, pairs = [] }: Question) =>
  pairs.map(([, title], place) => ({ id: id * 100 + place + 51, title }));

/** What is accepted under each key of an answer. */
const getSolution = (question: Question): Record<string, string> => {
  const { type, accepted = [] } = question;
  const options = getOptions(question);
  const right = options.filter(({ isRight }) => isRight).map(({ id }) => String(id));
  if (type === 'choice_multiple') return Object.fromEntries(right.map((id) => [id, id]));
  if (type === 'fill_in_the_blank') return Object.fromEntries(accepted.map((texts, at) => [`[answ ${at + 1}]`, texts]));
  if (type !== 'associate') return { answer: right[0] ?? accepted[0] ?? '' };
  const partners = getPartners(question);
  return Object.fromEntries(options.map(({ id }, place) => [id, String(partners[place]?.id)]));
};

const refuse = ({ id }: Question): never => {
  throw new Refusal(400, `The answer does not fit question ${id}`, 1014);
};

/** Empty for a question that was left open. An answer in another kind's form, or with a foreign id, is refused. */
export const readAnswer = (question: Question, { answer, answers }: Sent): Given => {
  const { type } = question;
  const optionIds = getOptions(question).map(({ id }) => String(id));
  if (inOnePiece.includes(type)) {
    if (Object.keys(answers ?? {}).length > 0) refuse(question);
    if (typeof answer !== 'string' || answer === '' || (type === 'inline_choice' && answer === '0')) return {};
    return optionIds.length > 0 && !optionIds.includes(answer) ? refuse(question) : { answer };
  }
  const keys = type === 'choice_multiple' ? optionIds : Object.keys(getSolution(question));
  const partnerIds = new Set(getPartners(question).map(({ id }) => String(id)));
  const entries = Object.entries(answers ?? refuse(question)).flatMap(([key, value]) => {
    if (!keys.includes(key) || typeof value !== (type === 'choice_multiple' ? 'boolean' : 'string')) refuse(question);
    if (type === 'choice_multiple') return value ? [[key, key]] : [];
    if (value === (type === 'associate' ? '0' : '')) return [];
    return type === 'associate' && !partnerIds.has(String(value)) ? refuse(question) : [[key, value]];
  });
  return Object.fromEntries(entries);
};

const judge = (question: Question, given: Given): Record<string, boolean> => {
  const solution = getSolution(question);
  const isRight = (key: string) => solution[key]?.split(',').includes(given[key]?.trim().toLowerCase() ?? '') ?? false;
  const keys = Object.keys(question.type === 'choice_multiple' ? given : solution);
  return Object.fromEntries(keys.map((key) => [key, isRight(key)]));
};

/** Every right part earns its share, and a wrong tick costs one. The instructor rewards whatever was handed in. */
export const getScore = (question: Question, given: Given = {}): number => {
  if (isGradedByHand(question)) return given.answer ? POINTS : 0;
  const verdicts = Object.values(judge(question, given));
  const right = verdicts.filter(Boolean).length;
  const earned = question.type === 'choice_multiple' ? Math.max(0, 2 * right - verdicts.length) : right;
  return Math.round((10 * POINTS * earned) / Object.keys(getSolution(question)).length) / 10;
};

const toStatus = ({ type, options }: Question, given: Given): RawQuestionStatus => {
  if (type === 'choice_multiple') return { id_answers: Object.keys(given).map(Number) };
  if (inParts.includes(type)) return { id_answers: given };
  return options ? { id_answer: Number(given.answer) } : { answer: given.answer };
};

export const toRawQuestion = (question: Question, given: Given | undefined): RawQuestion => {
  const { id, index, type, title, category, seconds = 0 } = question;
  const answers = getOptions(question).map((option) => ({ id_answer: option.id, text: option.text }));
  const partners = getPartners(question).sort((one, other) => one.title.localeCompare(other.title));
  return {
    question: id,
    question_index: index,
    type,
    title,
    category,
    time_limit: seconds,
    additional_info: {
      answers: type === 'inline_choice' ? [{ id_answer: null, text: 'No answer' }, ...answers] : answers,
      associations: type === 'associate' ? [{ id: null, title: 'No answer' }, ...partners] : [],
    },
    user_status: given ? toStatus(question, given) : null,
  };
};

const toSolution = (question: Question): RawQuestionFeedback => {
  const { type, comment } = question;
  const solution = getSolution(question);
  if (isGradedByHand(question)) return {};
  if (type === 'text_entry') return { correct_answer: solution.answer, comment };
  const comments = comment ? { [solution.answer ?? Object.keys(solution)[0] ?? '']: comment } : [];
  if (inOnePiece.includes(type)) return { correct_answer: Number(solution.answer), comments };
  return { correct_answers: type === 'choice_multiple' ? Object.keys(solution).map(Number) : solution, comments };
};

/** With its correction, its solution and, once it is known, its score. */
export const toCorrectedQuestion = (
  question: Question,
  given: Given | undefined,
  isEvaluated: boolean,
): RawQuestion => {
  const raw = toRawQuestion(question, given);
  if (!isAnswerable(question)) return raw;
  const verdicts = given && !isGradedByHand(question) ? judge(question, given) : undefined;
  const hasScore = isEvaluated || !isGradedByHand(question);
  return {
    ...raw,
    user_status: { ...raw.user_status, show_user_answers: true, is_correct: verdicts?.answer ?? verdicts },
    feedback: { ...toSolution(question), user_score: hasScore ? getScore(question, given).toFixed(1) : null },
  };
};
