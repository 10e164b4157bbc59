// What the platform answers about the tasks of a user.

export interface RawTaskCourse {
  id: number | string;
  name?: string | null;
  image_url?: string | null;
  rating?: number | string | null;
  lang_code?: string | null;
  /** "elearning", "classroom", "webinar", "learning_plan" ... */
  type?: string | null;
  /** "not_started", "in_progress", "enrolled", "locked" ... */
  status?: string | null;
  /** "2026-12-24 18:00:00" */
  course_end_date?: string | null;
}

export interface RawTaskAssignment {
  id: number | string;
  id_course: number | string;
  course_name?: string | null;
  id_lo: number | string;
  name?: string | null;
}

export interface RawTasks {
  /** Of the kinds that the client lists. */
  total_count?: number | null;
  /** Of all others. */
  count?: number | null;
  items?: (RawTaskCourse | RawTaskAssignment)[] | null;
}

/** By kind of task. */
export type RawTaskList = Record<string, RawTasks | null | undefined>;
