// What the platform answers about one course, inside `data`.

import type { RawInstructor, RawSession } from './sessionAnswer';

type Id = number | string;
/** The platform's booleans also come as 0, 1 and null. */
type Flag = boolean | number | null;

export interface RawEnterStatus {
  status: string;
  price?: number | null;
  subscription?: { status: number | string } | null;
}

export interface RawTreeNode {
  /** A chapter of a SCORM package is "12:3". */
  id: Id;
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
  params_inherited?: string | null;
  children?: RawTreeNode[] | null;
}

export interface RawAdditionalField {
  id: Id;
  type: string;
  title: string;
  value?: string | number | null;
  /** "1" for yes. */
  visible_to_user?: string;
}

interface RawSale {
  allow_overbooking?: string;
  available_seats?: Record<string, number> | null;
  is_affiliate?: Flag | string;
  affiliate_price?: string | number | null;
  on_sale?: boolean | null;
}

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
  current_rating?: number | null;
  is_rated?: boolean;
  background_image: { url?: string | null; aspect_ratio?: string };
  completion_date?: string | null;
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
  enrollment_policy?: number | string;
  in_soft_deadline?: Flag;
  course_date_start?: string | null;
  course_date_end?: string | null;
  enrollment_date_start?: string | null;
  enrollment_date_end?: string | null;
  deadline?: string | null;
  has_esignature_enabled?: Flag;
  esignature_status?: string | null;
  esignature_title?: string | null;
  esignature_description?: string | null;
  additional_fields?: RawAdditionalField[] | null;
  sessions?: RawSession[] | null;
  enrolled?: { is_enrolled: boolean } | null;
  price?: number | null;
}

export interface RawMarketplaceCourse extends RawSale {
  id?: Id;
  course_id?: Id;
  uidCourse?: string;
  title: string;
  description?: string | null;
  language: string[];
  image?: string | null;
  thumbnail?: string | null;
  pricing?: { price: number } | null;
  tags?: string[] | null;
}

export interface RawCourseWidgets {
  widgets?: { id: Id; position: number; content_type: string; title?: string | null; params?: string | null }[] | null;
}

export interface RawTrackingSnapshot {
  course: { status: string; completion_date?: string | null };
  chapters?: { lo_id: Id; status: string; trackings?: { bookmark?: unknown; cmi?: unknown } | null }[] | null;
}

export interface RawEnrollmentField {
  id: Id;
  type: string | number;
  title?: string | null;
  mandatory?: string | number | boolean | null;
  options?: Record<string, string> | null;
  sequence?: number | string;
}

export interface RawEnrollmentFields {
  items?: RawEnrollmentField[] | null;
}

export interface RawEnrollment {
  enrolled?: { id_user: Id; id_course: Id; waiting?: Flag }[] | null;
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
  provider_id: number | '';
}
