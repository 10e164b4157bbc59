import type { ChecklistDetail, ChecklistQuestion } from 'App/Mappers/Checklist/records';

export type AnswerEdit = Partial<Pick<ChecklistQuestion, 'answer' | 'answerNote'>>;

/** A checklist as the screen holds it while it is filled in. */
export interface WorkingCopy {
  /** With the edits in it. */
  checklist: ChecklistDetail;
  /** What the platform may not have yet: edits by question, and the review. */
  unsaved?: { answers: Record<string, AnswerEdit>; score?: string } | undefined;
  /** The questions that kept a send from going out and still have no answer, in their order. */
  missingIds: readonly string[];
  hasAcceptanceReviewError: boolean;
}

const isMissing = ({ answer }: ChecklistQuestion) => (typeof answer === 'string' ? answer.trim() : answer).length === 0;

const withEdits = (checklist: ChecklistDetail, { answers, score }: NonNullable<WorkingCopy['unsaved']>) => ({
  ...checklist,
  score: score ?? checklist.score,
  questions: checklist.questions.map((question) =>
    Object.hasOwn(answers, question.id) ? { ...question, ...answers[question.id] } : question,
  ),
});

/** What has not been saved outlives a fetch, as long as it can still be saved. */
export const takeFetched = (copy: WorkingCopy | undefined, fetched: ChecklistDetail): WorkingCopy => {
  const unsaved = fetched.readonly ? undefined : copy?.unsaved;
  const checklist = unsaved ? withEdits(fetched, unsaved) : fetched;
  return { checklist, unsaved, missingIds: [], hasAcceptanceReviewError: false };
};

export const editAnswer = (copy: WorkingCopy, questionId: string, edit: AnswerEdit): WorkingCopy => {
  const checklist = withEdits(copy.checklist, { answers: { [questionId]: edit } });
  const answers = { ...copy.unsaved?.answers, [questionId]: { ...copy.unsaved?.answers[questionId], ...edit } };
  const isAnswered = checklist.questions.some((question) => question.id === questionId && !isMissing(question));
  return {
    ...copy,
    checklist,
    unsaved: { ...copy.unsaved, answers },
    missingIds: isAnswered ? copy.missingIds.filter((id) => id !== questionId) : copy.missingIds,
  };
};

export const editReview = (copy: WorkingCopy, score: string): WorkingCopy => ({
  ...copy,
  checklist: { ...copy.checklist, score },
  unsaved: { answers: {}, ...copy.unsaved, score },
  hasAcceptanceReviewError: false,
});

/** The platform has taken `saved`. If anything was edited since, there is still something to save. */
export const markSaved = (copy: WorkingCopy, saved: WorkingCopy): WorkingCopy => ({
  ...copy,
  checklist: copy.checklist.status === 'todo' ? { ...copy.checklist, status: 'in_progress' } : copy.checklist,
  unsaved: copy.unsaved === saved.unsaved ? undefined : copy.unsaved,
});

/** Marks what keeps the checklist from being sent. */
export const markGaps = (copy: WorkingCopy): WorkingCopy => {
  const { questions, checklist, score } = copy.checklist;
  return {
    ...copy,
    missingIds: questions.filter(isMissing).map(({ id }) => id),
    hasAcceptanceReviewError: checklist.passFail && score === undefined,
  };
};
