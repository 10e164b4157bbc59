import { dayjs } from 'App/I18n/dates';
import { requireRecords, toFlag, toText } from 'App/Mappers/answerFields';
import type { RawAsset } from 'App/Mappers/Asset/answer';
import { type ChipData, type RawChip, toChip } from 'App/Mappers/Channels/chips';
import type { RawAssetInConverting, RawContributeChannel, RawSuggestedUser } from 'App/Mappers/Contribute/answer';
import * as Mappers from 'App/Mappers/Contribute/mappers';
import type {
  ContributeLinkRequest,
  ContributeResponse,
  OpenGraphTag,
  UploadedMediaRequest,
} from 'App/Mappers/Contribute/records';

import { getMyChannelFromWidget } from './AssetApi';
import { getHttpClient, type Session, toPathSegment } from './HttpClient';
import { makeOnce } from './lostAnswers';

interface Search {
  assetId: string;
  searchText?: string;
}

const MAX_OFFERED_CHANNELS = 50;

/** The channels that the learner may publish in. */
export const getChannels = async (session: Session): Promise<ChipData[]> => {
  const { data } = await getHttpClient(session).get('/manage/v1/channels', { params: { page_size: -1 } });
  return requireRecords<RawChip>(data.data?.items, 'items')
    .filter(({ can_upload }) => toFlag(can_upload))
    .map(toChip);
};

/** What the page behind a link says about itself; the platform fetches it. */
export const getOpenGraphTags = async (session: Session, { url }: { url: string }): Promise<OpenGraphTag> => {
  const { data } = await getHttpClient(session).get('/share/v1/link/meta', { params: { url } });
  return Mappers.toOpenGraphTag(data?.data);
};

const getChannelsInfo = async (session: Session, { searchText }: Search) => {
  const { data } = await getHttpClient(session).get('/manage/v1/channels', {
    params: {
      items_per_channel: 1,
      page: 1,
      page_size: MAX_OFFERED_CHANNELS,
      canContributeInOnly: true,
      count_user: true,
      search: searchText || undefined,
    },
  });
  return requireRecords<RawContributeChannel>(data.data?.items, 'items').map(Mappers.toContributeChannel);
};

const getUsersSuggestions = async (session: Session, { assetId, searchText }: Search) => {
  const path = `/share/v1/assets/${toPathSegment(assetId)}/invitations/suggestions`;
  const { data } = await getHttpClient(session).get(path, { params: { search: searchText || undefined } });
  return requireRecords<RawSuggestedUser>(data.data?.items, 'items').map(Mappers.toSuggestedUsers);
};

/** Whom a new asset can be shared with: suggestions, or what a search finds. */
export const getRecipients = async (session: Session, search: Search) => {
  const [channels, people] = await Promise.all([
    getChannelsInfo(session, search),
    getUsersSuggestions(session, search),
  ]);
  return { channels, people };
};

export const getAssetsInConverting = async (session: Session) => {
  const { data } = await getHttpClient(session).get('/share/v1/assets/uploads', {
    params: { status: 'converting', sort_dir: 'asc' },
  });
  return requireRecords<RawAssetInConverting>(data.data?.items, 'items').map(Mappers.toAssetsInConverting);
};

const NEWEST = { page: 1, pageSize: 10, filter: {}, sort: { attribute: 'id', direction: 'desc' } };

/** Read by itself: much of the record may be missing until the asset is converted. */
const getCreationDate = async (session: Session, id: string) => {
  const { data } = await getHttpClient(session).get<{ data?: Partial<RawAsset> }>(
    `/share/v1/assets/${toPathSegment(id)}`,
  );
  return dayjs.utc(toText(data.data?.date_created)).valueOf();
};

/** What has been made is still being converted, or stands in the learner's channel by now. */
const findNewest = async (session: Session) => {
  const lists = await Promise.all([getAssetsInConverting(session), getMyChannelFromWidget(session, NEWEST)]);
  return lists.flat().map(({ id, title }) => ({
    made: { id, title },
    text: title,
    getDate: () => getCreationDate(session, id),
  }));
};

const createShareCall = <Request extends object>(
  path: string,
  toBody: (request: Request) => { title: string },
  toPlace: (request: Request) => string,
) =>
  makeOnce<Request, ContributeResponse>({
    make: async (session, request) => {
      const { data } = await getHttpClient(session).post(path, toBody(request));
      return Mappers.toContributeResponse(data.data?.item);
    },
    toText: (request) => toBody(request).title,
    toPlace,
    find: findNewest,
  });

const toLink = ({ url }: ContributeLinkRequest) => url;
/** Each try uploads the file anew, to another address. */
const toFile = ({ filePath }: UploadedMediaRequest) => filePath;

export const shareLink = createShareCall('/share/v1/link', Mappers.toContributeLinkRequest, toLink);
export const shareVideoLink = createShareCall('/share/v1/videolink', Mappers.toContributeLinkRequest, toLink);
export const shareImage = createShareCall('/share/v1/image', Mappers.toContributeMediaRequest, toFile);
export const shareVideo = createShareCall('/share/v1/video', Mappers.toContributeMediaRequest, toFile);
