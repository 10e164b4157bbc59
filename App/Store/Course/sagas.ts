import { courseActionRows } from './actionSagas';
import { attachmentRow } from './attachmentSagas';
import { courseDiscussionRows } from './discussionSagas';
import { courseFetchRows } from './fetchSagas';
import { courseSessionRows } from './sessionSagas';

export const courseTaskRows = [
  ...courseFetchRows,
  ...courseActionRows,
  ...courseSessionRows,
  attachmentRow,
  ...courseDiscussionRows,
];
