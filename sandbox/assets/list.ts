import type { RawAssetListItem } from 'App/Mappers/Asset/answer';

import type { Playlist } from '../playlists/data';
import { PLAYLIST_FILTER_TYPE, toPlaylistListItem } from '../playlists/wire';
import { getChoices, getPage } from '../queries';
import type { SignedInCall } from '../routing';
import { Kind, type Asset } from './asset';
import { toAssetListItem } from './wire';

/** The type filter has numbers of its own. */
const kindsOfFilter: Record<string, readonly number[]> = {
  1: [Kind.video, Kind.youtube, Kind.vimeo, Kind.wistia],
  2: [Kind.document, Kind.sheet, Kind.deck, Kind.text],
  3: [Kind.googleDocument, Kind.googleSheet, Kind.googleSlides],
  4: [Kind.picture],
  5: [Kind.link],
  6: [Kind.pdf],
  7: [Kind.audio],
  8: [Kind.archive],
};

export const getFilterType = ({ kind }: Asset): number =>
  Number(Object.keys(kindsOfFilter).find((type) => kindsOfFilter[type]?.includes(kind)));

export const daysOfPeriod: Record<string, number> = { day: 1, week: 7, month: 31, year: 366 };

export const getLength = (seconds: number) => (seconds < 300 ? 'short' : seconds <= 1800 ? 'medium' : 'long');

interface Listed extends Pick<Asset, 'id' | 'title' | 'seconds' | 'createdAt'> {
  filterType: number;
  item: RawAssetListItem;
}

const matches = (query: URLSearchParams, { item, ...asset }: Listed) => {
  const types = getChoices(query, 'type');
  const statuses = getChoices(query, 'status');
  const visibility = query.get('with_visibility');
  return (
    (!types.length || types.includes(String(asset.filterType))) &&
    (!statuses.length || statuses.includes(item.other_fields.status ?? '')) &&
    (visibility === 'both' || item.hidden === (visibility === 'hidden')) &&
    [null, getLength(asset.seconds)].includes(query.get('duration')) &&
    Number(item.rating ?? 0) >= (Number(query.get('rating')) || 0) &&
    asset.createdAt > Date.now() - (daysOfPeriod[query.get('show') ?? ''] ?? Infinity) * 86_400_000 &&
    asset.title.toLowerCase().includes(query.get('search_text')?.toLowerCase() ?? '')
  );
};

/** The page of these assets and playlists that the query's filters, search text and order ask for. */
export const listAssets = (call: SignedInCall, assets: readonly Asset[], playlists: readonly Playlist[] = []) => {
  const { query } = call;
  const listed: Listed[] = [
    ...assets.map((asset) => ({ ...asset, filterType: getFilterType(asset), item: toAssetListItem(call, asset) })),
    ...playlists.map((playlist) => ({
      ...playlist,
      seconds: 0,
      filterType: PLAYLIST_FILTER_TYPE,
      item: toPlaylistListItem(call, playlist),
    })),
  ];
  const found = listed
    .filter((entry) => matches(query, entry))
    .toSorted((one, other) =>
      query.get('sort_attr') === 'title' ? one.title.localeCompare(other.title) : one.id - other.id,
    )
    .map(({ item }) => item);
  return getPage(query.get('sort_dir') === 'desc' ? found.toReversed() : found, query);
};
