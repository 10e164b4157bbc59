// What the platform answers about the sessions of a course. Where two names stand side by side, the first is that
// of the course's answer and the second that of the sessions' own.

import type { Day, Figure, Flag, Id } from '../answerFields';

export interface RawInstructor {
  id?: Id;
  idst?: Id;
  instructor_id?: Id;
  /** The user name behind a slash. */
  userid?: string | null;
  username?: string;
  firstname?: string | null;
  lastname?: string | null;
  avatar_url?: string | null;
  urlAvatar?: string | null;
}

/** An event of a classroom or of a webinar session. */
export interface RawSessionDate {
  id_date?: Id;
  id?: Id;
  date?: string;
  day?: string;
  start_hour?: string;
  time_begin?: string;
  end_hour?: string;
  time_end?: string;

  name?: string | null;
  description?: string | null;
  timezone?: string | null;
  /** Of a webinar. */
  duration?: Figure;
  id_location?: Id | null;
  id_classroom?: Id | null;
  tool?: string | null;
  url?: string | null;
  webinar_tool?: string | null;
  has_recording?: Flag;
  join_in_advance_user?: Figure;
  join_in_advance_teacher?: Figure;
  join_in_advance_instructor?: Figure;
  is_instructor?: Flag;
  user_status?: string | null;
  instructors?: (RawInstructor | null)[] | null;
}

export interface RawLocation {
  id_location: Id;
  name?: string | null;
  address?: string | null;
  country_name?: string | null;
  telephone?: string | null;
  email?: string | null;
  photos?: { url: string | string[] }[] | null;
}

export interface RawClassroom {
  id_classroom?: Id | null;
  id_location?: Id | null;
  name?: string | null;
  details?: string | null;
  equipment?: string | null;
  seats?: Figure;
}

export interface RawSessionEnrollment {
  is_enrolled: Flag;
  status?: string | null;
  count_instructor?: Figure;
  count_tutor?: Figure;
  count_learner?: Figure;
}

export interface RawEvaluation {
  evaluator?: { username?: string; firstname?: string; lastname?: string; avatar?: string | null } | null;
  evaluation_date?: Day;
  score?: Figure;
  comment?: string | null;
  evaluation_status?: Flag;
  evaluation_attachment?: { url?: string | null; name?: string | null } | null;
}

export interface RawSession {
  id_session?: Id;
  id?: Id;
  enrolled?: RawSessionEnrollment | null;
  is_enrolled?: Flag;

  uid_session?: string | null;
  name?: string | null;
  description?: string | null;
  last_subscription_date?: Day;
  start_date?: string | null;
  end_date?: string | null;
  begin_day?: string | null;
  end_day?: string | null;
  max_enroll?: Figure;
  min_enroll?: Figure;
  score_base?: Figure;
  evaluation?: RawEvaluation | null;
  dates?: RawSessionDate[] | null;
  locations?: RawLocation[] | null;
  instructors?: (RawInstructor | null)[] | null;
  is_instructor?: Flag;
}

export interface RawSessionsDetails {
  sessions?: RawSession[] | null;
  locations?: RawLocation[] | null;
  classrooms?: RawClassroom[] | null;
}

export interface RawRecording {
  type?: string | null;
  url?: string | null;
}
