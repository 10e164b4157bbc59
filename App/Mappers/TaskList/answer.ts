// What the platform answers about the tasks of a user.

import type { Figure, Id } from '../answerFields';

export interface RawTaskCourse {
  id: Id;
  name?: string | null;
  image_url?: string | null;
  rating?: Figure;
  lang_code?: string | null;
  /** "elearning", "classroom", "webinar", "learning_plan" ... */
  type?: string | null;
  /** "not_started", "in_progress", "enrolled", "locked" ... */
  status?: string | null;
  /** "2026-12-24 18:00:00" */
  course_end_date?: string | null;
}

export interface RawTaskAssignment {
  id: Id;
  id_course: Id;
  course_name?: string | null;
  id_lo: Id;
  name?: string | null;
}

export interface RawTasks {
  /** Of the kinds that the client lists. */
  total_count?: Figure;
  /** Of all others. */
  count?: Figure;
  items?: (RawTaskCourse | RawTaskAssignment)[] | null;
}

/** By kind of task. */
export type RawTaskList = Record<string, RawTasks | null | undefined>;
