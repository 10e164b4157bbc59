// A session comes in two answers: in that of its course, and with more details in that of the course's sessions.

export interface CourseInstructor {
  instructorId: string;
  username: string;
  firstname?: string | undefined;
  lastname?: string | undefined;
  avatarUrl?: string | undefined;
}

/** An event of a classroom session: in a room, or in a web tool. */
export interface ClassroomSessionDate {
  type: 'classroom';
  id: string;
  name: string;
  description?: string | undefined;
  /** "2026-12-24". With the two times of day, "09:00:00", it is the wall clock in `timezone`. */
  date: string;
  timeBegin: string;
  timeEnd: string;
  timezone?: string | undefined;
  /** Names a `SessionLocation` of the session. */
  locationId: string;
  /** Names a `ClassroomLocation`. */
  classroomLocationId?: string | undefined;
  tool?: string | undefined;
  webinarTool?: string | undefined;
  hasRecording: boolean;
  /** Minutes. */
  joinInAdvanceUser: number;
  joinInAdvanceTeacher: number;
  userStatus?: string | undefined;
  instructors: CourseInstructor[];
}

export interface WebinarSessionDate {
  type: 'webinar';
  /** "2026-12-24"; also what names the event when the learner joins it. */
  day: string;
  name: string;
  description?: string | undefined;
  /** "09:00:00", on the wall clock in `timezone`. */
  startHour: string;
  timezone?: string | undefined;
  /** Minutes, like the two below. */
  duration: number;
  joinInAdvanceUser: number;
  joinInAdvanceInstructor: number;
  webinarTool?: string | undefined;
  userStatus?: string | undefined;
}

/** A place where a session meets. What the answer doesn't tell is absent, so that it overwrites nothing. */
export interface SessionLocation {
  id: string;
  name?: string;
  address?: string;
  country?: string;
  telephone?: string;
  email?: string;
  photos: string[];
}

/** A room at a place. */
export interface ClassroomLocation {
  id: string;
  locationId: string;
  name: string;
  details?: string | undefined;
  equipment?: string | undefined;
  seats?: string | undefined;
}

export interface SessionEnrollment {
  isEnrolled: boolean;
  /** "waiting" is a place on the waiting list. */
  status?: string | undefined;
  countInstructors: number;
  countTutors: number;
  countLearners: number;
}

export interface ClassroomEvaluation {
  evaluator?: { username: string; firstname: string; lastname: string; avatar?: string | undefined } | undefined;
  date: string;
  score?: string | number | undefined;
  comment: string;
  passed: boolean;
  evaluationAttachment?: { url: string; name: string } | undefined;
}

interface Session {
  id: string;
  /** The answers that the record was made of. */
  sources: ('course' | 'details')[];
  name: string;
  description?: string | undefined;
  lastSubscriptionDate?: string | undefined;
  startDate?: string | undefined;
  endDate?: string | undefined;
  maxEnroll?: number | undefined;
  isEnrolled: boolean;
  /** Only the course's answer tells it. */
  enrollment?: SessionEnrollment | undefined;
  scoreBase?: string | number | undefined;
  locations: SessionLocation[];
  classroomLocations: ClassroomLocation[];
  instructors: CourseInstructor[];
}

export interface ClassroomSession extends Session {
  type: 'classroom';
  dates: ClassroomSessionDate[];
  beginDay?: string | undefined;
  endDay?: string | undefined;
  evaluation?: ClassroomEvaluation | undefined;
  isInstructor: boolean;
}

export interface WebinarSession extends Session {
  type: 'webinar';
  dates: WebinarSessionDate[];
}

export type CourseSession = ClassroomSession | WebinarSession;

export interface CourseSessionsDetails {
  sessions: CourseSession[];
  locations: SessionLocation[];
  classroomLocations: ClassroomLocation[];
}

export interface EventRecording {
  type: string;
  url: string;
}
