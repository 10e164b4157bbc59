import * as Mappers from 'App/Mappers/Asset/mappers';
import type * as Records from 'App/Mappers/Asset/records';
import { toCommentItemMentionRequest } from 'App/Mappers/Comments/mentions';
import {
  CommentItemType,
  CommentItemFilterType,
  type MentionText,
  type ThreadType,
} from 'App/Mappers/Comments/records';
import { getOptionalFilterParams } from 'App/Mappers/OptionalFilters/mappers';
import { TYPE_PLAYLIST } from 'App/Utils/Constants/content';
import { COMMENT_SORTING_ASCENDING, COMMENT_SORTING_DESCENDING } from 'App/Utils/Constants/filters';
import type { SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';
import type { CdnAccess } from 'App/Utils/Urls/CdnAccess';

import { getHttpClient, orGone, toPathSegment, type Session } from './HttpClient';
import { writeOnce } from './lostAnswers';

interface OneAsset {
  id: string;
}

const toPath = (id: string) => `/share/v1/assets/${toPathSegment(id)}`;
const toNumber = (id: string) => Number.parseInt(id, 10);

export const getAsset = async (
  session: Session,
  { id, cdn }: OneAsset & { cdn: CdnAccess },
): Promise<Records.AssetDetail> => {
  const { data } = await getHttpClient(session).get(toPath(id));
  return Mappers.toAsset(data.data, cdn);
};

/** Invites those whom the update names, once it is saved. */
export const updateAsset = async (
  session: Session,
  { id, isPrivate, skillCodes, channels, users = [] }: Records.AssetUpdate,
): Promise<void> => {
  const client = getHttpClient(session);
  await client.put(toPath(id), {
    skill_codes: skillCodes,
    is_private: isPrivate ? 1 : 0,
    channels: channels?.map(toNumber),
  });
  if (users.length > 0) await client.post(`${toPath(id)}/invitations`, { user_ids: users.map(toNumber) });
};

export const deleteAsset = async (session: Session, { id }: OneAsset): Promise<void> => {
  await getHttpClient(session).delete(toPath(id), orGone);
};

export const getAssetPlayerInfo = async (
  session: Session,
  { id }: OneAsset,
): Promise<Records.AssetPlayerInfo | undefined> => {
  const { data } = await getHttpClient(session).get(`${toPath(id)}/player`);
  return Mappers.toAssetPlayer(data.data, session.baseUrl);
};

/** Counts a view. */
export const track = async (session: Session, { id }: OneAsset): Promise<void> => {
  await getHttpClient(session).put(`${toPath(id)}/track`);
};

export const rating = async (
  session: Session,
  { id, stars }: OneAsset & { stars: number },
): Promise<Records.AssetRating> => {
  const { data } = await getHttpClient(session).put(`${toPath(id)}/rating`, { rating: stars });
  return Mappers.toRating(data.data);
};

// Lists

export const getRelateds = async (session: Session, { id }: OneAsset): Promise<Records.RelatedItem[]> => {
  const { data } = await getHttpClient(session).get(`/share/v1/similars/${toPathSegment(id)}?page_size=7&page=1`);
  return Mappers.toListItems(data)
    .filter(({ type_id }) => type_id !== TYPE_PLAYLIST)
    .map(Mappers.toRelateds);
};

interface MyChannelQuery {
  page: number;
  pageSize: number;
  filter: WidgetFilter;
  sort: Partial<SortValue>;
}

export const getMyChannelFromWidget = async (
  session: Session,
  { page, pageSize, filter, sort }: MyChannelQuery,
): Promise<Records.MyAssetItem[]> => {
  const { data } = await getHttpClient(session).get('/share/v1/user/myassets', {
    params: {
      ...getOptionalFilterParams(filter.optional ?? []),
      exclude_channels_info: 1,
      page,
      page_size: pageSize,
      sort_attr: sort.attribute,
      sort_dir: sort.direction,
      search_text: filter.searchText || undefined,
    },
  });
  return Mappers.toListItems(data).map(Mappers.toMyAssets);
};

export const getUserAssets = async (
  session: Session,
  { userUUID }: { userUUID: string },
): Promise<Records.UserAssetList> => {
  const { data } = await getHttpClient(session).get(`/share/v1/user/${toPathSegment(userUUID)}/assets`, {
    params: { exclude_channels_info: 1, sort_attr: 'id', sort_dir: 'desc', page_size: -1 },
  });
  return Mappers.toUserAssets(data);
};

// Curated content

export const markKestruneContentNotInteresting = async (
  session: Session,
  { assetId, title, description, linkUrl, skill }: Records.UninterestingContent,
): Promise<Records.ContentExclusion> => {
  const { data } = await getHttpClient(session).post('/share/v1/discover/exclusion', {
    content_id: assetId,
    title,
    description,
    link_url: linkUrl,
    skill,
  });
  return Mappers.toMarkKestruneContentNotInteresting(data.data?.item);
};

export const undoMarkKestruneContentNotInteresting = async (
  session: Session,
  { exclusionId }: { exclusionId: string },
): Promise<Records.ContentExclusion> => {
  const { data } = await getHttpClient(session).delete(`/share/v1/discover/exclusion/${toPathSegment(exclusionId)}`);
  return Mappers.toMarkKestruneContentNotInteresting(data.data?.item);
};

// Comments and questions. The calls on a single one are those of `CommentItemApi`.

interface CommentsQuery extends OneAsset {
  sortDirection: string;
  type: CommentItemFilterType;
  /** Just two of them. */
  onlyLast?: boolean;
  mentionsEnabled: boolean;
}

const filterNumbers: Record<CommentItemFilterType, number> = {
  FILTER_TYPE_QUESTION: 1,
  FILTER_TYPE_COMMENT: 2,
  FILTER_TYPE_QUESTION_AND_COMMENT: 3,
};

const createCommentsCall =
  (path: string, idName: string) =>
  async (session: Session, query: CommentsQuery): Promise<Records.AssetCommentsData> => {
    const { data } = await getHttpClient(session).get(path, {
      params: {
        [idName]: query.id,
        type_question: filterNumbers[query.type],
        page_size: query.onlyLast ? 2 : -1,
        sort_attr: 'id',
        sort_dir: query.sortDirection === COMMENT_SORTING_ASCENDING ? 'asc' : 'desc',
        ignore_mentions: !query.mentionsEnabled,
      },
    });
    return Mappers.toAssetCommentsResponse(data.data);
  };

export const fetchAssetQuestionsAndComments = createCommentsCall('/share/v1/questions', 'id_asset');
export const fetchAssetQuestionsAndCommentsWithoutAnswers = createCommentsCall('/share/v1/questions/list', 'asset_id');

export const createAssetCommentOrQuestion = writeOnce<OneAsset & MentionText & { type: ThreadType }>({
  write: async (session, { id, type, ...written }) => {
    await getHttpClient(session).post(type === CommentItemType.COMMENT ? '/share/v1/comments' : '/share/v1/questions', {
      id_asset: id,
      ...toCommentItemMentionRequest(written),
    });
  },
  toPlace: ({ id, type }) => [id, type],
  fetchItems: async (session, { id, type, mentions }) => {
    const query = {
      id,
      sortDirection: COMMENT_SORTING_DESCENDING,
      type: type === CommentItemType.COMMENT ? CommentItemFilterType.COMMENT : CommentItemFilterType.QUESTION,
      mentionsEnabled: mentions.length > 0,
    };
    return (await fetchAssetQuestionsAndComments(session, query)).items;
  },
});
