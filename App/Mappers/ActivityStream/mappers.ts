import { ACTIVITY_STREAM_PAGINATION_SIZE } from 'App/Utils/Constants/sizes';

import {
  requireRecord,
  toAddress,
  toDate,
  toList,
  toOptionalDate,
  toOptionalId,
  toOptionalNumber,
  toOptionalText,
  toText,
  toUnescapedText,
} from '../answerFields';
import { assetType } from '../Asset/records';
import { toCommentItemQuestion } from '../Comments/mappers';
import type * as Raw from './answer';
import type * as Records from './records';

const FLOWS = ['asset', 'question', 'enrollment'] as const;

export const toCreateActivityStreamFirstRequest = (userId: string) => ({
  ...Object.fromEntries(FLOWS.map((flow) => [`${flow}[current_page]`, 1])),
  'enrollment[id_user]': userId,
});

export const toCreateActivityStreamOtherRequest = (userId: string, extraData: Records.ActivityPaging) => ({
  ...Object.fromEntries(
    FLOWS.flatMap((flow) => [
      [`${flow}[lastId]`, extraData[flow].lastId ?? 0],
      [`${flow}[count]`, extraData[flow].count ?? 0],
      [`${flow}[current_page]`, extraData[flow].currentPage ?? 0],
    ]),
  ),
  'enrollment[id_user]': userId,
});

/** The platform names no total: only a full page may have another behind it. */
export const hasMorePages = (extraData: Records.ActivityPaging): boolean =>
  FLOWS.reduce((sum, flow) => sum + (extraData[flow].count ?? NaN), 0) === ACTIVITY_STREAM_PAGINATION_SIZE;

const toAssetData = (raw: Raw.RawAssetActivity): Records.AssetActivity => ({
  flowType: 'asset',
  id: toText(raw.id),
  contentType: assetType[Number(raw.kind?.type)] ?? '',
  title: toUnescapedText(raw.title),
  owner: { name: toUnescapedText(raw.owner?.full_name), avatar: toAddress(raw.owner?.avatar) ?? '' },
  imageUrl: toAddress(raw.thumbnail?.rectangular),
  when: toDate(raw.when),
});

const toQuestionData = (raw: Raw.RawQuestionActivity): Records.QuestionActivity => ({
  ...toCommentItemQuestion({ ...raw, type: undefined }),
  flowType: 'question',
  level: 0,
  when: toDate(raw.when),
});

const toContentType = (word: string): Records.EnrollmentActivity['contentType'] =>
  word === 'learning_plan' || word === 'webinar' || word === 'classroom' ? word : 'e-learning';

const toEnrollmentData = (raw: Raw.RawEnrollmentActivity): Records.EnrollmentActivity => ({
  flowType: 'enrollment',
  id: toText(raw.id),
  userId: toText(raw.user_id),
  username: toUnescapedText(raw.username),
  email: toText(raw.email),
  name: toUnescapedText(raw.name),
  contentId: toOptionalId(raw.course_id),
  contentType: toContentType(toText(raw.course_type)),
  courseType: toText(raw.course_type),
  numberOfCourses: toOptionalNumber(raw.courses_count),
  imageUrl: toAddress(raw.image_url),
  sessionDateBegin: toOptionalDate(raw.session_date_begin),
  when: toDate(raw.when),
});

const leadsSomewhere = ({ contentId, contentType, numberOfCourses }: Records.EnrollmentActivity) =>
  Boolean(contentId) && (contentType !== 'learning_plan' || numberOfCourses !== undefined);

/** The items that get a card. The edition for mainland China shows nothing that people have written or shared. */
export const getShownItems = (items: readonly Records.ActivityItem[], isInChina: boolean): Records.ActivityItem[] =>
  items.filter((item) => (item.flowType === 'enrollment' ? leadsSomewhere(item) : !isInChina));

/** Nothing for a kind of activity that the client doesn't know. */
const toActivity = (raw: Raw.RawActivity): Records.ActivityItem[] => {
  if (raw.type === 'asset') return [toAssetData(raw)];
  if (raw.type === 'question') return [toQuestionData(raw)];
  return raw.type === 'enrollment' ? [toEnrollmentData(raw)] : [];
};

export const toActivityStreamResponse = (body: Raw.RawActivityStream): Records.ActivityPage => {
  const cursors = requireRecord(body.extra_data, 'extra_data');
  const toCursor = (flow: (typeof FLOWS)[number]): Records.FlowCursor => {
    const { count, current_page, lastId } = requireRecord(cursors[flow], `extra_data.${flow}`);
    return {
      count: toOptionalNumber(count),
      currentPage: toOptionalNumber(current_page),
      lastId: toOptionalText(lastId),
    };
  };
  return {
    items: toList(body.data?.items).flatMap(toActivity),
    extraData: { asset: toCursor('asset'), question: toCursor('question'), enrollment: toCursor('enrollment') },
  };
};
