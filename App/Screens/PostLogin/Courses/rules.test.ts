import { describe, expect, test } from 'vitest';

import { dayjs } from 'App/I18n/dates';
import { toCourseNotImported } from 'App/Mappers/Course/mappers';
import type { CourseExtended, CourseTreeNode } from 'App/Mappers/Course/records';

import { getEnrolmentNews, getNotices, type NoticeContext, notices } from './CourseScreen/notices';
import {
  getAdditionalBadges,
  getClosedReason,
  getPrice,
  getProgressData,
  getRateable,
  isEnrolled,
} from './shared/courseFacts';
import { courseRules } from './shared/courseRules';
import { canDownloadLo, courseContainsDownloadableLos, getIdsToDownload } from './shared/downloadRules';
import { findLinkedObject, getObjectState, getObjectToPlay, getVisibleRows, toggleFolder } from './shared/objectRules';

type Fields = Partial<CourseExtended>;

const course = (status: string, fields: Fields = {}): CourseExtended => ({
  ...toCourseNotImported({ id: 1, title: 'Coffee', language: [] }),
  enrollmentPolicy: 'FREE_ENROLLED',
  enterStatus: { status },
  ...fields,
});
const node = (loId: string, fields: Partial<CourseTreeNode> = {}): CourseTreeNode => ({
  loId,
  resourceId: '0',
  name: '',
  description: '',
  type: 'video',
  status: 'not_started',
  isFolder: false,
  isEndObject: false,
  locked: false,
  playable: true,
  children: [],
  ...fields,
});
const folder = (loId: string, ...children: CourseTreeNode[]) =>
  node(loId, { type: 'folder', isFolder: true, children });
const inHours = (hours: number) => dayjs().add(hours, 'hour').format('YYYY-MM-DD HH:mm:ss');
const signsBy = (...types: string[]) => ({ enabled: true, authTypes: types.map((type) => ({ type, enabled: true })) });

describe('what the learner is told on arrival', () => {
  const context: NoticeContext = {
    rules: courseRules.current.elearning,
    user: { email: '', authenticatorAppPairDate: '' },
    eSignature: signsBy('email'),
    isEcommerceActive: true,
  };
  const forSale = { onSale: true, price: 50 };
  const toSign = { hasESignatureEnabled: true, esignatureStatus: 'locked' };
  const subscribed = { status: 'enroll', subscription: { actived: true } };

  test.each<[string, Fields, Partial<NoticeContext>, (keyof typeof notices)[]]>([
    ['play', {}, {}, []],
    ['locked', { enrollmentPolicy: 'ADMIN_ENROLLED' }, {}, ['onlyAdmin']],
    ['locked', { courseDateEnd: inHours(-2) }, {}, ['noSelfEnrolment', 'expired']],
    ['locked', { courseDateStart: inHours(2) }, {}, ['noSelfEnrolment']],
    ['locked', { courseDateEnd: inHours(-2), inSoftDeadline: true }, {}, ['noSelfEnrolment']],
    ['in_waiting_list_enroll', {}, {}, ['noSelfEnrolment']],
    ['in_waiting_list_enroll', { type: 'classroom' }, { rules: courseRules.current.classroom }, []],
    ['in_waiting_list_enroll', { type: 'classroom' }, { rules: courseRules.classic.classroom }, ['noSelfEnrolment']],
    ['play', toSign, {}, ['needsEmail']],
    ['play', toSign, { eSignature: signsBy('email', 'authenticatorapp') }, ['needsAuthenticator']],
    ['play', toSign, { user: { email: 'a@b.example', authenticatorAppPairDate: '' } }, []],
    ['play', { ...toSign, status: 'completed' }, {}, []],
    ['buy', forSale, {}, ['buyOnDesktop']],
    ['buy', forSale, { isEcommerceActive: false }, []],
    ['enroll', { ...forSale, enterStatus: subscribed }, {}, []],
    ['buy', { ...forSale, learningPlans: ['3'], lpEnterStatus: { status: 'play' } }, {}, ['buyForPlan']],
    ['enroll', { type: 'classroom' }, {}, ['noSessions']],
    ['enroll', { type: 'webinar' }, {}, ['enrolOnDesktop']],
  ])('%s with %j', (status, fields, other, expected) =>
    expect(getNotices(course(status, fields), { ...context, ...other })).toEqual(expected.map((name) => notices[name])),
  );

  test.each([
    ['play', false, 'elearning', 'successfully enrolled'],
    ['in_waiting_list', true, 'elearning', 'admin approval'],
    ['in_waiting_list_play', true, 'classroom', 'course waiting list'],
    ['play', true, 'classroom', 'session waiting list'],
  ] as const)('an enrolment that ends in %s, waiting %s, in %s', (status, waiting, kind, words) =>
    expect(getEnrolmentNews(course(status), { waiting }, courseRules.current[kind])).toContain(words),
  );

  test('a closed course gives its reason, but no word that is meant for programs', () => {
    const closed = ['locked', 'buy', 'in_waiting_list', 'in_waiting_list_play', 'something new'];
    for (const status of closed) expect(getClosedReason(course(status))?.title).toBeTruthy();
    expect(getClosedReason(course('enroll'))).toBeUndefined();
    const sold = { onSale: true, price: 50 };
    expect(getClosedReason(course('buy', sold))?.title).toContain('Purchasing');
    const covered = course('buy', { ...sold, enterStatus: { status: 'buy', subscription: { actived: true } } });
    expect([getPrice(covered), getClosedReason(covered)?.title]).toEqual([0, expect.stringContaining('Enrollment')]);
    expect(getClosedReason(course('play', { canEnterReason: 'Others first' }))?.subtitle).toBe('Others first');
    expect(getClosedReason(course('play', { canEnterReason: 'lp_expired' }))).not.toHaveProperty('subtitle');
  });
});

describe('the facts of a course', () => {
  test('progress counts objects at any depth; a completed course is at 100', () => {
    const tree = [node('1', { status: 'completed' }), folder('f', node('2', { status: 'completed' }), node('3'))];
    expect(getProgressData(course('play', { tree }))).toEqual({
      numberOfItems: 3,
      numberOfCompletedItems: 2,
      percentageOfCompletion: 67,
    });
    expect(getProgressData(course('play')).percentageOfCompletion).toBe(0);
    expect(getProgressData(course('play', { tree, status: 'completed' })).percentageOfCompletion).toBe(100);
  });

  test.each([
    [-50, ['EXPIRED 2 DAYS AGO']],
    [-26, [expect.stringMatching(/^EXPIRED ON \d/)]],
    [3, [expect.stringMatching(/^EXPIRES ON \d/)]],
    [26, ['EXPIRES IN 1 DAY']],
    [15 * 24 + 20, ['EXPIRES IN 15 DAYS']],
    [16 * 24 + 2, []],
  ])('a deadline in %i hours', (hours, labels) =>
    expect(getAdditionalBadges(course('play', { deadline: inHours(hours) })).map(({ label }) => label)).toEqual(labels),
  );

  test('price, rating and the time of an enrolment', () => {
    const enterStatus = { status: 'buy', subscription: { actived: true } };
    const prices: Fields[] = [{}, { affiliatePrice: 60 }, { onSale: false }, { enterStatus }];
    expect(prices.map((fields) => getPrice(course('buy', { onSale: true, price: 80, ...fields })))).toEqual([
      80, 60, 0, 0,
    ]);
    const options = ['always', 'only_enrolled', 'only_completed', 'disabled', ''];
    expect(options.map((ratingOption) => getRateable(course('play', { ratingOption })))).toEqual([
      true,
      true,
      false,
      false,
      false,
    ]);
    const windows: Fields[] = [
      {},
      { enrollmentDateEnd: inHours(-1) },
      { enrollmentDateStart: inHours(1) },
      { enrollmentDateEnd: '?' },
    ];
    expect(windows.map((fields) => isEnrolled(course('play', { enrolled: true, ...fields })))).toEqual([
      true,
      false,
      false,
      false,
    ]);
  });
});

describe('the objects', () => {
  const signature = node('e-signature', { type: 'e-signature', status: 'locked' });
  const unsigned = { esignatureStatus: 'locked' };
  const open = { canOpen: true, isDisabled: false };

  test.each<[string, CourseTreeNode, CourseExtended, object, object]>([
    ['in a soft deadline', node('1'), course('locked', { inSoftDeadline: true }), {}, open],
    ['before the enrolment', node('1'), course('enroll'), {}, { canOpen: false, isDisabled: true }],
    ['for a power user', node('1'), course('locked'), { opensAnyRow: true }, open],
    ['for desktops only', node('1', { playable: false }), course('play'), {}, { canOpen: false, isDisabled: false }],
    ['offline and not downloaded', node('1'), course('play'), { isOfflineMode: true }, { isDisabled: true }],
    ['a signature not yet due', signature, course('play', unsigned), {}, { canOpen: false, badge: 'locked' }],
    [
      'a signature not required',
      signature,
      course('play', { ...unsigned, status: 'completed' }),
      {},
      { ...open, badge: undefined },
    ],
    ['a signature offline', signature, course('play', unsigned), { isOfflineMode: true }, { ...open, badge: 'alert' }],
  ])('a row %s', (_, object, shown, context, expected) =>
    expect(
      getObjectState(object, { course: shown, isOfflineMode: false, opensAnyRow: false, ...context }, false),
    ).toMatchObject(expected),
  );

  test('the main button goes on with what is open to the learner', () => {
    const done = node('done', { status: 'completed' });
    const begun = node('begun', { status: 'in_progress' });
    const lockedBegun = node('locked', { status: 'in_progress', locked: true });
    const forDesktop = node('desktop', { playable: false });
    const lists = [
      [node('new'), begun],
      [lockedBegun, done, forDesktop, node('new')],
      [done],
      [lockedBegun, signature],
    ];
    expect(lists.map((objects) => getObjectToPlay(objects)?.loId)).toEqual(['begun', 'new', 'done', undefined]);
  });

  test('a link to object 12 opens neither 112 nor 120, and nothing in a closed course', () => {
    const tree = [node('112'), node('120'), folder('f', node('12', { children: [node('12:1'), node('12:2')] }))];
    const find = (loId: string, status = 'play') => findLinkedObject(course(status, { tree }), loId)?.loId;
    expect([find('12'), find('12:2'), find('1'), find('12', 'enroll')]).toEqual(['12', '12:2', undefined, undefined]);
  });

  test('a folder that closes takes the folders inside it along', () => {
    const inner = folder('inner', node('1'));
    const outer = folder('outer', inner);
    const show = (...presses: CourseTreeNode[]) =>
      getVisibleRows([outer], presses.reduce<ReadonlySet<string>>(toggleFolder, new Set())).map(
        ({ node: { loId }, depth }) => `${depth}${loId}`,
      );
    expect(show(outer, inner)).toEqual(['0outer', '1inner', '21']);
    expect(show(outer, inner, outer, outer)).toEqual(['0outer', '1inner']);
  });

  test('a download asks for a package once, and the classic screen looks into no folder', () => {
    const scorm = node('2', { type: 'scormorg', children: [node('2:1')] });
    const tree = [folder('f', scorm, node('3', { type: 'deliverable' }), node('4', { playable: false })), signature];
    const shown = course('play', { tree });
    expect(getIdsToDownload(shown)).toEqual(['2']);
    expect([scorm, signature].map((object) => canDownloadLo(object, 'everyType'))).toEqual([true, false]);
    expect(courseContainsDownloadableLos(shown, courseRules.current.elearning, 'usualTypes')).toBe(true);
    expect(courseContainsDownloadableLos(shown, courseRules.classic.elearning, 'usualTypes')).toBe(false);
  });
});
