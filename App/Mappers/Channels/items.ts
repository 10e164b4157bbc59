import { Labels } from 'App/I18n/Labels';
import { Icons } from 'App/Theme/Icons';
import { capitalize } from 'App/Utils/Basics/TextHelpers';
import { CardType } from 'App/Utils/Constants/CardType';
import { TYPE_ASSET, TYPE_KESTRUNE_OBJECT, TYPE_PLAYLIST } from 'App/Utils/Constants/content';

import {
  toAddress,
  toDate,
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
import type { RawAssetListItem } from '../Asset/answer';
import { toMyAssets } from '../Asset/mappers';
import type { CourseAndLP } from '../MyCourses/records';
import type { RawChannelItem, RawCourseItem, RawExternalItem } from './answer';
import { toOwner } from './mappers';
import type { ChannelItem, ExternalContentItem } from './records';

const toCourseItem = (raw: RawCourseItem): CourseAndLP => {
  const fields = raw.other_fields ?? {};
  const type = toText(fields.type);
  const status = toUnescapedText(fields.status_label);
  return {
    _type: CardType.COURSE_AND_LP,
    id: toText(raw.id),
    type,
    uri: toOptionalText(raw.uri),
    imageUrl: toAddress(raw.image_url) ?? '',
    title: toUnescapedText(raw.title),
    typeIcon: Icons.getUntyped(type),
    duration: toOptionalNumber(raw.duration),
    isNew: toFlag(raw.is_new),
    status: capitalize(status),
    statusId: toOptionalId(fields.status_id) ?? (toText(fields.status) || 'NO_STATUS_ID'),
    canEnter: toOptionalFlag(fields.can_enter) ?? true,
    reason: toWords(fields.can_enter_reason),
    coursesCount: toNumber(fields.assets_count) || toNumber(fields.courses_count),
    level: toUnescapedText(fields.level_label),
    language: toUnescapedText(fields.language_label),
    rating: toOptionalId(raw.rating),
    owner: toOptionalRecord(raw.owner, toOwner),
    showWaiting: toFlag(raw.show_waiting) || status === 'waiting',
    actions: toList(raw.actions).map((action) => action.type),
    hidden: toFlag(raw.hidden),
    outdated: toFlag(raw.outdated?.already_marked),
    courseBeginDate: null,
    courseEndDate: toOptionalDate(fields.expiration_date) ?? null,
    enrollBeginDate: null,
    enrollEndDate: null,
  };
};

const toExternalItem = (raw: RawExternalItem): ExternalContentItem => ({
  _type: CardType.EXTERNAL_CONTENT,
  id: toText(raw.id),
  type: TYPE_KESTRUNE_OBJECT,
  uri: toText(raw.link_url),
  imageUrl: toAddress(raw.image_url) ?? '',
  title: toWords(raw.title),
  description: toText(raw.description),
  typeLabel: Labels.get('itemTypes', TYPE_KESTRUNE_OBJECT),
  typeIcon: Icons.get('globe'),
  areasOfImprovement: toList(raw.areas_of_improvement).map(({ id, name }) => ({
    areaOfImprovementId: toText(id),
    areaOfImprovementName: toUnescapedText(name),
  })),
  created: toDate(raw.created),
});

export const toSubItem = (raw: RawChannelItem): ChannelItem => {
  if (raw.type_id === TYPE_ASSET || raw.type_id === TYPE_PLAYLIST) return toMyAssets(raw as RawAssetListItem);
  return raw.type_id === TYPE_KESTRUNE_OBJECT
    ? toExternalItem(raw as RawExternalItem)
    : toCourseItem(raw as RawCourseItem);
};
