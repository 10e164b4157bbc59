export interface ChecklistUser {
  id: string;
  firstname: string;
  lastname: string;
  /** An address, or empty. */
  avatar: string;
}

export interface ChecklistDefinition {
  title: string;
  description: string;
  /** Every answer may have a note. */
  enableNotes: boolean;
  /** The evaluator must accept or refuse the responses. */
  passFail: boolean;
}

/** One submission for approval. */
export interface ChecklistAttempt {
  /** "new", "approved" or "rejected". */
  status: string;
  submissionDate: string;
  approvalDate: string;
  /** The approver's note. */
  message: string;
}

export interface ChecklistApproval {
  /** "manager" when the approver is the manager of the one who is observed. */
  type: string;
  approver: ChecklistUser;
  /** The newest first; lists and launch parameters tell only of that one. */
  attempts: ChecklistAttempt[];
}

/** A checklist that somebody has to fill in about somebody's work. A date that is missing is empty. */
export interface MyChecklistItem {
  id: string;
  /** "todo", "in_progress", "to_approve" or "completed". */
  status: string;
  /** Who fills it in: "self", "peer" or "manager". */
  evaluationType: string;
  startDate: string;
  endDate: string;
  completionDate: string;
  checklist: ChecklistDefinition;
  evaluated: ChecklistUser;
  evaluator: ChecklistUser;
  /** None where nobody has to approve it. */
  approval?: ChecklistApproval;
}

/** The checklist of a course's learning object, in which the learner is the one who is observed. */
export type TrainingMaterialChecklist = Omit<MyChecklistItem, 'evaluated'>;

export interface MyChecklists {
  items: MyChecklistItem[];
  totalCount: number;
}

export interface ChecklistQuestion {
  id: string;
  title: string;
  /** "textfield", "textarea", "single", "multiple", "dropdown", "date" or "datetime". */
  answerType: string;
  options: { id: string; text: string }[];
  /** A text, an option's id, "YYYY-MM-DD HH:mm:ss", or the ids of several options; "" for none. */
  answer: string | readonly string[];
  answerNote?: string;
}

export interface ChecklistDetail extends MyChecklistItem {
  readonly: boolean;
  /** The evaluator's review of a `passFail` checklist: "pass" or "fail". */
  score?: string | number;
  /** Of all groups, in their order. */
  questions: ChecklistQuestion[];
}

export interface ChecklistAnswers {
  checklistId: string;
  answers: readonly ChecklistQuestion[];
  isReviewAccepted?: ChecklistDetail['score'];
  /** Saved in passing, not sent. */
  isADraft: boolean;
}

export interface ChecklistDecision {
  checklistId: string;
  message: string;
  /** Otherwise the checklist is rejected. */
  isApproveMode: boolean;
}

export interface ChecklistFilters {
  /** Kinds of evaluation; all when empty. */
  type: string[];
  /** Only those that wait for the learner. */
  view: boolean;
  /** Only those of a course. */
  option: boolean;
  status: string[];
}
