import type { RawSurveyQuestion } from 'App/Mappers/LearningObject/surveys';

import { Refusal } from '../answers';
import { setObjectStatus } from '../courses/progress';
import { defineData, type ReadData } from '../data';
import type { ObjectKind } from '../players/data';

type Stored = NonNullable<RawSurveyQuestion['user_status']>;

interface Sent {
  answer?: string;
  answers?: Record<string, true | string>;
  multi_choice?: boolean;
  free_text?: boolean;
}

interface Track {
  questions?: Record<string, { user_status?: Sent }>;
  submitted?: boolean;
}

const toOptions = (firstId: number, ...texts: string[]) =>
  texts.map((text, place) => ({ id_answer: firstId + place, text }));

const recommend: RawSurveyQuestion = {
  id_question: 2,
  type: 'choice',
  title: '<p>Would you recommend this course to a colleague?</p>',
  is_mandatory: true,
  additional_info: { answers: toOptions(21, 'Yes, at once', 'Perhaps', 'No') },
};
const wishes: RawSurveyQuestion = { id_question: 6, type: 'extended_text', title: 'What should we change?' };

const shortPages = [[recommend, wishes]];
const longPages: RawSurveyQuestion[][] = [
  [
    { id_question: 1, type: 'title', title: 'The course' },
    recommend,
    {
      id_question: 3,
      type: 'choice_multiple',
      title: 'What taught you most?',
      additional_info: { answers: toOptions(31, 'The films', 'The slides', 'Trial &amp; error', 'The test') },
    },
  ],
  [
    {
      id_question: 4,
      type: 'likert_scale',
      title: 'How far do you agree?',
      is_mandatory: true,
      additional_info: {
        questions: [
          { id_scale_item: 41, label: 'The pace suited me.' },
          { id_scale_item: 42, label: 'I can use it on my next shift.' },
        ],
        scale: ['Not at all', 'In part', 'Fully'].map((title, place) => ({ id_scale_item: 45 + place, title })),
      },
    },
  ],
  [
    {
      id_question: 5,
      type: 'inline_choice',
      title: 'Where did you do most of it?',
      additional_info: {
        answers: [{ id_answer: null, text: 'No answer' }, ...toOptions(51, 'At work', 'At home', 'On the way')],
      },
    },
    wishes,
  ],
];

const getPages = ({ name }: { name: string }) => (name.startsWith('How was') ? longPages : shortPages);

const surveyData = defineData(() => ({ answers: new Map<string, Record<string, Stored>>() }));

/** What a learner has answered, by question. */
export const getSurveyAnswers = ({ data, person }: { data: ReadData; person: { id: number } }, loId: string) => {
  const { answers } = data(surveyData);
  const key = `${person.id}/${loId}`;
  const own = answers.get(key) ?? {};
  answers.set(key, own);
  return own;
};

const readAnswer = ({ type }: RawSurveyQuestion, { answer, answers = {}, multi_choice, free_text }: Sent): Stored => {
  if (type === 'choice_multiple' && multi_choice) return { id_answers: Object.keys(answers).map(Number) };
  if (type === 'extended_text' && free_text) return { answer };
  if (type === 'choice' || type === 'inline_choice') return { id_answer: Number(answer) || null };
  if (type !== 'likert_scale') throw new Refusal(400, 'The answer does not fit its question');
  return { answers: Object.fromEntries(Object.entries(answers).map(([id, point]) => [id, Number(point)])) };
};

const isAnswered = ({ additional_info: info }: RawSurveyQuestion, stored: Stored = {}) =>
  info?.questions?.every(({ id_scale_item: id }) => stored.answers?.[id]) ??
  !!(stored.id_answer || stored.id_answers?.length || stored.answer?.trim());

/** A survey remembers every answer, and takes no more once it has been submitted. */
export const survey: ObjectKind<Track> = {
  launch(visit) {
    const stored = getSurveyAnswers(visit, visit.object.id);
    const withAnswer = (question: RawSurveyQuestion) => ({ ...question, user_status: stored[question.id_question] });
    return { pages: getPages(visit.object).map((page) => page.map(withAnswer)) };
  },
  track(visit) {
    const { object, status, body } = visit;
    if (status === 'completed') throw new Refusal(400, 'This survey has been submitted');
    const questions = getPages(object).flat();
    const stored = getSurveyAnswers(visit, object.id);
    for (const [id, { user_status: sent = {} }] of Object.entries(body.track?.questions ?? {})) {
      const question = questions.find(({ id_question }) => String(id_question) === id);
      if (!question) throw new Refusal(400, 'This question is not in the survey');
      stored[id] = readAnswer(question, sent);
    }
    const isSubmitted = body.track?.submitted;
    if (isSubmitted && questions.some((one) => one.is_mandatory && !isAnswered(one, stored[one.id_question])))
      throw new Refusal(400, 'A mandatory question has no answer', 1015);
    setObjectStatus(visit, object.id, isSubmitted ? 'completed' : 'in_progress');
  },
};
