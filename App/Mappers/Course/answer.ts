// What the platform answers about one course, inside `data`.

import type { Day, Figure, Flag, Id } from '../answerFields';
import type { RawInstructor, RawSession } from './sessionAnswer';

/**
 * The mapper rejects a course whose `enter_status` is absent, while a price or subscription may be
 * missing.
 */
export interface RawEnterStatus {
  status: string;
  price?: Figure;
  /**
   * Its status is compared as text, so 1 and "1" both mean an active subscription.
   */
  subscription?: { status: Figure } | null;
}

export interface RawTreeNode {
  /** A chapter of a SCORM package is "12:3". */
  id: Id;
  /**
   * Ignored on the children of a "scormorg" node, which take over the package's own. Without
   * either, the mapper falls back to "0".
   */
  resource_id?: Id | null;
  name: string;
  description?: string | null;
  short_description?: string | null;
  type: string;
  thumbnail?: string | null;
  status?: string | null;
  is_folder?: Flag;
  is_end_object?: Flag;
  /** A word; only some mean a lock. */
  locked?: string | boolean | null;
  /** Launch options, as JSON text. */
  params?: string | null;
  /**
   * Read only when `params` holds no valid JSON. A node with "{}" of its own inherits nothing.
   */
  params_inherited?: string | null;
  children?: RawTreeNode[] | null;
}

export interface RawAdditionalField {
  id: Id;
  type: string;
  title: string;
  value?: Figure;
  /** "1" for yes. */
  visible_to_user?: string;
}

/**
 * Shared by both kinds of course, but `is_affiliate` is read differently: an imported course
 * accepts any value that `toFlag` takes for yes, such as "1", an offer only a literal true.
 */
interface RawSale {
  allow_overbooking?: string;
  available_seats?: Record<string, Figure> | null;
  is_affiliate?: Flag;
  affiliate_price?: Figure;
  on_sale?: Flag;
}

/**
 * `id`, `instructors`, `tree`, `background_image` and `enter_status` must be there, or
 * `toCourseImported` throws an error that names the field.
 */
export interface RawCourse extends RawSale {
  id: Id;
  uidCourse?: string;
  name: string;
  description?: string | null;
  type: string;
  lang_label?: string | null;
  status?: string | null;
  instructors: RawInstructor[];
  rating_option?: string;
  current_rating?: Figure;
  is_rated?: Flag;
  background_image: { url?: string | null; aspect_ratio?: string };
  completion_date?: Day;
  certificate_url?: string | null;
  thumbnail?: string | null;
  tree: RawTreeNode[];
  can_enter?: Flag;
  can_enter_reason?: string | null;
  enter_status: RawEnterStatus;
  can_self_unenroll?: Flag;
  can_session_self_unenroll?: Flag;
  can_session_change?: Flag;
  learningplans?: Id[] | null;
  /** 0: only administrators enrol; 1: they approve; anything else: free. */
  enrollment_policy?: Figure;
  in_soft_deadline?: Flag;
  course_date_start?: Day;
  course_date_end?: Day;
  enrollment_date_start?: Day;
  enrollment_date_end?: Day;
  deadline?: Day;
  has_esignature_enabled?: Flag;
  esignature_status?: string | null;
  esignature_title?: string | null;
  esignature_description?: string | null;
  /**
   * Kept only for courses with sessions, that is classrooms and webinars.
   */
  additional_fields?: RawAdditionalField[] | null;
  sessions?: RawSession[] | null;
  enrolled?: { is_enrolled: Flag } | null;
  price?: Figure;
}

/**
 * `id` wins over `course_id` when both are filled.
 */
export interface RawMarketplaceCourse extends RawSale {
  id?: Id;
  course_id?: Id;
  uidCourse?: string;
  title: string;
  description?: string | null;
  /**
   * Only the first entry is used, and the mapper also accepts a bare string here.
   */
  language: string[];
  image?: string | null;
  thumbnail?: string | null;
  pricing?: { price: Figure } | null;
  tags?: string[] | null;
}

export interface RawCourseWidgets {
  /**
   * `params` is JSON text, read only for a "comments" widget, where it holds `forum_id`.
   */
  widgets?: { id: Id; position: Figure; content_type: string; title?: string | null; params?: string | null }[] | null;
}

export interface RawTrackingSnapshot {
  course: { status: string; completion_date?: Day };
  chapters?: { lo_id: Id; status: string; trackings?: { bookmark?: unknown; cmi?: unknown } | null }[] | null;
}

export interface RawEnrollmentField {
  id: Id;
  type: Figure;
  title?: string | null;
  mandatory?: Flag;
  options?: Record<string, string> | null;
  sequence?: Figure;
}

export interface RawEnrollmentFields {
  items?: RawEnrollmentField[] | null;
}

/**
 * Only the first entry of `enrolled` is read.
 */
export interface RawEnrollment {
  enrolled?: { id_user: Id; id_course: Id; waiting?: Flag }[] | null;
  /**
   * A text, or lists and objects nested to any depth, which `getRefusalReason` searches.
   */
  errors?: unknown;
}

export interface RawImportRequest {
  courses: {
    course_id: Id;
    title: string;
    description: string;
    thumbnail: string;
    user_ids: number[];
    url: string;
    language: string;
  }[];
  /**
   * Empty when the marketplace has no number in `VirtualCatalogId`.
   */
  provider_id: number | '';
}
