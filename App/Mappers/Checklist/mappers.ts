import {
  requireRecord,
  requireRecords,
  toAddress,
  toDate,
  toFlag,
  toList,
  toOptionalNumber,
  toOptionalRecord,
  toOptionalText,
  toText,
  toUnescapedText,
  toWords,
} from '../answerFields';
import type {
  RawChecklistAnswer,
  RawChecklistAnswers,
  RawChecklistApproval,
  RawChecklistAssignment,
  RawChecklistAttempt,
  RawChecklistDetail,
  RawChecklistQuestion,
  RawChecklistUser,
  RawMyChecklists,
} from './answer';
import type {
  ChecklistAnswers,
  ChecklistApproval,
  ChecklistAttempt,
  ChecklistDetail,
  ChecklistQuestion,
  ChecklistUser,
  MyChecklistItem,
  MyChecklists,
  TrainingMaterialChecklist,
} from './records';

const toUser = (raw: RawChecklistUser | null | undefined): ChecklistUser => ({
  id: toText(raw?.id),
  firstname: toUnescapedText(raw?.firstname),
  lastname: toUnescapedText(raw?.lastname),
  avatar: toAddress(raw?.avatar) ?? '',
});

const toAttempt = (raw: RawChecklistAttempt): ChecklistAttempt => ({
  status: toText(raw.status),
  submissionDate: toDate(raw.submission_date),
  approvalDate: toDate(raw.approval_date),
  message: toWords(raw.message),
});

const toApproval = ({ type, approver, attempts, last_attempt: last }: RawChecklistApproval): ChecklistApproval => {
  const newest = last && !Array.isArray(last) ? [last] : [];
  return {
    type: toText(type),
    approver: toUser(approver),
    attempts: (Array.isArray(attempts) ? toList(attempts) : newest).map(toAttempt),
  };
};

const toAssignment = ({ checklist, approval, ...raw }: RawChecklistAssignment): TrainingMaterialChecklist => ({
  id: toText(raw.id),
  status: toText(raw.status),
  evaluationType: toText(raw.evaluation_type),
  startDate: toDate(raw.start_date),
  endDate: toDate(raw.end_date),
  completionDate: toDate(raw.completion_date),
  checklist: {
    title: toUnescapedText(checklist?.title),
    description: toWords(checklist?.description),
    enableNotes: toFlag(checklist?.enable_notes),
    passFail: toFlag(checklist?.pass_fail),
  },
  evaluator: toUser(raw.evaluator),
  approval: toOptionalRecord(approval, toApproval),
});

export const toTrainingMaterialChecklist = (
  raw: RawChecklistAssignment | null | undefined,
): TrainingMaterialChecklist | undefined => toOptionalRecord(raw, toAssignment);

const toItem = (raw: RawChecklistAssignment): MyChecklistItem => ({
  ...toAssignment(raw),
  evaluated: toUser(raw.evaluated),
});

export const toMyChecklists = (data: RawMyChecklists | undefined): MyChecklists => {
  const items = requireRecords(data?.items, 'data.items').map(toItem);
  return { items, totalCount: toOptionalNumber(data?.total_count) ?? items.length };
};

const toQuestion = ({ answer, ...raw }: RawChecklistQuestion): ChecklistQuestion => ({
  id: toText(raw.id),
  title: toWords(raw.title),
  answerType: toText(raw.answer_type),
  options: toList(raw.options).map(({ id, title }) => ({ id: toText(id), text: toWords(title) })),
  answer: Array.isArray(answer) ? answer.map(toText) : toText(answer),
  answerNote: toOptionalText(raw.answer_note),
});

export const toChecklistDetail = (item: RawChecklistDetail | undefined): ChecklistDetail => {
  const raw = requireRecord(item, 'data.item');
  return {
    ...toItem(raw),
    readonly: toFlag(raw.readonly),
    score: raw.score ?? undefined,
    questions: toList(raw.questionGroups).flatMap(({ questions }) => toList(questions).map(toQuestion)),
  };
};

const toNumber = (id: string) => Number.parseInt(id, 10);

const toRawAnswer = ({ answerType, answer }: ChecklistQuestion): RawChecklistAnswer => {
  if (typeof answer !== 'string') return answerType === 'multiple' ? answer.map(toNumber) : null;
  if (answerType === 'single' || answerType === 'dropdown') return toOptionalNumber(toNumber(answer)) ?? null;
  return answer || null;
};

export const toRawChecklistAnswers = ({
  answers,
  isReviewAccepted,
  isADraft,
}: ChecklistAnswers): RawChecklistAnswers => ({
  sent: !isADraft,
  score: isReviewAccepted,
  questions: answers.map((question) => ({
    id: question.id,
    answer: toRawAnswer(question),
    answer_note: question.answerNote,
  })),
});
