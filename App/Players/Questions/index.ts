export { AnswerError } from './AnswerError';
export { MultipleChoice, SingleChoice } from './choices';
export { DropdownChoice, FinalAnswer, TextAnswer } from './fields';
export type { AnswerOption } from './Question.types';
export { QuestionCard } from './QuestionCard';
