/*
 * Converts assignments between the platform's wire form and the app's records, in both directions.
 * On the way in, `toAssignmentItem` passes each submission to `toSubmission`, which hands files
 * and the evaluator to their own mappers. On the way out, two builders fill the one body that the
 * track call takes, told apart by its `type`.
 */
import { toFullName } from 'App/Utils/Basics/TextHelpers';
import { ASSIGNMENT_FAILED, ASSIGNMENT_PASSED, ASSIGNMENT_WAITING } from 'App/Utils/Constants/courses';

import {
  toAddress,
  toDate,
  toFlag,
  toList,
  toOptionalNumber,
  toOptionalRecord,
  toText,
  toUnescapedText,
} from '../answerFields';
import type { RawAssignment, RawAssignmentTrack, RawSubmission, RawSubmissionFile } from './answer';
import type { AssignmentItem, AssignmentSubmission, Author, NewSubmission, SubmissionFile } from './records';

const toFile = ({ filename, url }: RawSubmissionFile): SubmissionFile => ({
  filename: toText(filename),
  url: toText(url),
});

const toEvaluator = (raw: NonNullable<RawSubmission['evaluator']>): Author => {
  const names = { firstname: toUnescapedText(raw.firstname), lastname: toUnescapedText(raw.lastname) };
  // `||` lets an empty full name fall through to the mail address, where `??` would keep it.
  return { ...names, fullname: toFullName(names) || toText(raw.email), avatar: toAddress(raw.avatar_url) };
};

/**
 * A status other than passed or failed, an absent one included, counts as waiting, so screens meet
 * just three values.
 */
const toSubmission = ({ status, evaluator, evaluation_file: file, ...raw }: RawSubmission): AssignmentSubmission => ({
  id: toText(raw.id),
  name: toUnescapedText(raw.name),
  description: toText(raw.description),
  submissionDate: toDate(raw.submission_date),
  status: status === ASSIGNMENT_PASSED || status === ASSIGNMENT_FAILED ? status : ASSIGNMENT_WAITING,
  score: toOptionalNumber(raw.score),
  files: toList(raw.files).map(toFile),
  videoUrl: toText(raw.video_url),
  evaluator: toOptionalRecord(evaluator, toEvaluator),
  evaluationDate: toDate(raw.evaluation_date),
  evaluatorComment: toText(raw.evaluator_comment),
  evaluationFile: toOptionalRecord(file, toFile),
  learnerReply: toText(raw.learner_reply),
});

export const toAssignmentItem = (raw: RawAssignment): AssignmentItem => ({
  instructions: toText(raw.instructions),
  allowResubmission: toFlag(raw.allow_resubmission),
  allowMultipleUploads: toFlag(raw.allow_multiple_uploads),
  submissions: toList(raw.submissions).map(toSubmission),
});

/**
 * The name of an upload fills both fields: `a.pdf` becomes `{ filename: 'a.pdf', url: 'a.pdf' }`.
 * No `id` is sent, since this hands in a new submission.
 */
export const toSubmissionTrack = ({
  name,
  description,
  videoUrl = '',
  fileNames = [],
}: NewSubmission): RawAssignmentTrack => ({
  type: 'submission',
  submission: {
    name,
    description,
    files: fileNames.map((filename) => ({ filename, url: filename })),
    video_url: videoUrl,
    learner_reply: '',
  },
});

/**
 * The `id` picks the evaluated submission; the blank fields are there because the type of the body
 * demands them.
 */
export const toReplyTrack = (submissionId: string, reply: string): RawAssignmentTrack => ({
  type: 'comment_reply',
  submission: { id: submissionId, name: '', description: '', files: [], video_url: '', learner_reply: reply },
});
