/*
 * Pins down how raw answers become course records, mostly through tables of a raw fragment and the
 * part of the result that it must produce. `toCourse` and `node` fill in the required fields, so
 * each row shows only what matters to it. Most checks use `toMatchObject`, which ignores further
 * fields of an object but still demands the same length of a list, so an entry that should have
 * been dropped fails the test.
 */
import { describe, expect, test } from 'vitest';

import { noCdnAccess } from 'App/Utils/Urls/CdnAccess';

import type { RawCourse, RawTreeNode } from './answer';
import { toBadge } from './badges';
import { getRefusalReason, toAdditionalEnrollmentFields, toVirtualEnrollRequest } from './enrolmentMappers';
import { toCourseImported, toCourseNotImported, toCourseRating, toCourseWidgets } from './mappers';
import { toClassroomSessionsDetails } from './sessionMappers';
import { getInternalStatus, itemCanNotEnterReasonFromSearch } from './statuses';
import { flattenCourseTree } from './tree';

/**
 * The smallest course that the mapper accepts. `fields` is spread last, so a row can also take a
 * required field away by setting it to undefined.
 */
const toCourse = (fields: Partial<RawCourse>) =>
  toCourseImported(
    {
      id: 7,
      name: 'Coffee',
      type: 'elearning',
      instructors: [],
      tree: [],
      background_image: {},
      enter_status: { status: 'play' },
      ...fields,
    },
    noCdnAccess,
  );
const node = (id: number | string, fields: Partial<RawTreeNode> = {}): RawTreeNode => ({
  id,
  name: 'Object',
  type: 'video',
  ...fields,
});

describe('a course', () => {
  // Rows that look alike differ on purpose: policy 0 and policy "0" mean different things, and
  // sessions and additional fields vanish because the default type is "elearning". In the first
  // row `&amp;amp;` is decoded only one step, to `&amp;`, in both forms of the description.
  test.each<[Partial<RawCourse>, object]>([
    [
      { description: '<p>Press &lt;Enter&gt; &amp;amp; <b>wait</b></p>' },
      {
        description: 'Press <Enter> &amp; wait',
        descriptionHTML: '<p>Press &lt;Enter&gt; &amp; <b>wait</b></p>',
      },
    ],
    [{ enrollment_policy: 0 }, { enrollmentPolicy: 'ADMIN_ENROLLED' }],
    [{ enrollment_policy: '0' }, { enrollmentPolicy: 'FREE_ENROLLED' }],
    [{ can_enter_reason: '' }, { canEnterReason: undefined }],
    [{ is_affiliate: '1', affiliate_price: ' 12.50 EUR' }, { affiliatePrice: 12.5 }],
    [{ is_affiliate: false, affiliate_price: '12' }, { affiliatePrice: undefined }],
    [
      { enter_status: { status: 'buy', subscription: { status: '1' } } },
      { enterStatus: { subscription: { actived: true } } },
    ],
    [
      { sessions: [{ id_session: 1 }], additional_fields: [{ id: 1, type: 'x', title: '' }] },
      { sessions: [], additionalFields: [] },
    ],
    [
      { instructors: [{ userid: '//ann', idst: 4, urlAvatar: '//cdn.example/a' }] },
      { instructors: [{ username: '/ann', instructorId: '4', avatarUrl: 'https://cdn.example/a' }] },
    ],
  ])('reads %j', (fields, expected) => expect(toCourse(fields)).toMatchObject(expected));

  // The error has to quote the field's name, so that a broken answer can be traced to its cause.
  test.each(['id', 'instructors', 'tree', 'enter_status', 'background_image'])('fails without its %s', (field) =>
    expect(() => toCourse({ [field]: undefined })).toThrow(`"${field}"`),
  );

  // Switches an object off for phones. The rows below place it in the node's own options or in the
  // inherited ones.
  const off = JSON.stringify({ smartphone_openmode: 'disabled' });
  // Broken own options ("{") let the inherited ones apply, but valid empty ones ("{}") hide them.
  // A `locked` of true is no lock, since only certain words are.
  test.each<[Partial<RawTreeNode>, object]>([
    [{ locked: 'locked_maxattempts' }, { locked: true }],
    [{ locked: true }, { locked: false }],
    [{ short_description: 'Don&#039;t <b>steam</b>' }, { shortDescription: "Don't steam" }],
    [{ params: off }, { playable: false }],
    [{ params: '{', params_inherited: off }, { playable: false }],
    [{ params: '{}', params_inherited: off }, { playable: true }],
    [{ description: '&lt;p&gt;A&amp;nbsp;B&lt;/p&gt;' }, { description: '<p>A&nbsp;B</p>', resourceId: '0' }],
  ])('reads an object with %j', (fields, expected) =>
    expect(toCourse({ tree: [node(1, fields)] }).tree[0]).toMatchObject(expected),
  );

  test('counts a package beside its chapters, which share its resource, and no folder', () => {
    // The chapter's own resource 5 must give way to the package's 77.
    const scorm = node(2, { type: 'scormorg', resource_id: 77, children: [node('2:1', { resource_id: 5 })] });
    // The folder's resource 9 must not reach its children: only a package hands its resource down,
    // so object 3 keeps 6.
    const course = toCourse({
      tree: [node(1, { is_folder: 1, resource_id: 9, children: [scorm, node(3, { resource_id: 6 })] })],
    });
    expect(flattenCourseTree(course).map(({ loId, resourceId }) => `${loId}=${resourceId}`)).toEqual([
      '2=77',
      '2:1=77',
      '3=6',
    ]);
  });

  // The offer has no `id`, so `course_id` stands in. Its `is_affiliate` is the text "1", which
  // does not count for an offer, and the affiliate price of 3 is therefore dropped.
  test('of a marketplace is open to enrolment at its price', () =>
    expect(
      toCourseNotImported({
        course_id: 'lynda-1',
        title: 'Tea',
        language: [],
        pricing: { price: 5 },
        is_affiliate: '1',
        affiliate_price: 3,
      }),
    ).toMatchObject({
      courseId: 'lynda-1',
      language: '',
      enterStatus: { status: 'enroll', price: 5 },
      affiliatePrice: undefined,
    }));
});

// The two answers name the same facts differently, such as `id_date` and `id`, or `start_hour` and
// `time_begin`. Both must give equal dates, because merging replaces one with the other.
test('a session reads alike from both answers, and a place keeps its address without a country', () => {
  // The session below names this instructor by id alone, so the avatar can only come from the
  // course's list.
  const instructors = [{ instructor_id: 4, avatar_url: 'https://cdn.example/a' }];
  const shared = { id_classroom: 3, join_in_advance_instructor: '15' };
  const course = toCourse({
    type: 'classroom',
    instructors,
    sessions: [
      {
        id_session: 1,
        start_date: '2027-01-04',
        instructors: [null, { id: 4 }],
        dates: [{ id_date: 2, date: '2027-01-04', start_hour: '09:00:00', end_hour: '10:00:00', ...shared }],
      },
    ],
  });
  const details = toClassroomSessionsDetails(
    {
      sessions: [
        {
          id: 1,
          dates: [{ id: 2, day: '2027-01-04', time_begin: '09:00:00', time_end: '10:00:00', ...shared }],
          evaluation: { evaluation_attachment: { url: 'u', name: 'pdf' } },
        },
      ],
      locations: [
        { id_location: 1, address: 'Via Roma 1', photos: [{ url: ['//cdn.example/p'] }] },
        { id_location: 2, address: 'Kaj 2', country_name: 'Sweden' },
      ],
    },
    course.instructors,
  );
  // The list of one instructor also proves that the null entry was skipped.
  expect(course.sessions[0]).toMatchObject({
    id: '1',
    beginDay: '2027-01-04',
    isEnrolled: false,
    instructors: [{ avatarUrl: 'https://cdn.example/a' }],
    dates: [{ id: '2', timeBegin: '09:00:00', classroomLocationId: '3', joinInAdvanceTeacher: 15 }],
  });
  expect(details.sessions[0]?.dates).toEqual(course.sessions[0]?.dates);
  // An attachment named just "pdf" gets a readable name with that as its extension.
  expect(details.sessions[0]).toMatchObject({
    evaluation: { passed: false, evaluationAttachment: { name: 'Attachment.pdf' } },
  });
  // Strict equality also rejects a key that is present but undefined. That matters for `country`:
  // `mergeSessions` spreads these places over the session's own, and an undefined country would
  // erase a known one.
  expect(details.locations).toStrictEqual([
    { id: '1', address: 'Via Roma 1', photos: ['https://cdn.example/p'] },
    { id: '2', address: 'Kaj 2 - Sweden', country: 'Sweden', photos: [] },
  ]);
});

const widget = (content_type: string, params?: string) => ({ id: 1, position: 0, content_type, params });

// Four widgets go in and three come out. The unreadable comments widget stays with an empty forum
// id, and only the unknown "news" is dropped.
test('a broken comments widget takes no other widget away', () => {
  const widgets = [
    widget('comments', '{'),
    widget('comments', '{"forum_id":12}'),
    widget('news'),
    widget('coursedocs'),
  ];
  expect(toCourseWidgets({ widgets })).toMatchObject([
    { forumId: '' },
    { forumId: '12' },
    { type: 'COURSE_FILE_REPOSITORY_WIDGET' },
  ]);
});

test('the small answers around an enrolment', () => {
  // The options are written as 2 before 1 because JavaScript lists integer-like keys in ascending
  // order; the result therefore starts with 1, whatever the order in the answer.
  const items = [{ id: 1, type: '2', title: 'R&amp;D', mandatory: '0', options: { 2: 'b', 1: 'a' } }];
  expect(toAdditionalEnrollmentFields({ items }).items).toMatchObject([
    { title: 'R&D', mandatory: false, options: [{ key: '1' }, { key: '2' }] },
  ]);
  // Covers a list, reasons by code with an empty text first, an empty list and no errors at all.
  expect([['Full'], { full: ['', 'Full'] }, [], undefined].map(getRefusalReason)).toEqual([
    'Full',
    'Full',
    undefined,
    undefined,
  ]);
  // Stars are cut, not rounded: 4.9 gives 4.
  expect(['4.9', 'n/a'].map((average_rating) => toCourseRating({ average_rating }).averageRating)).toEqual([
    4,
    undefined,
  ]);
  const offer = { courseId: '123', userId: '42', title: '', description: '', thumbnail: '' };
  // Only the LIL course keeps its id as text. A provider without a catalogue sends an empty
  // `provider_id`.
  expect(['GO1', 'LIL', ''].map((providerId) => toVirtualEnrollRequest({ ...offer, providerId }))).toMatchObject([
    { provider_id: 6, courses: [{ course_id: 123, user_ids: [42] }] },
    { provider_id: 5, courses: [{ course_id: '123' }] },
    { provider_id: '' },
  ]);
});

// A reason not to enter beats a soft deadline, while the deadline opens a plain lock. In the row
// with the price, `more` replaces the whole `enterStatus`. "constructor" checks that a word is not
// looked up among the properties that objects inherit.
test.each([
  ['play', {}, 'play'],
  ['play', { canEnterReason: 'Others first', inSoftDeadline: true }, 'cant_enter'],
  ['locked', { inSoftDeadline: true }, 'play'],
  ['in_waiting_list_enroll', {}, 'enroll'],
  ['in_waiting_list_play', {}, 'locked'],
  ['in_waiting_list', {}, 'locked'],
  ['in_waiting_list', { enterStatus: { status: 'in_waiting_list', price: 25 } }, 'buy'],
  ['constructor', {}, undefined],
])('the enter status %s with %j means %s', (status, more, expected) =>
  expect(getInternalStatus({ enterStatus: { status }, ...more })).toBe(expected),
);

test('badges, and what keeps a result of the search closed', () => {
  // Spellings are matched exactly: "Completed" with a capital is not listed and gets no badge,
  // just like "not_started".
  const statuses = ['In Progress', 'passed', 'max_number_views', 'not_started', 'Completed'];
  expect(statuses.map((status) => toBadge({ locked: false, status }))).toEqual([
    'progress',
    'done',
    'locked',
    undefined,
    undefined,
  ]);
  expect(toBadge({ locked: true, status: 'completed' })).toBe('locked');

  // Accepts any text containing "locked", so the message can be reworded without breaking the
  // test.
  const locked = expect.stringMatching(/locked/i);
  // A waiting learner is held back unless the item can be enrolled in, and `itemCanEnroll` "0"
  // closes it only to those who are not enrolled.
  expect(
    [
      {},
      { canEnter: false, waiting: false, canEnterReason: 'Later' },
      { canEnter: false, waiting: true },
      { canEnter: false, waiting: true, itemCanEnroll: '1' },
      { itemCanEnroll: '0', isUserEnrolled: true },
      { itemCanEnroll: '0', isUserEnrolled: false },
    ].map(itemCanNotEnterReasonFromSearch),
  ).toEqual([undefined, 'Later', locked, undefined, undefined, locked]);
});
