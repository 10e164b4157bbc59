// What the platform answers about the learner's own courses and learning plans.

export interface RawOwner {
  id: number | string;
  short_name?: string | null;
  full_name?: string | null;
  avatar?: string | null;
}

export interface RawCourseAndLP {
  id: number | string;
  /** "elearning", "classroom", "webinar", "learning_plan" ... */
  type: string;
  type_id?: string;
  name: string;
  url?: string;
  image_url?: string | null;
  /** In seconds. */
  duration?: number | null;
  is_new?: boolean | null;
  status?: string | null;
  status_id?: number | string | null;
  can_enter?: boolean;
  can_enter_reason?: string | null;
  courses_count?: number | null;
  level?: string | null;
  lang_code?: string | null;
  rating?: number | null;
  owner?: RawOwner | null;
  actions?: { type: string }[] | null;
  hidden?: boolean | null;
  outdated?: { already_marked: boolean } | null;
  // "2026-12-24 18:00:00"
  course_begin_date?: string | null;
  course_end_date?: string | null;
  enroll_begin_date?: string | null;
  enroll_end_date?: string | null;
}

export interface RawCoursesAndLP {
  data: { items: RawCourseAndLP[]; total_count: number; has_more_data: boolean };
}

export interface RawChannelsSettings {
  items: { id: number | string; name: string }[];
}
