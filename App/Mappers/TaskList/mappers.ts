import { type TaskKind, TaskListTypes } from 'App/Utils/Constants/taskList';

import {
  requireRecord,
  requireRecords,
  toAddress,
  toNumber,
  toOptionalDate,
  toOptionalNumber,
  toText,
  toUnescapedText,
} from '../answerFields';
import type { RawTaskAssignment, RawTaskCourse, RawTaskList } from './answer';
import type { TaskAssignment, TaskCourse, TaskList, TaskListDetails } from './records';

const listedKinds = new Set<string>(Object.values(TaskListTypes));
const isListed = (kind: string): kind is TaskKind => listedKinds.has(kind);

/** The counts stay in the answer's order. */
export const toTaskList = (answer: RawTaskList): TaskList => {
  const taskItems: TaskList['taskItems'] = [];
  let showWarning = false;
  for (const [type, tasks] of Object.entries(requireRecord(answer, 'answer'))) {
    if (isListed(type)) taskItems.push({ count: toNumber(tasks?.total_count), type });
    else if (toNumber(tasks?.count) > 0) showWarning = true;
  }
  return { taskItems, showWarning };
};

const toAssignment = (raw: RawTaskAssignment): TaskAssignment => ({
  id: toText(raw.id),
  name: toUnescapedText(raw.name),
  courseId: toText(raw.id_course),
  courseName: toUnescapedText(raw.course_name),
  loId: toText(raw.id_lo),
});

const toCourseItem = (raw: RawTaskCourse): TaskCourse => ({
  id: toText(raw.id),
  name: toUnescapedText(raw.name),
  type: toText(raw.type),
  status: toText(raw.status),
  imageUrl: toAddress(raw.image_url),
  rating: toOptionalNumber(raw.rating),
  langCode: toText(raw.lang_code),
  endDate: toOptionalDate(raw.course_end_date),
});

export const toTaskListDetails = (kind: string, answer: RawTaskList): TaskListDetails => {
  const { items: rawItems, total_count } = requireRecord(requireRecord(answer, 'answer')[kind], kind);
  const raw = requireRecords(rawItems, `${kind}.items`);
  const items =
    kind === TaskListTypes.ASSIGNMENT_TO_CHECK
      ? (raw as RawTaskAssignment[]).map(toAssignment)
      : (raw as RawTaskCourse[]).map(toCourseItem);
  return { items, totalCount: toOptionalNumber(total_count) ?? items.length };
};
