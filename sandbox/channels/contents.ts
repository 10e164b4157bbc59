import type { RawChannelItem, RawCourseItem } from 'App/Mappers/Channels/answer';

import { assetsData, getVisibleAssets } from '../assets/data';
import { getFilterType } from '../assets/list';
import { toAssetListItem, withEntities } from '../assets/wire';
import { languageNames, type Offer, scatter } from '../courses/catalogue';
import { coursesData, getEnrolments } from '../courses/data';
import type { Enrolment } from '../courses/enrolments';
import { getVisiblePlaylists } from '../playlists/data';
import { PLAYLIST_FILTER_TYPE, toPlaylistListItem } from '../playlists/wire';
import type { SignedInCall } from '../routing';
import { articlesData } from './articles';
import type { Channel } from './channel';
import { ChannelId } from './samples';

const DAY = 86_400_000;

/** Anything that a channel can hold, as one learner sees it. */
export interface Content {
  item: RawChannelItem;
  /** The channels that it was put into. */
  channelIds: readonly number[];
  createdAt: number;
  /** Its number in the type filter. */
  type?: number;
  /** Not started, in progress, completed. */
  status: '0' | '1' | '2';
  seconds?: number;
  rating?: number;
  isHidden?: boolean;
  dueAt?: number;
  skillIds?: readonly string[];
}

const offerTypes = ['elearning', 'classroom', 'webinar', 'learning_plan'];
const statuses: Record<string, Content['status']> = { in_progress: '1', completed: '2' };

const toCourseItem = (offer: Offer, own: Enrolment['item'] | undefined): RawCourseItem => ({
  id: offer.id,
  type_id: offer.kind === 'learning_plan' ? 'my-lp' : 'my-course',
  title: withEntities(offer.name),
  image_url: offer.picture,
  duration: offer.seconds,
  rating: offer.rating,
  is_new: own?.is_new,
  show_waiting: own?.status === 'subscription_to_confirm',
  actions: own?.actions ?? [{ type: 'AddToPlaylist' }],
  hidden: own?.hidden,
  outdated: own?.outdated,
  other_fields: {
    type: offer.kind,
    status: own?.status,
    status_label: own?.status?.replaceAll('_', ' '),
    expiration_date: own?.course_end_date,
    can_enter: own?.can_enter,
    can_enter_reason: own?.can_enter_reason,
    courses_count: offer.courseIds.length,
    language_label: languageNames[offer.language],
  },
});

const getOffers = ({ data, person }: SignedInCall): Content[] => {
  const enrolled = new Map(getEnrolments(data, person.id).map(({ offer, item }) => [offer.id, item]));
  return data(coursesData).catalogue.map((offer) => {
    const own = enrolled.get(offer.id);
    return {
      item: toCourseItem(offer, own),
      channelIds: offer.subject ? [offer.subject.id] : [],
      createdAt: Date.now() - (scatter(offer.id * 3) % 700) * DAY,
      type: offerTypes.indexOf(offer.kind) + 1,
      status: statuses[own?.status ?? ''] ?? '0',
      seconds: offer.seconds,
      rating: offer.rating,
      isHidden: Boolean(own?.hidden),
      dueAt: own?.course_end_date ? Date.parse(`${own.course_end_date}Z`) : undefined,
    };
  });
};

const getAssets = (call: SignedInCall): Content[] =>
  getVisibleAssets(call).map((asset) => {
    const item = toAssetListItem(call, asset);
    return {
      item,
      channelIds: asset.channelIds.concat(asset.invited.has(call.person.id) ? ChannelId.INVITATIONS : []),
      createdAt: asset.createdAt,
      type: offerTypes.length + getFilterType(asset),
      status: item.other_fields.is_watched ? '2' : '0',
      seconds: asset.seconds,
      rating: Number(item.rating ?? 0),
      isHidden: Boolean(item.hidden),
    };
  });

const getPlaylists = (call: SignedInCall): Content[] =>
  getVisiblePlaylists(call)
    .filter(({ isPublished, isPrivate }) => isPublished && !isPrivate)
    .map((playlist) => {
      const item = toPlaylistListItem(call, playlist);
      const { channelIds, createdAt } = playlist;
      const type = offerTypes.length + PLAYLIST_FILTER_TYPE;
      return { item, channelIds, createdAt, type, status: '0', isHidden: Boolean(item.hidden) };
    });

const getArticles = ({ data, person }: SignedInCall): Content[] => {
  const excluded = [...data(assetsData).exclusions.values()].filter(({ personId }) => personId === person.id);
  return data(articlesData)
    .articles.filter(({ id }) => !excluded.some(({ contentId }) => contentId === String(id)))
    .map((item) => ({
      item,
      channelIds: [ChannelId.SKILLS],
      createdAt: Date.parse(`${item.created}Z`),
      status: '0',
      skillIds: item.areas_of_improvement?.map(({ id }) => String(id)),
    }));
};

export const getContents = (call: SignedInCall): Content[] =>
  [getOffers, getAssets, getPlaylists, getArticles].flatMap((get) => get(call));

export const isArticle = ({ item }: Content): boolean => item.type_id === 'external-content';

export const holds = ({ id, topic }: Channel, content: Content): boolean =>
  content.channelIds.includes(id) || (!isArticle(content) && (topic?.test(content.item.title) ?? false));
