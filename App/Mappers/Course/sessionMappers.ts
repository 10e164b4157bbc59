import { type CdnAccess, signIfTrusted } from 'App/Utils/Urls/CdnAccess';
import { buildUrlWithProtocol } from 'App/Utils/Urls/UrlHelpers';

import {
  toAddress,
  toDate,
  toFlag,
  toList,
  toNumber,
  toOptionalDate,
  toOptionalId,
  toOptionalNumber,
  toOptionalRecord,
  toOptionalText,
  toText,
  toUnescapedText,
  toWords,
} from '../answerFields';
import type * as Raw from './sessionAnswer';
import type * as Records from './sessionRecords';

/** Which of the two answers a record comes from. */
type Form = 'course' | 'details';

/** `avatars` are the course's own instructors: those of a session may come without their picture. */
export const toCourseInstructor = (
  raw: Raw.RawInstructor,
  avatars: readonly Records.CourseInstructor[] = [],
): Records.CourseInstructor => {
  const instructorId = toText(raw.instructor_id || raw.idst || raw.id);
  return {
    instructorId,
    username: toText(raw.userid).replace(/^\//, '') || toText(raw.username),
    firstname: toUnescapedText(raw.firstname) || undefined,
    lastname: toUnescapedText(raw.lastname) || undefined,
    avatarUrl:
      toAddress(raw.avatar_url || raw.urlAvatar) ??
      avatars.find((other) => other.instructorId === instructorId)?.avatarUrl,
  };
};

const toInstructors = (raw: Raw.RawSession['instructors'], avatars?: readonly Records.CourseInstructor[]) =>
  toList(raw).flatMap((instructor) => (instructor ? [toCourseInstructor(instructor, avatars)] : []));

const toNewClassroomSessionDate = (raw: Raw.RawSessionDate, form: Form): Records.ClassroomSessionDate => {
  const [id, date, timeBegin, timeEnd] =
    form === 'course'
      ? [raw.id_date, raw.date, raw.start_hour, raw.end_hour]
      : [raw.id, raw.day, raw.time_begin, raw.time_end];
  return {
    type: 'classroom',
    id: toText(id),
    name: toUnescapedText(raw.name),
    description: toOptionalText(raw.description),
    date: toDate(date),
    timeBegin: toText(timeBegin),
    timeEnd: toText(timeEnd),
    timezone: toOptionalText(raw.timezone),
    locationId: toText(raw.id_location),
    classroomLocationId: toOptionalId(raw.id_classroom),
    tool: toOptionalText(raw.tool),
    webinarTool: toOptionalText(raw.webinar_tool),
    hasRecording: toFlag(raw.has_recording),
    joinInAdvanceUser: toNumber(raw.join_in_advance_user),
    joinInAdvanceTeacher: toNumber(raw.join_in_advance_teacher ?? raw.join_in_advance_instructor),
    userStatus: toOptionalText(raw.user_status),
    instructors: toInstructors(raw.instructors),
  };
};

const toWebinarSessionDate = (raw: Raw.RawSessionDate): Records.WebinarSessionDate => ({
  type: 'webinar',
  day: toDate(raw.day),
  name: toUnescapedText(raw.name),
  description: toOptionalText(raw.description),
  startHour: toText(raw.start_hour),
  timezone: toOptionalText(raw.timezone),
  duration: toNumber(raw.duration),
  joinInAdvanceUser: toNumber(raw.join_in_advance_user),
  joinInAdvanceInstructor: toNumber(raw.join_in_advance_instructor),
  webinarTool: toOptionalText(raw.webinar_tool),
  userStatus: toOptionalText(raw.user_status),
});

const toSessionLocation = (raw: Raw.RawLocation, form: Form): Records.SessionLocation => {
  const country = form === 'details' ? toText(raw.country_name) : '';
  const address = [raw.address, country].filter(Boolean).join(' - ');
  const texts = { name: raw.name, address, country, telephone: raw.telephone, email: raw.email };
  return {
    id: toText(raw.id_location),
    ...Object.fromEntries(
      Object.entries(texts).flatMap(([field, text]) => (text ? [[field, toUnescapedText(text)]] : [])),
    ),
    photos: toList(raw.photos).flatMap(({ url }) => toAddress(Array.isArray(url) ? url[0] : url) ?? []),
  };
};

const toClassroomLocation = (raw: Raw.RawClassroom): Records.ClassroomLocation => ({
  id: toText(raw.id_classroom),
  locationId: toText(raw.id_location),
  name: toUnescapedText(raw.name),
  details: toWords(raw.details),
  equipment: toWords(raw.equipment),
  seats: toOptionalText(raw.seats),
});

const toSessionEnrollment = (raw: Raw.RawSessionEnrollment): Records.SessionEnrollment => ({
  isEnrolled: toFlag(raw.is_enrolled),
  status: toOptionalText(raw.status),
  countInstructors: toNumber(raw.count_instructor),
  countTutors: toNumber(raw.count_tutor),
  countLearners: toNumber(raw.count_learner),
});

/** The platform may give the extension alone. */
const toAttachmentName = (name: string) => (!name || name.includes('.') ? name : `Attachment.${name}`);

const toClassroomEvaluation = (raw: Raw.RawEvaluation): Records.ClassroomEvaluation => ({
  evaluator: toOptionalRecord(raw.evaluator, (evaluator) => ({
    username: toText(evaluator.username),
    firstname: toUnescapedText(evaluator.firstname),
    lastname: toUnescapedText(evaluator.lastname),
    avatar: toAddress(evaluator.avatar),
  })),
  date: toDate(raw.evaluation_date),
  score: toOptionalNumber(raw.score),
  comment: toText(raw.comment),
  passed: toFlag(raw.evaluation_status),
  evaluationAttachment: toOptionalRecord(raw.evaluation_attachment, ({ url, name }) => ({
    url: toText(url),
    name: toAttachmentName(toText(name)),
  })),
});

const toSession = (raw: Raw.RawSession, form: Form) => ({
  sources: [form],
  name: toUnescapedText(raw.name),
  description: toOptionalText(raw.description),
  lastSubscriptionDate: toOptionalDate(raw.last_subscription_date),
  startDate: toOptionalDate(raw.start_date),
  endDate: toOptionalDate(raw.end_date),
  scoreBase: toOptionalNumber(raw.score_base),
  classroomLocations: [],
  ...(form === 'course'
    ? {
        id: toText(raw.id_session),
        maxEnroll: toOptionalNumber(raw.max_enroll),
        isEnrolled: toFlag(raw.enrolled?.is_enrolled),
        enrollment: toOptionalRecord(raw.enrolled, toSessionEnrollment),
        locations: toList(raw.locations).map((location) => toSessionLocation(location, form)),
      }
    : { id: toText(raw.id), isEnrolled: toFlag(raw.is_enrolled), locations: [] }),
});

export const toNewClassroomSession = (
  raw: Raw.RawSession,
  form: Form,
  avatars: readonly Records.CourseInstructor[],
): Records.ClassroomSession => ({
  ...toSession(raw, form),
  type: 'classroom',
  dates: toList(raw.dates).map((date) => toNewClassroomSessionDate(date, form)),
  beginDay: toOptionalDate(raw.begin_day) ?? toOptionalDate(raw.start_date),
  endDay: toOptionalDate(raw.end_day) ?? toOptionalDate(raw.end_date),
  evaluation: form === 'details' ? toOptionalRecord(raw.evaluation, toClassroomEvaluation) : undefined,
  instructors: toInstructors(raw.instructors, avatars),
  isInstructor: toFlag(raw.is_instructor),
});

export const toWebinarSession = (raw: Raw.RawSession, form: Form): Records.WebinarSession => ({
  ...toSession(raw, form),
  type: 'webinar',
  dates: toList(raw.dates).map(toWebinarSessionDate),
  instructors: toInstructors(raw.instructors),
});

const toSessionsDetails = (
  raw: Raw.RawSessionsDetails,
  toOneSession: (session: Raw.RawSession) => Records.CourseSession,
): Records.CourseSessionsDetails => ({
  sessions: toList(raw.sessions).map(toOneSession),
  locations: toList(raw.locations).map((location) => toSessionLocation(location, 'details')),
  classroomLocations: toList(raw.classrooms).map(toClassroomLocation),
});

export const toClassroomSessionsDetails = (raw: Raw.RawSessionsDetails, avatars: readonly Records.CourseInstructor[]) =>
  toSessionsDetails(raw, (session) => toNewClassroomSession(session, 'details', avatars));

export const toWebinarSessionsDetails = (raw: Raw.RawSessionsDetails) =>
  toSessionsDetails(raw, (session) => toWebinarSession(session, 'details'));

export const toJoinUrl = (raw: { join_url?: string | null }): { url: string } => ({ url: toText(raw.join_url).trim() });

export const toILTEventRecording = (raw: Raw.RawRecording, cdn: CdnAccess): Records.EventRecording => ({
  type: toText(raw.type),
  url: signIfTrusted(buildUrlWithProtocol(toText(raw.url)), cdn),
});
