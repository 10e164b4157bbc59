import type {
  AssetInConvertingCardItem,
  AssetInUploadingCardItem,
  CatalogCardItem,
  CourseAndLPCardItem,
  ExternalContentCardItem,
  MyAssetCardItem,
} from 'App/Pages/Cards/CardItem.types';
import { CardType } from 'App/Utils/Constants/CardType';

import { getLandscape, PEOPLE } from './pictures';

const LONG_TITLE =
  'Come accogliere i nuovi colleghi nei primi cento giorni, tra obiettivi condivisi, incontri regolari e un ambiente che li fa crescere';
const PAST = '2021-10-12 23:59:59';

const course: CourseAndLPCardItem = {
  _type: CardType.COURSE_AND_LP,
  id: '342',
  title: LONG_TITLE,
  type: 'elearning',
  typeIcon: 'e-learning',
  imageUrl: getLandscape(1),
  status: 'in_progress',
  statusId: '',
  isNew: false,
  canEnter: true,
  rating: '5',
  coursesCount: 0,
  language: 'en',
  hidden: false,
  owner: { id: 1 },
  actions: [],
};

export const courses = {
  elearning: course,
  classroom: {
    ...course,
    type: 'classroom',
    typeIcon: 'classroom',
    canEnter: false,
    enrollEndDate: PAST,
    reason: 'Expired',
  },
  webinar: {
    ...course,
    title: 'Impariamo sempre',
    type: 'webinar',
    typeIcon: 'webinar',
    rating: '0',
    courseEndDate: PAST,
  },
  overdue: { ...course, title: 'In corso', courseEndDate: '2021-09-12 23:59:59', reason: '' },
  learningPlan: {
    ...course,
    title: 'Piano formativo per chi inizia una carriera',
    type: 'learning_plan',
    typeIcon: 'learning-plan',
  },
} satisfies Record<string, CourseAndLPCardItem>;

const asset: MyAssetCardItem = {
  _type: CardType.MY_ASSET,
  id: '11',
  title: 'What I learnt from twelve years of leading engineers',
  type: 'asset',
  typeAsset: '15',
  typeLabel: 'Link in italiano 2',
  typeIcon: 'link',
  imageUrl: getLandscape(2),
  rating: { value: 4 },
  isPrivate: false,
  statusId: 'published',
  owner: 'mara.lindqvist',
  ownerId: '13023',
  actions: ['EditAsset', 'InviteToWatch', 'AddToPlaylist', 'Hide', 'DeleteAsset'],
  hidden: false,
  isAssetDownloadable: false,
  viewsCounter: 0,
  isWatched: '',
};

export const assets = {
  asset,
  hidden: { ...asset, title: 'Asset hidden', hidden: true },
  downloading: { ...asset, title: 'Asset downloading' },
  downloaded: { ...asset, title: 'Asset downloaded' },
  playlist: {
    ...asset,
    id: '135',
    title: 'Playlist',
    type: 'playlist',
    rating: { value: 0 },
    imageUrl: '',
    typeAsset: '19',
    typeLabel: 'Playlist',
    typeIcon: 'document',
    statusId: 'not published',
    actions: ['Hide'],
  },
} satisfies Record<string, MyAssetCardItem>;

export const uploading: AssetInUploadingCardItem = {
  _type: CardType.ASSET_IN_UPLOADING,
  key: '8f0c2f1e-6a52-4a2b-9a57-2f6d5d0f7b11',
  typeLabel: 'Immagine',
  progress: 0.405,
  contributeRequestData: { title: 'Asset uploading' },
};

export const converting: AssetInConvertingCardItem = {
  _type: CardType.ASSET_IN_CONVERTING,
  id: '145',
  title: 'Asset converting',
  assetType: 'media',
  typeLabel: 'Immagine',
  thumbnailUrl: getLandscape(0),
};

export const HEADLINE = 'Why Ada Berglund rebuilt her company’s training from the ground up';

export const article: ExternalContentCardItem = {
  _type: CardType.EXTERNAL_CONTENT,
  id: '0d2a6c94-19f5-4f3e-8f0b-6b8a5f1f3c20',
  title: HEADLINE,
  type: 'external-content',
  typeIcon: 'globe',
  typeLabel: 'Contenuto esterno',
  imageUrl: PEOPLE,
  uri: 'https://news.example.com/learning/rebuilding-training',
  created: '2021-09-16 17:37:26',
  otherFields: { type: '' },
  isAssetDownloadable: false,
};

const paid: CatalogCardItem = {
  _type: CardType.CATALOG_ITEM,
  itemId: '482',
  itemName: 'Paid course',
  itemType: 'learning_course_type',
  courseType: 'elearning',
  itemThumbnail: getLandscape(0),
  itemRating: 0,
  itemPrice: 69,
  isNew: true,
  accessStatus: '1',
  isUserEnrolled: false,
  isUserSubscribed: false,
};
const free: CatalogCardItem = {
  ...paid,
  itemId: '466',
  itemName: 'Free course',
  itemPrice: undefined,
  isNew: false,
  accessStatus: '0',
};

export const offers = {
  paid,
  paidPlan: { ...paid, itemName: 'Paid course with rating', courseType: 'learning_plan', itemRating: 2 },
  paidLongTitle: {
    ...paid,
    itemName: 'the essentials of negotiation for people who would rather not haggle',
    courseType: 'learning_plan',
  },
  free,
  freePlan: { ...free, itemName: 'Free course with rating', courseType: 'learning_plan', itemRating: 3 },
  enrolled: {
    ...paid,
    itemId: '462',
    itemName: 'Enrolled Course: first aid at work, with a practice day on the site',
    courseType: 'classroom',
    itemRating: 5,
    itemPrice: 0,
    isNew: false,
    isUserEnrolled: true,
  },
} satisfies Record<string, CatalogCardItem>;
