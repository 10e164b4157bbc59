import type { Choice, PlaylistContent, PlaylistDetail, PlaylistItem } from 'App/Mappers/Playlist/records';
import type { PlaylistChange } from 'App/Store/Playlist/actions';
import { toPlainText } from 'App/Utils/Basics/Html/toPlainText';

/** A playlist as its owner has changed it so far. */
export interface Draft {
  title: string;
  description: string;
  status: 'published' | 'maintenance';
  channels: Choice[];
  sortedItems: PlaylistItem[];
  deletedContent: PlaylistContent[];
  isSortingUpdated: boolean;
}

const isSame = (one: PlaylistContent, other: PlaylistContent | undefined) =>
  one.type === other?.type && one.id === other.id;

const toKeys = (channels: readonly Choice[]) => channels.map(({ key }) => key);

export const toDraft = ({ title, description, published, channels, items }: PlaylistDetail): Draft => ({
  title,
  description: toPlainText(description),
  status: published ? 'published' : 'maintenance',
  channels,
  sortedItems: items,
  deletedContent: [],
  isSortingUpdated: false,
});

/** What was written on the web keeps its looks until somebody changes a word of it. */
const getDescription = (draft: Draft, { description }: PlaylistDetail): string =>
  draft.description === toPlainText(description) ? description : draft.description;

export const withoutDeleted = (items: readonly PlaylistItem[], deleted: readonly PlaylistContent[]): PlaylistItem[] =>
  items.filter((item) => !deleted.some((content) => isSame(item, content)));

export const isPlaylistEdited = (draft: Draft, playlist: PlaylistDetail): boolean =>
  draft.title !== playlist.title ||
  getDescription(draft, playlist) !== playlist.description ||
  (draft.status === 'published') !== playlist.published ||
  toKeys(draft.channels).sort().join() !== toKeys(playlist.channels).sort().join() ||
  draft.deletedContent.length > 0 ||
  draft.sortedItems.some((item, index) => !isSame(item, playlist.items[index]));

export const toChange = (draft: Draft, playlist: PlaylistDetail): PlaylistChange => {
  const { title, channels, deletedContent, sortedItems, isSortingUpdated } = draft;
  const isPublished = draft.status === 'published';
  return {
    playlistId: playlist.id,
    details: { title, description: getDescription(draft, playlist), isPrivate: channels.length === 0 },
    channels: toKeys(channels),
    deletedContent,
    sortedContent: sortedItems,
    isSortingUpdated,
    publishingStatus: { isPublished, isPublishedChanged: isPublished !== playlist.published },
  };
};

export interface TabProps {
  draft: Draft;
  onChange: (change: Partial<Draft>) => void;
}
