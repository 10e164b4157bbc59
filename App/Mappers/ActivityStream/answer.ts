// What the platform answers about recent activity: published assets, questions and enrolments in one list.

import type { Figure, Id } from '../answerFields';
import type { RawThread } from '../Comments/answer';

interface Dated {
  /** "2026-12-24 18:00:00", UTC. */
  when?: string | null;
}

export interface RawAssetActivity extends Dated {
  type: 'asset';
  id: Id;
  title: string;
  kind?: { type: Figure } | null;
  owner?: { full_name?: string | null; avatar?: string | null } | null;
  thumbnail?: { rectangular?: string | null } | null;
}

export interface RawQuestionActivity extends Omit<RawThread, 'type'>, Dated {
  type: 'question';
}

export interface RawEnrollmentActivity extends Dated {
  type: 'enrollment';
  id: Id;
  user_id: Id;
  username?: string | null;
  email?: string | null;
  name: string;
  image_url?: string | null;
  /** "elearning", "classroom", "webinar" or "learning_plan". */
  course_type?: string | null;
  /** Of the course or the learning plan. */
  course_id?: Id | null;
  courses_count?: Figure;
  session_date_begin?: string | null;
}

export type RawActivity = RawAssetActivity | RawQuestionActivity | RawEnrollmentActivity;

export interface RawFlowCursor {
  count?: Figure;
  current_page?: Figure;
  lastId?: Id | null;
}

export interface RawActivityStream {
  data?: { items?: RawActivity[] | null } | null;
  extra_data: { asset: RawFlowCursor; question: RawFlowCursor; enrollment: RawFlowCursor & { id_user?: Id } };
}
