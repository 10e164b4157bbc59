import { t } from 'App/I18n/i18n';
import type { TranslationKey } from 'App/I18n/i18n';
import { Icons } from 'App/Theme/Icons';
import { getOwn } from 'App/Utils/Basics/getOwn';
import { CardType } from 'App/Utils/Constants/CardType';
import { TYPE_ASSET, TYPE_PLAYLIST } from 'App/Utils/Constants/content';

import {
  requireRecord,
  requireRecords,
  toAddress,
  toFlag,
  toList,
  toNumber,
  toOptionalDate,
  toOptionalFlag,
  toOptionalId,
  toOptionalNumber,
  toOptionalRecord,
  toOptionalText,
  toText,
  toUnescapedText,
  toWords,
} from '../answerFields';
import { toOwner } from '../Channels/mappers';
import type { RawCourseAndLP, RawCoursesAndLP } from './answer';
import type { CourseAndLP, CourseAndLPList } from './records';

const levels: Record<string, TranslationKey | undefined> = {
  learner: 'levels._LEVEL_3',
  tutor: 'levels._LEVEL_4',
  instructor: 'levels._LEVEL_6',
  coach: 'levels._LEVEL_8',
};

const toLevelTranslation = (level: string): string => {
  const key = getOwn(levels, level.toLowerCase());
  return key ? t(key) : level;
};

const toDay = (value: unknown) => toOptionalDate(value) ?? null;

const toCourseAndLPWidgetData = (raw: RawCourseAndLP): CourseAndLP => {
  const type = toText(raw.type);
  const status = toText(raw.status);
  const isAsset = raw.type_id === TYPE_ASSET || raw.type_id === TYPE_PLAYLIST;
  const actions = toList(raw.actions).map((action) => action.type);
  return {
    _type: CardType.COURSE_AND_LP,
    id: toText(raw.id),
    type,
    uri: toOptionalText(raw.url),
    imageUrl: toAddress(raw.image_url) ?? '',
    title: toUnescapedText(raw.name),
    typeIcon: Icons.getUntyped(type),
    duration: toOptionalNumber(raw.duration),
    isNew: toFlag(raw.is_new),
    status,
    statusId: toOptionalId(raw.status_id) ?? '',
    canEnter: toOptionalFlag(raw.can_enter) ?? true,
    reason: toWords(raw.can_enter_reason),
    coursesCount: toNumber(raw.courses_count),
    level: toLevelTranslation(toText(raw.level)),
    language: toText(raw.lang_code),
    rating: toOptionalId(raw.rating),
    owner: toOptionalRecord(raw.owner, toOwner),
    showWaiting: status === 'waiting' || status === 'subscription_to_confirm',
    actions: isAsset ? actions.toReversed() : actions,
    hidden: toFlag(raw.hidden),
    outdated: toFlag(raw.outdated?.already_marked),
    courseBeginDate: toDay(raw.course_begin_date),
    courseEndDate: toDay(raw.course_end_date),
    enrollBeginDate: toDay(raw.enroll_begin_date),
    enrollEndDate: toDay(raw.enroll_end_date),
  };
};

export const toCoursesAndLPWidget = (answer: RawCoursesAndLP): CourseAndLPList => {
  const { items, total_count, has_more_data } = requireRecord(answer.data, 'data');
  const courses = requireRecords(items, 'items').map(toCourseAndLPWidgetData);
  return {
    items: courses,
    totalCount: toOptionalNumber(total_count) ?? courses.length,
    hasMoreData: toFlag(has_more_data),
  };
};
