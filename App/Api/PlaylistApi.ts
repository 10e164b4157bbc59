import { dayjs } from 'App/I18n/dates';
import * as Mappers from 'App/Mappers/Playlist/mappers';
import type { AvailablePlaylist, PlaylistContent, PlaylistDetail, PlaylistForm } from 'App/Mappers/Playlist/records';
import { TYPE_ASSET } from 'App/Utils/Constants/content';

import { getHttpClient, orGone, toPathSegment, type Session } from './HttpClient';
import { makeOnce } from './lostAnswers';

interface OnePlaylist {
  playlistId: string;
}

interface OneContent {
  contentId: string;
  /** "asset", or the kind of a course. */
  contentType: string;
}

interface Details {
  details: PlaylistForm;
  channels: readonly string[];
}

const PLAYLISTS = '/share/v1/playlists';
/** What lies beyond is neither shown nor ordered. */
const MAX_ITEMS = 200;

const toPath = (playlistId: string) => `${PLAYLISTS}/${toPathSegment(playlistId)}`;
const toPublicationPath = (playlistId: string) => `/share/v1/publish/${toPathSegment(playlistId)}`;

export const getPlaylist = async (session: Session, { playlistId }: OnePlaylist): Promise<PlaylistDetail> => {
  const { data } = await getHttpClient(session).get(`/zeph/share/v1/playlist/${toPathSegment(playlistId)}`, {
    params: { page_size: MAX_ITEMS },
  });
  return Mappers.toPlaylist(data);
};

export const editPlaylistDetails = async (
  session: Session,
  { playlistId, details, channels }: OnePlaylist & Details,
): Promise<void> => {
  await getHttpClient(session).put(toPath(playlistId), Mappers.toDetailsRequest(details, channels));
};

export const removePlaylistContent = async (
  session: Session,
  { playlistId, content: { id, type } }: OnePlaylist & { content: PlaylistContent },
): Promise<void> => {
  await getHttpClient(session).delete(`${toPath(playlistId)}/item`, {
    ...orGone,
    data: type === TYPE_ASSET ? { id_asset: id } : { id_course: id },
  });
};

export const sortPlaylistContent = async (
  session: Session,
  { playlistId, sortedContent }: OnePlaylist & { sortedContent: readonly PlaylistContent[] },
): Promise<void> => {
  await getHttpClient(session).put(`${toPath(playlistId)}/order`, { items: Mappers.toSortedContent(sortedContent) });
};

export const publishPlaylist = async (session: Session, { playlistId }: OnePlaylist): Promise<void> => {
  await getHttpClient(session).put(toPublicationPath(playlistId));
};

export const unpublishPlaylist = async (session: Session, { playlistId }: OnePlaylist): Promise<void> => {
  await getHttpClient(session).delete(toPublicationPath(playlistId), orGone);
};

export const deletePlaylist = async (session: Session, { playlistId }: OnePlaylist): Promise<void> => {
  await getHttpClient(session).delete(toPath(playlistId), orGone);
};

/** The learner's playlists, each with whether it holds this content. */
export const getAllPlaylists = async (
  session: Session,
  { contentId, contentType }: OneContent,
): Promise<AvailablePlaylist[]> => {
  const { data } = await getHttpClient(session).get(PLAYLISTS, {
    params: { id_content: contentId, type_content: contentType, ignore_private: 0, page_size: -1 },
  });
  return Mappers.toListOfPlaylist(data.data);
};

/** Courses too are added under the path of assets. */
export const addContentToPlaylist = async (
  session: Session,
  { contentId, contentType, playlists }: OneContent & { playlists: readonly AvailablePlaylist['id'][] },
): Promise<void> => {
  await getHttpClient(session).put(`/share/v1/assets/${toPathSegment(contentId)}/playlists`, {
    playlist_ids: playlists,
    type_content: contentType === TYPE_ASSET ? TYPE_ASSET : 'my-course',
  });
};

/** Gives the id of the new playlist, which begins with this content. */
export const createPlaylist = makeOnce<OneContent & Details, string>({
  make: async (session, { contentId, contentType, details, channels }) => {
    const { data } = await getHttpClient(session).post(PLAYLISTS, {
      id_content: contentId,
      type_content: contentType,
      ...Mappers.toDetailsRequest(details, channels),
    });
    return Mappers.toNewPlaylistId(data.data);
  },
  toText: ({ details }) => details.title,
  toPlace: ({ contentId, contentType }) => [contentType, contentId],
  find: async (session, content) =>
    (await getAllPlaylists(session, content))
      .filter(({ selected }) => selected)
      .map(({ id, title }) => ({
        made: String(id),
        text: title,
        getDate: async () => dayjs.utc((await getPlaylist(session, { playlistId: String(id) })).dateCreated).valueOf(),
      })),
});
