import type { RawAssetListItem } from 'App/Mappers/Asset/answer';
import type { RawCourseItem } from 'App/Mappers/Channels/answer';
import type { RawAvailablePlaylists, RawPlaylistAnswer, RawPlaylistItem } from 'App/Mappers/Playlist/answer';

import { Refusal } from '../answers';
import { assetsData } from '../assets/data';
import { withEntities } from '../assets/wire';
import { getContents, isArticle } from '../channels/contents';
import { openChannel } from '../channels/data';
import { getPage } from '../queries';
import { signedIn, type SignedInCall } from '../routing';
import { createPlaylist, type Entry, getVisiblePlaylists, openPlaylist, type Playlist, playlistsData } from './data';
import { toPlaylistListItem, toRawPlaylist } from './wire';

type Item = RawAssetListItem | RawCourseItem;
type Details = { title?: unknown; description?: unknown; is_private?: unknown; channels?: unknown };

const done = { data: { success: true } };

/** Every word but those of assets and playlists means a course. */
const toEntry = (type: unknown, id: unknown): Entry => ({
  kind: type === 'asset' || type === 'playlist' ? type : 'course',
  id: Number(id),
});

const toKey = ({ kind, id }: Entry) => `${kind}:${id}`;
const holds = ({ entries }: Playlist, entry: Entry) => entries.some((held) => toKey(held) === toKey(entry));

/** All that the caller can find in a playlist. */
const getItemsByKey = (call: SignedInCall) => {
  const items = getContents(call)
    .filter((content) => !isArticle(content))
    .map(({ item }) => item as Item)
    .concat(getVisiblePlaylists(call).map((playlist) => toPlaylistListItem(call, playlist)));
  return new Map(items.map((item) => [toKey(toEntry(item.type_id, item.id)), item]));
};

const toRawItem = ({ rating, other_fields, ...item }: Item): RawPlaylistItem => ({
  ...item,
  rating: { value: rating },
  other_fields: { ...other_fields, language: (other_fields as RawCourseItem['other_fields'])?.language_label },
});

const openOwn = (call: SignedInCall, id: unknown = call.params.id) => {
  const playlist = openPlaylist(call, id);
  if (playlist.ownerId !== call.person.id) throw new Refusal(403, 'Only its owner may change a playlist');
  return playlist;
};

const openEntry = (call: SignedInCall, type: unknown, id: unknown) => {
  const entry = toEntry(type, id);
  if (!getItemsByKey(call).has(toKey(entry))) throw new Refusal(404, 'There is no such content');
  return entry;
};

/** A playlist may stay in a channel that its owner could not put it into. */
const readDetails = (call: SignedInCall<Details>, heldIn: readonly number[] = []) => {
  const { title, description, is_private, channels } = call.body;
  if (typeof title !== 'string' || typeof description !== 'string' || !title || !description)
    throw new Refusal(400, 'A playlist has a title and a description');
  if (typeof is_private !== 'boolean' || !Array.isArray(channels) || is_private === channels.length > 0)
    throw new Refusal(400, 'A playlist is either private or in channels');
  const chosen = channels.map((id) => openChannel(call, id));
  if (chosen.some(({ id, uploadPermission }) => uploadPermission === 'experts' && !heldIn.includes(id)))
    throw new Refusal(403, 'Only experts may publish in this channel');
  return { title, description, isPrivate: is_private, channelIds: chosen.map(({ id }) => id) };
};

const setPublished = (isPublished: boolean) => (call: SignedInCall) => {
  openOwn(call).isPublished = isPublished;
  return done;
};

export const playlistRoutes = [
  signedIn.get('/zeph/share/v1/playlist/:id', (call): RawPlaylistAnswer => {
    const playlist = openPlaylist(call, call.params.id);
    const known = getItemsByKey(call);
    const items = playlist.entries.flatMap((entry) => known.get(toKey(entry)) ?? []);
    return { data: toRawPlaylist(call, playlist), items: getPage(items, call.query).items.map(toRawItem) };
  }),

  signedIn.get('/share/v1/playlists', ({ data, person, query }): { data: RawAvailablePlaylists } => {
    const entry = toEntry(query.get('type_content'), query.get('id_content'));
    const own = data(playlistsData)
      .playlists.filter(({ ownerId }) => ownerId === person.id)
      .filter(({ isPrivate }) => !isPrivate || query.get('ignore_private') === '0')
      .map((playlist) => ({ id: playlist.id, title: withEntities(playlist.title), selected: holds(playlist, entry) }));
    return { data: getPage(own, query) };
  }),

  signedIn.post<Details & { id_content?: unknown; type_content?: unknown }>('/share/v1/playlists', (call) => {
    const playlist = createPlaylist({
      ...readDetails(call),
      entries: [openEntry(call, call.body.type_content, call.body.id_content)],
      ownerId: call.person.id,
      id: call.data(assetsData).nextId++,
    });
    call.data(playlistsData).playlists.push(playlist);
    return { data: { id: playlist.id } };
  }),

  signedIn.put<Details>('/share/v1/playlists/:id', (call) => {
    const playlist = openOwn(call);
    Object.assign(playlist, readDetails(call, playlist.channelIds));
    return done;
  }),

  signedIn.delete('/share/v1/playlists/:id', (call) => {
    const { playlists } = call.data(playlistsData);
    playlists.splice(playlists.indexOf(openOwn(call)), 1);
    return done;
  }),

  signedIn.delete<{ id_asset?: unknown; id_course?: unknown }>('/share/v1/playlists/:id/item', (call) => {
    const playlist = openOwn(call);
    const { id_asset, id_course } = call.body;
    if (!id_asset === !id_course) throw new Refusal(400, 'Name either "id_asset" or "id_course"');
    // A playlist within a playlist goes by the field of courses.
    const kept = playlist.entries.filter(({ kind, id }) => id !== Number(kind === 'asset' ? id_asset : id_course));
    if (kept.length === playlist.entries.length) throw new Refusal(404, 'The playlist has no such content');
    playlist.entries = kept;
    return done;
  }),

  signedIn.put<{ items?: { id: unknown; type: unknown; position: number }[] }>(
    '/share/v1/playlists/:id/order',
    (call) => {
      const { entries } = openOwn(call);
      const { items } = call.body;
      if (!Array.isArray(items) || !items.every(({ position }) => position >= 1))
        throw new Refusal(400, '"items" have positions from 1');
      const positions = new Map(items.map(({ type, id, position }) => [toKey(toEntry(type, id)), position]));
      const getPosition = (entry: Entry) => positions.get(toKey(entry)) ?? Number.MAX_SAFE_INTEGER;
      entries.sort((one, other) => getPosition(one) - getPosition(other));
      return done;
    },
  ),

  signedIn.put('/share/v1/publish/:id', setPublished(true)),
  signedIn.delete('/share/v1/publish/:id', setPublished(false)),

  signedIn.put<{ playlist_ids?: unknown; type_content?: unknown }>('/share/v1/assets/:id/playlists', (call) => {
    const { playlist_ids, type_content } = call.body;
    if (!Array.isArray(playlist_ids) || (type_content !== 'asset' && type_content !== 'my-course'))
      throw new Refusal(400, 'Name the playlists, and "asset" or "my-course"');
    const entry = openEntry(call, type_content, call.params.id);
    for (const playlist of playlist_ids.map((id) => openOwn(call, id)))
      if (!holds(playlist, entry)) playlist.entries.push(entry);
    return done;
  }),
];
