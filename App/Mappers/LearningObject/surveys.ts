import { type Flag, type Id, toFlag, toList, toOptionalId, toText, toWords } from '../answerFields';

interface RawSurveyOptions {
  answers?: { id_answer: Id | null; text?: string }[];
  questions?: { id_scale_item: Id; label?: string }[];
  scale?: { id_scale_item: Id; title?: string }[];
}

interface RawSurveyStatus {
  id_answer?: Id | null;
  id_answers?: Id[] | null;
  /** The chosen step of the scale, by statement. */
  answers?: Record<string, Id> | null;
  answer?: string | null;
}

export interface RawSurveyQuestion {
  id_question: Id;
  type: string;
  title?: string;
  is_mandatory?: Flag;
  additional_info?: RawSurveyOptions | null;
  user_status?: RawSurveyStatus | null;
}

interface Choices {
  answers: { idAnswer: string; text: string }[];
}

/** Holds the one key of the question's type. */
interface SurveyOptions {
  inlineChoiceAdditionalInfo?: Choices;
  multiChoiceAdditionalInfo?: Choices;
  singleChoiceAdditionalInfo?: Choices;
  linkerScaleChoiceAdditionalInfo?: {
    questions: { idScaleItem: string; label: string }[];
    questionScale: { idScaleItem: string; title: string }[];
  };
}

/** What the learner has answered so far, under the one key of the question's type. */
interface SurveyStatus {
  inlineChoiceUserStatus?: { idAnswer: string | undefined };
  multiChoiceUserStatus?: { idAnswers: string[] };
  singleChoiceUserStatus?: { idAnswer: string | undefined };
  linkerScaleUserStatus?: { answers: Record<string, Id> };
  freeTextUserStatus?: { answer: string };
}

export interface SurveyQuestion {
  idQuestion: string;
  type: string;
  title: string;
  isMandatory: boolean;
  additionalInfo: SurveyOptions;
  userStatus: SurveyStatus;
}

export interface SurveyPage {
  surveyQuestions: SurveyQuestion[];
}

const toChoices = ({ answers }: RawSurveyOptions): Choices => ({
  answers: toList(answers).map(({ id_answer, text }) => ({ idAnswer: String(id_answer), text: toWords(text) })),
});

const toAdditionalInfo = (raw: RawSurveyOptions, type: string): SurveyOptions => {
  if (type === 'inline_choice') return { inlineChoiceAdditionalInfo: toChoices(raw) };
  if (type === 'choice_multiple') return { multiChoiceAdditionalInfo: toChoices(raw) };
  if (type === 'choice') return { singleChoiceAdditionalInfo: toChoices(raw) };
  if (type !== 'likert_scale') return {};
  const questions = toList(raw.questions).map(({ id_scale_item, label }) => ({
    idScaleItem: String(id_scale_item),
    label: toWords(label),
  }));
  const questionScale = toList(raw.scale).map(({ id_scale_item, title }) => ({
    idScaleItem: String(id_scale_item),
    title: toWords(title),
  }));
  return { linkerScaleChoiceAdditionalInfo: { questions, questionScale } };
};

const toUserStatus = (raw: RawSurveyStatus, type: string): SurveyStatus => {
  if (type === 'inline_choice') return { inlineChoiceUserStatus: { idAnswer: toOptionalId(raw.id_answer) } };
  if (type === 'choice_multiple') return { multiChoiceUserStatus: { idAnswers: toList(raw.id_answers).map(String) } };
  if (type === 'choice') return { singleChoiceUserStatus: { idAnswer: toOptionalId(raw.id_answer) } };
  if (type === 'likert_scale') return { linkerScaleUserStatus: { answers: { ...raw.answers } } };
  return type === 'extended_text' ? { freeTextUserStatus: { answer: toText(raw.answer) } } : {};
};

const toSurveyQuestion = (raw: RawSurveyQuestion): SurveyQuestion => ({
  idQuestion: toText(raw.id_question),
  type: raw.type,
  title: toWords(raw.title),
  isMandatory: toFlag(raw.is_mandatory),
  additionalInfo: toAdditionalInfo(raw.additional_info ?? {}, raw.type),
  userStatus: toUserStatus(raw.user_status ?? {}, raw.type),
});

export const toSurveyPages = (pages: RawSurveyQuestion[][]): SurveyPage[] =>
  toList(pages).map((page) => ({ surveyQuestions: toList(page).map(toSurveyQuestion) }));
