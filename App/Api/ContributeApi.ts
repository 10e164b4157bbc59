import { requireRecords } from 'App/Mappers/answerFields';
import { type ChipData, type RawChip, toChip } from 'App/Mappers/Channels/chips';
import type { RawAssetInConverting, RawContributeChannel, RawSuggestedUser } from 'App/Mappers/Contribute/answer';
import * as Mappers from 'App/Mappers/Contribute/mappers';
import type { ContributeResponse, OpenGraphTag, UploadedMediaRequest } from 'App/Mappers/Contribute/records';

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
    .filter(({ can_upload }) => can_upload)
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

/** What has just been made is still being converted. */
const createShareCall = <Request extends object>(
  path: string,
  toBody: (request: Request) => { title: string },
  toKey?: (request: Request) => string,
) =>
  makeOnce(
    async (session, request: Request) => {
      const { data } = await getHttpClient(session).post(path, toBody(request));
      return Mappers.toContributeResponse(data.data?.item);
    },
    async (session, request): Promise<ContributeResponse | undefined> =>
      (await getAssetsInConverting(session)).findLast(({ title }) => title === toBody(request).title),
    toKey,
  );

/** Each try uploads the file anew, to another address. */
const toFileKey = (request: UploadedMediaRequest) => JSON.stringify({ ...request, url: '' });

export const shareLink = createShareCall('/share/v1/link', Mappers.toContributeLinkRequest);
export const shareVideoLink = createShareCall('/share/v1/videolink', Mappers.toContributeLinkRequest);
export const shareImage = createShareCall('/share/v1/image', Mappers.toContributeMediaRequest, toFileKey);
export const shareVideo = createShareCall('/share/v1/video', Mappers.toContributeMediaRequest, toFileKey);
