import { afterAll, beforeAll, expect, test } from 'vitest';

import { noCdnAccess as cdn } from 'App/Utils/Urls/CdnAccess';
import { issueAccessToken } from 'sandbox/account/data';
import { startSandbox, type Sandbox } from 'sandbox/server';

import { toData } from './ActivityOverview/mappers';
import { toActivityStreamResponse } from './ActivityStream/mappers';
import * as Asset from './Asset/mappers';
import * as Bootstrap from './Bootstrap/mappers';
import * as Catalogs from './Catalogs/mappers';
import { toCdnData } from './Cdn/mappers';
import * as Channels from './Channels/channels';
import { toChip } from './Channels/chips';
import { toChannelsSettings } from './Channels/mappers';
import * as Checklist from './Checklist/mappers';
import { toCommentItemQuestions } from './Comments/mappers';
import { toAdditionalEnrollmentFields } from './Course/enrolmentMappers';
import * as Course from './Course/mappers';
import * as Sessions from './Course/sessionMappers';
import { toDownloadCourse } from './Download/mappers';
import * as Gamification from './Gamification/mappers';
import { toEmbeddableLO, toLaunchParams } from './LearningObject/mappers';
import { toLearningPlan } from './LearningPlan/mappers';
import { toMyCalendarResponse } from './MyCalendar/mappers';
import { toCoursesAndLPWidget } from './MyCourses/mappers';
import { toOptionalFilters } from './OptionalFilters/mappers';
import { toPage } from './Pages/mappers';
import * as Playlist from './Playlist/mappers';
import { toPolicyFields } from './Policy/fields';
import { toGetTrackPolicyProfileResponse } from './Policy/mappers';
import { toPlayParams } from './Quiz/mappers';
import { toAdditionalField } from './Registration/mappers';
import * as Search from './Search/mappers';
import * as Session from './Session/mappers';
import { toRole, toSkill } from './Skills/mappers';
import * as TaskList from './TaskList/mappers';
import { toTrackTermsAndConditionsProfileResponse } from './TermsAndConditions/mappers';
import { toUserProfile } from './UserProfile/mappers';

type Read = (answer: ReturnType<typeof JSON.parse>) => unknown;

const one =
  (map: Read): Read =>
  ({ data }) =>
    map(data);
const each =
  (map: Read): Read =>
  ({ data }) =>
    (data.items ?? data).map((item: unknown) => map(item));

const course = one((raw) => Course.toCourseImported(raw, cdn));
const page = one((raw) => toPage(raw, 'en'));
const launch = one(({ launch_params }) => [
  toLaunchParams(launch_params, cdn),
  toEmbeddableLO('1', launch_params, true),
]);

/** Every kind of answer, and what the client makes of it. */
const readings: Record<string, Read> = {
  '/manage/v1/mobile/bootstrap': one(Bootstrap.toBootstrap),
  '/manage/v1/auth0/settings': one(Bootstrap.toAuth0Settings),
  '/manage/v1/user/session': one((raw) => Session.toUser(raw, 'en')),
  '/manage/v1/multidomain': each(Session.toMultiDomain),
  '/manage/v1/cdn-cookies/urls': one(toCdnData),
  '/zeph/widget/v1/user_profile/101': one(toUserProfile),
  '/manage/v1/user_fields?as_array=1&user_id=101': each(toAdditionalField),
  '/manage/v1/policy/track': one((raw) => toPolicyFields(toGetTrackPolicyProfileResponse(raw, 'en'))),
  '/manage/v1/termsandconditions/track': one((raw) => toTrackTermsAndConditionsProfileResponse(raw, 'en')),
  '/learn/v1/courses/12': course,
  '/learn/v1/courses/16': course,
  '/learn/v1/courses/33': course,
  '/learn/v1/courses/39': course,
  '/learn/v1/courses/12/widgets': one(Course.toCourseWidgets),
  '/learn/v1/courses/12/rating': one(Course.toCourseRating),
  '/learn/v1/courses/12/download': one(toDownloadCourse),
  '/learn/v1/courses/33/sessions': one((raw) => Sessions.toClassroomSessionsDetails(raw, [])),
  '/learn/v1/courses/39/sessions': one(Sessions.toWebinarSessionsDetails),
  '/manage/v1/enrollment_fields?course_id=21': one(toAdditionalEnrollmentFields),
  '/learn/v1/lp/401': one((raw) => toLearningPlan(raw, cdn)),
  '/learn/v1/lo/12001/play?context=mivora': launch,
  '/learn/v1/lo/12003/play?context=mivora': launch,
  '/learn/v1/lo/12020/play?context=mivora': launch,
  '/learn/v1/lo/12021/play?context=mivora': launch,
  '/learn/v1/lo/12022/play?context=mivora': launch,
  '/learn/v1/lo/19001/play?context=mivora': one(({ launch_params }) => toPlayParams(launch_params)),
  '/otj/v1/users/101/assignments': one(Checklist.toMyChecklists),
  '/otj/v1/assignments/2': one(({ item }) => Checklist.toChecklistDetail(item)),
  '/zeph/widget/v1/courses/101': toCoursesAndLPWidget,
  '/zeph/widget/v1/channels/settings': toChannelsSettings,
  '/zeph/widget/v1/activity_overview/101?interval[from]=2026-01-01&interval[to]=2026-01-08': toData,
  '/zeph/widget/v1/activity_stream?enrollment[id_user]=101': toActivityStreamResponse,
  '/zeph/widget/v1/gamification?id_user=101&tabs[badges][content]=1': Gamification.toGamificationData,
  '/manage/v1/gamification/summary': one(Gamification.toSummary),
  '/manage/v1/user/events?user_id=101&start_date=2020-01-01&end_date=2040-01-01': one(toMyCalendarResponse),
  '/zeph/widget/v1/task?id_user=101&tabs[upcoming_deadline][level][0]=student': (answer) =>
    TaskList.toTaskListDetails('upcoming_deadline', answer),
  '/learn/v1/catalog_content/internal/preview': (answer) => Catalogs.toCatalogPageFromPreview(answer, false),
  '/learn/v1/catalog_content/internal': (answer) => Catalogs.toCatalogPageFromInternal(answer, 'grid'),
  '/learn/v1/catalog_content/internal/general': Catalogs.toCatalogPageFromGeneral,
  '/learn/v1/categories': Catalogs.toCatalogCategories,
  '/learn/v1/catalog/internal_filters': one(toOptionalFilters),
  '/learn/v1/channels?exclude_channels_info=0': Channels.toAllChannels,
  '/learn/v1/channels?exclude_channels_info=1': Channels.toAllChannelsWidget,
  '/manage/v1/channels': each(toChip),
  '/share/v1/assets/1': one((raw) => Asset.toAsset(raw, cdn)),
  '/share/v1/assets/1/player': one((raw) => Asset.toAssetPlayer(raw, '')),
  '/share/v1/user/myassets': (answer) => Asset.toListItems(answer).map(Asset.toMyAssets),
  '/share/v1/similars/1': (answer) => Asset.toListItems(answer).map(Asset.toRelateds),
  '/zeph/share/v1/playlist/201': Playlist.toPlaylist,
  '/share/v1/playlists': one(Playlist.toListOfPlaylist),
  '/share/v1/questions?id_asset=1': one(Asset.toAssetCommentsResponse),
  '/share/v1/questions?id_course=12': one(toCommentItemQuestions),
  '/manage/v1/globalsearch?criteria=coffee': one(Search.toSearchTabs),
  '/manage/v1/globalsearch/search?criteria=coffee&g=6': one((raw) =>
    Search.toSearchResultPage(raw, { fromIndex: 0, domain: '' }),
  ),
  '/manage/v1/workforce/skills': each(toSkill),
  '/manage/v1/workforce/occupations': each(toRole),
  '/pages/v1/pages/101': page,
  '/pages/v1/pages/104': page,
  '/pages/v1/pages/106': page,
};

type Alter = (value: unknown) => unknown;

const toNumberText: Alter = (value) => (typeof value === 'number' ? String(value) : value);
const toRealNumber: Alter = (value) => (/^(?:0|[1-9]\d{0,14})$/.test(String(value)) ? Number(value) : value);
const isFlag = (value: unknown) => typeof value === 'boolean';
const isNothing = (value: unknown) => value === null || value === '';
const isDate = (value: unknown) => /^\d{4}[-/]\d\d[-/]\d\d/.test(String(value));

const alterAll = (value: unknown, alter: Alter): unknown => {
  if (Array.isArray(value)) return value.map((item) => alterAll(item, alter));
  if (typeof value !== 'object' || value === null) return alter(value);
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, alterAll(field, alter)]));
};

/** Ids that go back to the platform keep its form, and no view tells an empty text from none. */
const toComparable = (record: unknown): unknown =>
  JSON.parse(
    JSON.stringify(record, (name, value) => {
      if (value === '') return undefined;
      return /id$/i.test(name) && value !== undefined ? String(value) : value;
    }),
  );

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());

test.each(Object.entries(readings))('%s reads alike in every form', async (path, read) => {
  const headers = { Authorization: `Bearer ${issueAccessToken(sandbox.data, 101)}` };
  const reply = await fetch(sandbox.address + path, { headers });
  expect(reply.status).toBe(200);
  const answer = await reply.json();
  const readAs = (alter: Alter) => toComparable(read(alterAll(answer, alter)));
  const expected = toComparable(read(answer));
  expect(readAs(toNumberText)).toEqual(expected);
  expect(readAs(toRealNumber)).toEqual(expected);

  const readWith = (isMeant: (value: unknown) => boolean, form: unknown) =>
    readAs((value) => (isMeant(value) ? form : value));
  for (const on of [1, '1', 'true']) expect(readWith(isFlag, on)).toEqual(readWith(isFlag, true));
  for (const off of [0, '0', 'false', '']) expect(readWith(isFlag, off)).toEqual(readWith(isFlag, false));
  for (const nothing of [null, '', false, []]) expect(readWith(isNothing, nothing)).toEqual(expected);
  for (const none of [0, '0', '0000-00-00 00:00:00']) expect(readWith(isDate, none)).toEqual(readWith(isDate, ''));
});

test('what is shown as words has no escapes', () => {
  const written = 'O&#039;Neil &amp; <b>Söhne</b>';
  const name = 'O&#039;Neil &amp; S&ouml;hne';
  const texts = { title: { en: name }, contentTitle: { en: name } };
  const box = { id: 1, type: 'customcontentbox', settings: { translationsLocalizableFields: texts } };
  const answer = { id: 1, code: '', names: { value: name }, mobile_widgets: [{ ...box, visible_on_mobile: 1 }] };
  const [widget] = toPage(answer, 'en').widgets;
  const rooms = { classrooms: [{ equipment: written, details: written }] };
  const { equipment, details } = Sessions.toWebinarSessionsDetails(rooms).classroomLocations[0] ?? {};
  expect([
    toUserProfile({ lastName: name }).lastName,
    toSkill({ id: 1, code: '', name }).name,
    widget?.props.widgetTitle,
    widget?.type === 'customcontentbox' && widget.props.title,
    equipment,
    details,
  ]).toEqual(Array(6).fill("O'Neil & Söhne"));
});
