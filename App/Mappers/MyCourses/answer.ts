// What the platform answers about the learner's own courses and learning plans.

import type { Figure, Flag, Id } from '../answerFields';

export interface RawOwner {
  id: Id;
  short_name?: string | null;
  full_name?: string | null;
  avatar?: string | null;
}

export interface RawCourseAndLP {
  id: Id;
  /** "elearning", "classroom", "webinar", "learning_plan" ... */
  type: string;
  type_id?: string;
  name: string;
  url?: string;
  image_url?: string | null;
  /** In seconds. */
  duration?: Figure;
  is_new?: Flag;
  status?: string | null;
  status_id?: Id | null;
  can_enter?: Flag;
  can_enter_reason?: string | null;
  courses_count?: Figure;
  level?: string | null;
  lang_code?: string | null;
  rating?: Figure;
  owner?: RawOwner | null;
  actions?: { type: string }[] | null;
  hidden?: Flag;
  outdated?: { already_marked: Flag } | null;
  // "2026-12-24 18:00:00"
  course_begin_date?: string | null;
  course_end_date?: string | null;
  enroll_begin_date?: string | null;
  enroll_end_date?: string | null;
}

export interface RawCoursesAndLP {
  data: { items: RawCourseAndLP[]; total_count: Figure; has_more_data: Flag };
}

export interface RawChannelsSettings {
  items: { id: Id; name: string }[];
}
