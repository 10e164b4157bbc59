import { requireRecords, toText } from 'App/Mappers/answerFields';
import { toChip, type ChipData, type RawChip } from 'App/Mappers/Channels/chips';
import { toCommentItemQuestionAnswers } from 'App/Mappers/Comments/mappers';
import { toCommentItemMentionRequest } from 'App/Mappers/Comments/mentions';
import { MentionType, type AnswersPage, type MentionText } from 'App/Mappers/Comments/records';
import type { RawMentionableAsset, RawMentionableUser } from 'App/Mappers/Questions/answer';
import * as Mappers from 'App/Mappers/Questions/mappers';
import type { MentionableItem, MentionAudience } from 'App/Mappers/Questions/records';
import { TYPE_ASSET } from 'App/Utils/Constants/content';
import { ANSWERS_SORTING_NEW_TO_OLD } from 'App/Utils/Constants/filters';
import type { QuestionsFilter } from 'App/Utils/Filters/QuestionsFilter';

import { getHttpClient, orGone, toPathSegment, type Session } from './HttpClient';
import { writeOnce } from './lostAnswers';

export const PAGE_SIZE = 10;

interface QuestionsQuery {
  page: number;
  filter: QuestionsFilter;
  mentionsEnabled: boolean;
}

const createQuestionsCall =
  (path: string, order: object) =>
  async (session: Session, { page, filter, mentionsEnabled }: QuestionsQuery) => {
    const { data } = await getHttpClient(session).get(path, {
      params: {
        ...Mappers.toFilterParams(filter),
        page,
        page_size: PAGE_SIZE,
        ...order,
        ignore_mentions: !mentionsEnabled,
      },
    });
    return Mappers.toAllQuestionsResponse(data.data);
  };

export const fetchAllQuestions = createQuestionsCall('/share/v1/questions', {});
export const fetchAllQuestionsWithoutAnswer = createQuestionsCall('/share/v1/questions/list', {
  sort_attr: 'id',
  sort_dir: 'desc',
});

/** For platforms on which answers cannot be answered. */
export const fetchQuestionAnswers = async (
  session: Session,
  { id, sorting, mentionsEnabled }: { id: string; sorting: string; mentionsEnabled: boolean },
): Promise<AnswersPage> => {
  const { data } = await getHttpClient(session).get('/share/v1/answers', {
    params: {
      page_size: -1,
      id_question: id,
      ignore_mentions: !mentionsEnabled,
      sort_dir: sorting === ANSWERS_SORTING_NEW_TO_OLD ? 'desc' : 'asc',
    },
  });
  return toCommentItemQuestionAnswers(data.data, false, id);
};

const toFollowPath = (questionId: string) => `/share/v1/questions/${toPathSegment(questionId)}/follow`;

export const followQuestion = async (session: Session, { questionId }: { questionId: string }): Promise<void> => {
  await getHttpClient(session).post(toFollowPath(questionId));
};

export const unfollowQuestion = async (session: Session, { questionId }: { questionId: string }): Promise<void> => {
  await getHttpClient(session).delete(toFollowPath(questionId), orGone);
};

export const createAskTheExpertQuestion = writeOnce<MentionText & { channelId?: string }>({
  write: async (session, { channelId, ...written }) => {
    await getHttpClient(session).post('/share/v1/questions', {
      ...toCommentItemMentionRequest(written),
      id_channel: channelId,
    });
  },
  toPlace: ({ channelId }) => channelId,
  fetchItems: async (session, { channelId, mentions }) => {
    const own = { page: 1, filter: { show: 'my_questions', channelId }, mentionsEnabled: mentions.length > 0 } as const;
    return (await fetchAllQuestions(session, own)).questions;
  },
});

export const getChannels = async (session: Session, { searchText }: { searchText?: string }): Promise<ChipData[]> => {
  const { data } = await getHttpClient(session).get('/manage/v1/channels', {
    params: { page_size: -1, search: searchText },
  });
  return requireRecords<RawChip>(data.data?.items, 'items').map(toChip);
};

/** The platform searches from the third letter on; before that its first users are narrowed down here. */
const getMentionableUsers = async (
  session: Session,
  { searchText, assetId, channelId }: MentionAudience & { searchText: string },
): Promise<MentionableItem[]> => {
  const search = searchText.length > 2 ? searchText : undefined;
  const { data } = await getHttpClient(session).get('/share/v1/user/mentions', {
    params: { search, page_size: PAGE_SIZE, asset_id: assetId, channel_id: channelId },
  });
  const begins = (name: unknown) => toText(name).toLowerCase().startsWith(searchText.toLowerCase());
  return requireRecords<RawMentionableUser>(data.data?.items, 'items')
    .filter(({ firstname, lastname }) => search || begins(firstname) || begins(lastname))
    .map(Mappers.toMentionableUser);
};

const getMentionableAssets = async (
  session: Session,
  { searchText }: { searchText: string },
): Promise<MentionableItem[]> => {
  const { data } = await getHttpClient(session).get('/learn/v1/channels', {
    params: { page_size: PAGE_SIZE, search_text: searchText, exclude_channels_info: 1 },
  });
  // Channels hold courses too, whose ids would lead to other assets.
  return requireRecords<RawMentionableAsset & { type_id?: string }>(data.data?.items, 'items')
    .filter(({ type_id = TYPE_ASSET }) => type_id === TYPE_ASSET)
    .map(Mappers.toMentionableAsset);
};

export const getMentionableItems = async (
  session: Session,
  { type, ...query }: MentionAudience & { type: MentionType; searchText: string },
): Promise<MentionableItem[]> => {
  if (type === MentionType.User) return getMentionableUsers(session, query);
  if (type === MentionType.Asset) return getMentionableAssets(session, query);
  const channels = await getChannels(session, query);
  return channels.map(({ key, value }) => ({ id: key, label: value, type }));
};
