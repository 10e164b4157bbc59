export { AnswerError } from './AnswerError';
export { MultipleChoice, SingleChoice } from './choices';
export { DropdownChoice, FinalAnswer, TextAnswer } from './fields';
export { QuestionCard } from './QuestionCard';
