import { afterEach, expect, it, vi } from 'vitest';

import { CardType } from 'App/Utils/Constants/CardType';

import {
  generateCardDataByCoursesAndLP,
  generateCardDataByExternalContent,
  generateCardDataByMyAsset,
} from './CardDataGenerators';
import type { CatalogCardItem, CourseAndLPCardItem, ExternalContentCardItem, MyAssetCardItem } from './CardItem.types';
import { CardItemHelper } from './CardItemHelper';
import { getSite } from './getSite';

afterEach(() => vi.useRealTimers());

const asset: MyAssetCardItem = {
  _type: CardType.MY_ASSET,
  id: '7',
  title: 'Plan',
  type: 'asset',
  typeAsset: '5',
  typeIcon: 'pdf',
  typeLabel: 'PDF',
  actions: [],
};
const course: CourseAndLPCardItem = {
  _type: CardType.COURSE_AND_LP,
  id: '7',
  title: 'Plan',
  type: 'elearning',
  typeIcon: 'e-learning',
  isNew: false,
  canEnter: true,
  actions: [],
};
const onCardAction = vi.fn();

const getCourseMenu = (fields: Partial<CourseAndLPCardItem>, isMine = false) =>
  generateCardDataByCoursesAndLP({ item: { ...course, ...fields }, isMine, onCardAction }).cardAction?.type;
const getAssetMenu = (fields: Partial<MyAssetCardItem>, isMine = false) =>
  generateCardDataByMyAsset({
    item: { ...asset, ...fields },
    isMine,
    isDownloaded: false,
    isDownloading: false,
    onCardAction,
  }).cardAction?.type;

it('gives a menu only where there is something to do', () => {
  const outdated = { actions: ['MarkAsOutdated'] };
  expect([getCourseMenu(outdated), getCourseMenu({}), getCourseMenu({}, true)]).toEqual([
    'ELLIPSIS-VERT',
    undefined,
    undefined,
  ]);
  expect([
    getAssetMenu(outdated),
    getAssetMenu({ type: 'playlist' }),
    getAssetMenu({ type: 'playlist' }, true),
  ]).toEqual([undefined, undefined, 'ELLIPSIS-VERT']);
});

it('has the code of a language also where the platform gives its name', () => {
  const languages = [{ code: 'german', browsercode: 'de', descriptionTranslated: 'German' }];
  const getLanguage = (language: string) =>
    generateCardDataByCoursesAndLP({ item: { ...course, language }, isMine: false, languages, onCardAction }).language;
  expect(['German', 'de', 'Latin'].map(getLanguage)).toEqual(['de', undefined, undefined]);
});

it('shares an article once, however often the entry is pressed', () => {
  vi.useFakeTimers();
  const item: ExternalContentCardItem = {
    _type: CardType.EXTERNAL_CONTENT,
    id: '1',
    title: 'News',
    type: 'external-content',
    typeIcon: 'link',
    typeLabel: 'Link',
  };
  const share = vi.fn();
  const openActionSheet = vi.fn();
  const { cardAction } = generateCardDataByExternalContent({
    item,
    openActionSheet,
    onPressShareKestruneAsset: share,
    onPressNotInterestingKestruneAsset: vi.fn(),
  });
  cardAction?.onPress();
  const [shareEntry] = openActionSheet.mock.lastCall?.[0] ?? [];
  for (let press = 0; press < 3; press += 1) shareEntry.onPress();
  expect(share).not.toHaveBeenCalled();
  vi.advanceTimersByTime(300);
  expect(share.mock.calls).toEqual([[item]]);
});

it.each<[string | undefined, Partial<CatalogCardItem>, boolean]>([
  ['Enrolled', { isUserEnrolled: true, isUserSubscribed: true, itemPrice: 5 }, false],
  [undefined, { itemPrice: 5 }, false],
  ['Free', {}, true],
  ['12.50 EUR', { itemPrice: 12.5 }, true],
  ['80.00 EUR', { itemPrice: 100, affiliatePrice: 80 }, true],
])('puts %s where a price stands', (value, fields, isEcommerceActive) => {
  const item: CatalogCardItem = {
    _type: CardType.CATALOG_ITEM,
    itemId: '1',
    itemName: 'Sales',
    itemType: 'course',
    courseType: 'webinar',
    ...fields,
  };
  expect(
    CardItemHelper.getPriceForCardLabel({ item, currency: { label: 'EUR', symbol: '' }, isEcommerceActive })?.value,
  ).toBe(value);
});

it('tells a contribution that has failed from one that is under way', () => {
  const upload = {
    _type: CardType.ASSET_IN_UPLOADING,
    key: '1',
    typeLabel: 'Video',
    progress: 0.4,
    contributeRequestData: { title: 'A film' },
  } as const;
  expect([false, true].map((error) => CardItemHelper.getBadge({ ...upload, error })?.text)).toEqual([
    undefined,
    'Upload failed',
  ]);
});

it('names the site of an article', () => {
  expect(['HTTPS://www.news.example/a/b', 'http://news.example', 'ftp://news.example', undefined].map(getSite)).toEqual(
    ['news.example', 'news.example', '', ''],
  );
});
