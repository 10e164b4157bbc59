import type { QuestionsFilter } from 'App/Utils/Filters/QuestionsFilter';

import { requireRecords, toOptionalNumber, toText, toUnescapedText } from '../answerFields';
import type { RawThreads } from '../Comments/answer';
import { toCommentItemQuestions } from '../Comments/mappers';
import { MentionType } from '../Comments/records';
import type { RawMentionableAsset, RawMentionableUser } from './answer';
import type { MentionableItem, QuestionsPage } from './records';

export const toAllQuestionsResponse = (raw: RawThreads): QuestionsPage => {
  const questions = requireRecords(toCommentItemQuestions(raw), 'items');
  return { questions, totalNumber: toOptionalNumber(raw.total_count) ?? questions.length };
};

export const toFilterParams = ({ show, types = [], channelId }: QuestionsFilter) => ({
  show,
  'type[0]': types.includes('direct') ? 0 : undefined,
  'type[1]': types.includes('linked') ? 1 : undefined,
  channel_id: channelId,
});

export const toMentionableUser = ({ id, firstname, lastname, userid }: RawMentionableUser): MentionableItem => ({
  id,
  label: toUnescapedText([firstname, lastname].filter(Boolean).join(' ') || toText(userid).split('@')[0]),
  type: MentionType.User,
});

export const toMentionableAsset = ({ id, title }: RawMentionableAsset): MentionableItem => ({
  id,
  label: toUnescapedText(title),
  type: MentionType.Asset,
});
