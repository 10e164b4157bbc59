/*
 * Turns the platform's answers about courses, ratings, progress and widgets into the app's plain
 * records. `toCourseImported` is the main path: it first demands the parts that a course can't do
 * without, throwing if one is missing, then maps the instructors and hands them on to the
 * sessions, while the tree is built by recursion. `toCourseNotImported` builds the same record
 * from a marketplace offer, with fixed values for what an offer lacks. Optional fields fall back
 * instead of failing, and no state is kept between calls.
 */
import { getOwn } from 'App/Utils/Basics/getOwn';
import { CardType } from 'App/Utils/Constants/CardType';
import { TYPE_CLASSROOM, TYPE_ELEARNING, TYPE_WEBINAR } from 'App/Utils/Constants/content';
import * as Words from 'App/Utils/Constants/courses';
import type { CdnAccess } from 'App/Utils/Urls/CdnAccess';
import { getUriWithCdnQs } from 'App/Utils/Urls/UrlHelpers';

import {
  requireList,
  requireRecord,
  requireRecords,
  requireText,
  toAddress,
  toDate,
  toFlag,
  toHtml,
  toList,
  toNumber,
  toOptionalDate,
  toOptionalFlag,
  toOptionalId,
  toOptionalNumber,
  toOptionalText,
  toText,
  toUnescapedText,
  toWords,
} from '../answerFields';
import type * as Raw from './answer';
import type * as Records from './records';
import { toCourseInstructor, toNewClassroomSession, toWebinarSession } from './sessionMappers';
import type { CourseInstructor, CourseSession } from './sessionRecords';
import { EnterStatus } from './statuses';

/**
 * Compared strictly with the raw value, so a `locked` of true or "1" does not lock a node.
 */
const LOCK_WORDS = new Set<unknown>(['locked', 'locked_maxattempts', 'max_number_views']);
/**
 * A type outside this list is shown as a "textfield".
 */
const FIELD_TYPES = ['textfield', 'dropdown', 'textarea', 'date', 'accrediframe'] as const;

/** Nothing for what is no JSON text. */
const readJson = (text: unknown): Record<string, unknown> | undefined => {
  // Most nodes have no options, and a throw for each of them is slow.
  if (typeof text !== 'string' || !text) return undefined;
  try {
    return JSON.parse(text) ?? {};
  } catch {
    // Undefined rather than {}, so that `??` in the callers can tell broken text from valid but
    // empty options.
    return undefined;
  }
};

/** The chapters of a SCORM package share its files, and so its `packageResourceId`. */
const toCourseTree = (raw: Raw.RawTreeNode, packageResourceId?: string): Records.CourseTreeNode => {
  // The package's resource wins over the node's own: a chapter with resource 5 inside a package
  // with 77 gets 77.
  const resourceId = packageResourceId ?? toOptionalId(raw.resource_id) ?? '0';
  // One source or the other, never a mix: valid own options hide the inherited ones entirely, even
  // if they say nothing about phones.
  const options = readJson(raw.params) ?? readJson(raw.params_inherited);
  return {
    loId: toText(raw.id),
    resourceId,
    name: toUnescapedText(raw.name),
    description: toHtml(raw.description),
    shortDescription: toFilledWords(raw.short_description),
    type: toText(raw.type),
    thumbnail: toAddress(raw.thumbnail),
    status: toText(raw.status),
    isFolder: toFlag(raw.is_folder),
    isEndObject: toFlag(raw.is_end_object),
    locked: LOCK_WORDS.has(raw.locked),
    playable: options?.smartphone_openmode !== 'disabled',
    children: toList(raw.children).map((child) =>
      toCourseTree(child, raw.type === 'scormorg' ? resourceId : undefined),
    ),
  };
};

/**
 * `requireRecord` runs before the other fields are read, so a missing status fails with the name
 * `enter_status` instead of an anonymous type error.
 */
export const toCourseEnterStatus = (raw: Raw.RawEnterStatus): Records.CourseEnterStatus => ({
  status: toText(requireRecord(raw, 'enter_status').status),
  price: toOptionalNumber(raw.price),
  subscription: { actived: toText(raw.subscription?.status) === '1' },
});

/** The numbers alone: as texts, "0" and "1" stand for a free enrolment too. */
const toEnrollmentPolicy = (policy: unknown): Records.EnrollmentPolicy => {
  if (policy === 0) return Words.ADMIN_ENROLLED;
  // An absent policy also ends up as free enrolment.
  return policy === 1 ? Words.MODERATOR_ENROLLED : Words.FREE_ENROLLED;
};

/**
 * Looks at the raw type, before an unknown one is replaced by "textfield".
 */
const toFieldValue = ({ type, value }: Raw.RawAdditionalField): string => {
  if (type === 'date') return toDate(value);
  // Only this one may be HTML.
  return type === 'textarea' ? toText(value) : toUnescapedText(value);
};

const toAdditionalField = (raw: Raw.RawAdditionalField): Records.CourseAdditionalField => ({
  id: toText(raw.id),
  type: FIELD_TYPES.find((type) => type === raw.type) ?? 'textfield',
  title: toUnescapedText(raw.title),
  value: toFieldValue(raw),
  visibleToUser: toFlag(raw.visible_to_user),
});

/**
 * The classroom mapper receives the course's instructors, because a session may name one by id
 * alone and needs the avatar from here. For any other type than classroom and webinar, sessions in
 * the answer are dropped.
 */
const toSessions = ({ type, sessions }: Raw.RawCourse, instructors: CourseInstructor[]): CourseSession[] => {
  if (type === TYPE_CLASSROOM) return toList(sessions).map((raw) => toNewClassroomSession(raw, 'course', instructors));
  return type === TYPE_WEBINAR ? toList(sessions).map((raw) => toWebinarSession(raw, 'course')) : [];
};

/**
 * Also decides whether a course keeps its additional fields.
 */
export const hasSessions = ({ type }: { type: string }): boolean => type === TYPE_CLASSROOM || type === TYPE_WEBINAR;

/**
 * The caller decides what counts as an affiliate, since the two answers are read differently. An
 * affiliate price of 0 is treated as none, because `||` turns it into undefined.
 */
const toSale = (raw: Raw.RawCourse | Raw.RawMarketplaceCourse, isAffiliate: boolean) => ({
  allowOverbooking: toFlag(raw.allow_overbooking),
  availableSeats: Object.fromEntries(
    Object.entries(raw.available_seats ?? {}).map(([sessionId, seats]) => [sessionId, toNumber(seats)]),
  ),
  affiliatePrice: (isAffiliate && toOptionalNumber(raw.affiliate_price)) || undefined,
  onSale: toFlag(raw.on_sale),
});

/**
 * Gives undefined both for an empty value and for one with no words left, so the record never
 * holds an empty text. `canEnterReason` relies on this: its presence alone means that something
 * keeps the learner out.
 */
const toFilledWords = (value: unknown) => (value ? toWords(value) || undefined : undefined);

export const toCourseImported = (raw: Raw.RawCourse, cdn: CdnAccess): Records.CourseExtended => {
  // Comes first, so that an answer without `data` or `id` fails before any other field is touched.
  const courseId = requireText(requireRecord(raw, 'data').id, 'id');
  // The arrow keeps the index that `map` passes from reaching the mapper as a second argument.
  const instructors = requireRecords(raw.instructors, 'instructors').map((one) => toCourseInstructor(one));
  const background = requireRecord(raw.background_image, 'background_image');
  // Stays undefined without a certificate; only a real address gets the CDN's query added below.
  const certificate = toAddress(raw.certificate_url);
  return {
    _type: CardType.COURSE,
    courseId,
    marketplaceId: toOptionalText(raw.uidCourse),
    type: toText(raw.type),
    name: toUnescapedText(raw.name),
    description: toWords(raw.description),
    descriptionHTML: toHtml(raw.description),
    language: toUnescapedText(raw.lang_label),
    thumbnail: toAddress(raw.thumbnail) ?? '',
    backgroundImage: { url: toAddress(background.url) ?? '', aspectRatio: background.aspect_ratio },
    instructors,
    additionalFields: hasSessions(raw) ? toList(raw.additional_fields).map(toAdditionalField) : [],
    tree: requireRecords(raw.tree, 'tree').map((node) => toCourseTree(node)),
    learningPlans: toList(raw.learningplans).map(toText),

    status: toText(raw.status),
    completionDate: toOptionalDate(raw.completion_date),
    completionCertificate: certificate && getUriWithCdnQs({ uri: certificate, ...cdn }),
    ratingOption: toText(raw.rating_option),
    currentRating: toOptionalNumber(raw.current_rating),
    isRating: toFlag(raw.is_rated),

    enterStatus: toCourseEnterStatus(raw.enter_status),
    canEnter: toFlag(raw.can_enter),
    canEnterReason: toFilledWords(raw.can_enter_reason),
    enrolled: toOptionalFlag(raw.enrolled?.is_enrolled),
    enrollmentPolicy: toEnrollmentPolicy(raw.enrollment_policy),
    canSelfUnenroll: toFlag(raw.can_self_unenroll),
    inSoftDeadline: toFlag(raw.in_soft_deadline),
    courseDateStart: toOptionalDate(raw.course_date_start),
    courseDateEnd: toOptionalDate(raw.course_date_end),
    enrollmentDateStart: toOptionalDate(raw.enrollment_date_start),
    enrollmentDateEnd: toOptionalDate(raw.enrollment_date_end),
    deadline: toOptionalDate(raw.deadline),

    price: toNumber(raw.price),
    ...toSale(raw, toFlag(raw.is_affiliate)),

    hasESignatureEnabled: toFlag(raw.has_esignature_enabled),
    esignatureStatus: toText(raw.esignature_status) || undefined,
    esignatureTitle: toFilledWords(raw.esignature_title),
    esignatureDescription: toFilledWords(raw.esignature_description),

    sessions: toSessions(raw, instructors),
    canSessionSelfUnenroll: toFlag(raw.can_session_self_unenroll),
    canSessionChange: toFlag(raw.can_session_change),
  };
};

/** An offer of a marketplace: always e-learning, and without content until the platform has imported it. */
export const toCourseNotImported = (answer: Raw.RawMarketplaceCourse | undefined): Records.CourseExtended => {
  // The answer may be undefined, which fails here under the name "data".
  const raw = requireRecord(answer, 'data');
  // Used twice below, in the record and in its enter status, so the two can't disagree.
  const price = toNumber(raw.pricing?.price);
  return {
    _type: CardType.COURSE,
    courseId: toOptionalId(raw.id) ?? toOptionalId(raw.course_id) ?? '',
    marketplaceId: toOptionalText(raw.uidCourse),
    type: TYPE_ELEARNING,
    name: toUnescapedText(raw.title),
    description: toWords(raw.description),
    descriptionHTML: toHtml(raw.description),
    language: toUnescapedText(
      typeof raw.language === 'string' ? raw.language : requireList(raw.language, 'language')[0],
    ),
    thumbnail: toText(raw.image || raw.thumbnail),
    backgroundImage: { url: '' },
    tags: toList(raw.tags).map(toUnescapedText),
    instructors: [],
    additionalFields: [],
    tree: [],
    learningPlans: [],
    status: '',
    ratingOption: '',
    isRating: false,
    enterStatus: { status: EnterStatus.ENROLL, price },
    canEnter: true,
    enrollmentPolicy: '',
    canSelfUnenroll: false,
    inSoftDeadline: false,
    price,
    ...toSale(raw, raw.is_affiliate === true),
    hasESignatureEnabled: false,
    sessions: [],
    canSessionSelfUnenroll: false,
    canSessionChange: false,
  };
};

/**
 * Parsing as an integer cuts the fraction, so "4.9" gives 4. Text without a leading number, such
 * as "n/a", gives undefined.
 */
export const toCourseRating = (raw: { average_rating?: string | number | null }): Records.CourseRating => ({
  averageRating: toOptionalNumber(Number.parseInt(toText(raw.average_rating), 10)),
});

/**
 * The course is required, but chapters may be absent. Of the trackings only `bookmark` and `cmi`
 * are passed on, unparsed.
 */
export const toSyncronizes = (raw: Raw.RawTrackingSnapshot): Records.CourseTrackingSnapshot => {
  const course = requireRecord(raw.course, 'course');
  return {
    course: { status: toText(course.status), completionDate: toOptionalDate(course.completion_date) },
    chapters: toList(raw.chapters).map(({ lo_id, status, trackings }) => ({
      loId: toText(lo_id),
      status: toText(status),
      trackings: trackings ? { bookmark: trackings.bookmark, cmi: trackings.cmi } : undefined,
    })),
  };
};

/**
 * Widgets that need nothing beyond their place and type. A kind listed neither here nor as
 * "comments" is left out of the course.
 */
const plainWidgets = {
  questions: Words.COURSE_QUESTIONS_ANSWERS_WIDGET,
  virtuallab: Words.COURSE_VIRTUAL_LAB,
  coursedocs: Words.COURSE_FILE_REPOSITORY_WIDGET,
} as const;

/** A comments widget whose forum can't be read gets none: the course's other widgets must not suffer for it. */
export const toCourseWidgets = (raw: Raw.RawCourseWidgets): Records.CourseWidget[] =>
  toList(raw.widgets).flatMap((widget): Records.CourseWidget[] => {
    const place = { id: toText(widget.id), position: toNumber(widget.position) };
    if (widget.content_type === 'comments') {
      // Broken or missing params give an empty id instead of an error.
      const forumId = toText(readJson(widget.params)?.forum_id);
      return [{ ...place, type: Words.COURSE_COMMENT_WIDGET, title: toUnescapedText(widget.title), forumId }];
    }
    // Looks only at the table's own keys, so a content type such as "constructor" finds nothing.
    const type = getOwn(plainWidgets, widget.content_type);
    // `flatMap` removes the empty list, and the unknown widget with it.
    return type ? [{ ...place, type }] : [];
  });
