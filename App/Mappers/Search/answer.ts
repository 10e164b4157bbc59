import type { SEARCH_TYPES } from 'App/Utils/Constants/search';

import type { Figure, Flag, Id } from '../answerFields';

/** Everything that the search knows how to find has a type here; questions, among others, do not. */
export interface RawSearchRecord {
  id: Id;
  type: keyof typeof SEARCH_TYPES | (string & {});
  title?: string | null;
  document?: { title?: string | null; url?: string | null } | null;
  /** The course that holds a learning object. */
  parent_course_id?: Id | null;
  /** Of a course or a plan: "elearning", "classroom", "webinar" or "learning_plan". */
  course_type?: string | null;
  /** Of a course or a plan: the group of its label, such as "catalog-course". */
  type_id?: string | null;
  image_url?: string | null;
  /** "0" when the learner may not enrol. */
  item_can_enroll?: string | null;
  waiting?: Flag;
  is_user_enrolled?: Flag;
  /** Of a learning object or an asset. */
  other_fields?: {
    lo_type?: string | null;
    /** Kind of the course that holds the learning object. */
    course_type?: string | null;
    can_enter?: Flag;
    can_enter_reason?: string | null;
    /** Of an asset: its number from 1 to 23. */
    type?: Figure;
  } | null;
}

export interface RawSearchPage {
  results: RawSearchRecord[];
  /** Also counts what the client leaves out. */
  grand_total: Figure;
}

export interface RawSearchTabs {
  tabs: { title: string; group: Figure; count: Figure }[];
}
