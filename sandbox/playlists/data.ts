import { Refusal } from '../answers';
import { coursesData } from '../courses/data';
import { defineData, type Platform } from '../data';
import { media } from '../media/library';
import type { SignedInCall } from '../routing';

export interface Entry {
  kind: 'asset' | 'course' | 'playlist';
  id: number;
}

export interface Playlist {
  id: number;
  title: string;
  /** HTML */
  description: string;
  ownerId: number;
  isPrivate: boolean;
  isPublished: boolean;
  channelIds: number[];
  tags: string[];
  picture?: string;
  createdAt: number;
  views: number;
  entries: Entry[];
}

/** No asset has these ids: both are hidden and reported through the same endpoints. */
export const PlaylistId = { FIRST_WEEK: 201, LONG: 202, OWN_PRIVATE: 203, DRAFT: 204, BARISTA: 205, CLOSED: 206 };

const DAY = 86_400_000;
const MARA = 101;

const toEntries = (kind: Entry['kind'], ...ids: number[]): Entry[] => ids.map((id) => ({ kind, id }));

export const createPlaylist = (
  fields: Pick<Playlist, 'id' | 'title' | 'description' | 'ownerId' | 'entries'> & Partial<Playlist>,
): Playlist => ({
  isPrivate: !fields.channelIds?.length,
  isPublished: true,
  channelIds: [],
  tags: [],
  createdAt: Date.now(),
  views: 0,
  ...fields,
});

const createSamples = (platform: Platform): Playlist[] => {
  const { pictures } = media(platform);
  const courseIds = coursesData
    .create(platform)
    .catalogue.filter(({ kind, id }) => kind !== 'learning_plan' && id > 1000)
    .map(({ id }) => id);
  const samples: Omit<Parameters<typeof createPlaylist>[0], 'createdAt'>[] = [
    {
      id: PlaylistId.FIRST_WEEK,
      title: 'Your first week in Service & Repair',
      description: 'What I show every new technician before their first call. Begin at the top; it takes a morning.',
      ownerId: MARA,
      // Only experts may publish in the second.
      channelIds: [1, 12],
      tags: ['service', 'onboarding'],
      picture: pictures.classroom,
      entries: [
        ...toEntries('asset', 25, 12, 3),
        ...toEntries('course', 12),
        ...toEntries('asset', 22),
        ...toEntries('playlist', PlaylistId.BARISTA),
      ],
    },
    {
      id: PlaylistId.LONG,
      title: 'The team lead’s library',
      description: 'Everything that I have ever recommended to somebody in a one-to-one.',
      ownerId: MARA,
      channelIds: [5],
      picture: pictures.showroom,
      entries: [...toEntries('asset', 37, 38, 39, 40, 41), ...toEntries('course', ...courseIds.slice(0, 195))],
    },
    {
      id: PlaylistId.OWN_PRIVATE,
      title: 'For the train to Hamburg',
      description: 'To listen to when there is time.',
      ownerId: MARA,
      entries: toEntries('asset', 30, 36, 49),
    },
    {
      id: PlaylistId.DRAFT,
      title: 'Difficult calls',
      description: 'Still collecting. Send me the ones that helped you.',
      ownerId: MARA,
      channelIds: [4],
      isPublished: false,
      entries: toEntries('asset', 21),
    },
    {
      id: PlaylistId.BARISTA,
      title: 'From bean to cup',
      description: '<p>Five short pieces, and you will pull <strong>a decent espresso</strong> at any demo.</p>',
      ownerId: 117,
      channelIds: [2],
      tags: ['espresso', 'milk'],
      picture: pictures.cappuccino,
      entries: toEntries('asset', 29, 1, 9, 28, 14),
    },
    {
      id: PlaylistId.CLOSED,
      title: 'Preparing the price round',
      description: 'For my own eyes.',
      ownerId: 104,
      entries: toEntries('asset', 17, 35),
    },
  ];
  return samples.map((sample, index) =>
    createPlaylist({ createdAt: Date.now() - (3 + index * 9) * DAY, views: 140 - index * 23, ...sample }),
  );
};

export const playlistsData = defineData((platform) => ({ playlists: createSamples(platform) }));

type Caller = Pick<SignedInCall, 'data' | 'person'>;

export const getVisiblePlaylists = ({ data, person }: Caller): Playlist[] =>
  data(playlistsData).playlists.filter(
    ({ ownerId, isPrivate, isPublished }) => ownerId === person.id || (isPublished && !isPrivate),
  );

/** Refuses a playlist that is not there, or not open to the caller. */
export const openPlaylist = (call: Caller, id: unknown): Playlist => {
  const playlist = call.data(playlistsData).playlists.find((candidate) => String(candidate.id) === String(id));
  if (!playlist) throw new Refusal(404, 'There is no such playlist');
  if (!getVisiblePlaylists(call).includes(playlist)) throw new Refusal(403, 'This playlist is private');
  return playlist;
};
