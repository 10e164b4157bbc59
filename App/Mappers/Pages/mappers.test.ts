import { expect, test, vi } from 'vitest';

import { Locales } from 'App/Platform/Locales';

import type { RawWidgetSettings } from './answer';
import { toPage } from './mappers';

vi.spyOn(Locales, 'getPreferredLanguages').mockReturnValue(['nb']);

const texts = { title: { en: 'Title' } };
const toWidgets = (...widgets: [type: string, settings?: RawWidgetSettings | null, isForPhones?: boolean][]) =>
  toPage(
    {
      id: 7,
      code: 'page',
      names: { value: 'Page' },
      mobile_widgets: widgets.map(([type, settings, isForPhones = true], id) => ({
        id,
        type,
        settings: settings && { translationsLocalizableFields: texts, ...settings },
        visible_on_mobile: isForPhones,
      })),
    },
    'de',
  ).widgets;

test.each<[string, string, RawWidgetSettings, string, object]>([
  [
    'followed channels',
    'channels',
    { channelsToDisplay: 'followed', displayMode: 'list' },
    'allchannelspage',
    { isFollowedChannels: true, displayMode: 'grid' },
  ],
  [
    'chosen channels',
    'channels',
    { channelsToDisplay: 'custom', customChannelIds: [3, '4'] },
    'customChannels',
    { customChannelIds: ['3', '4'], displayMode: 'stream' },
  ],
  [
    'courses',
    'coursesandlearningplans',
    { displayMode: 'list', coursesStatus: 'in-progress', lpFiltering: 'lp-only', defaultSortBy: 'name_desc' },
    'mycoursespage',
    { displayMode: 'list', courseStatus: 'in_progress', filterLP: 'lp-only', defaultSortBy: 'alpha_desc' },
  ],
  [
    'courses with words nobody knows',
    'mycoursespage',
    { coursesStatus: 'not_started', displayMode: '' },
    'mycoursespage',
    { courseStatus: 'all', filterLP: 'all', displayMode: 'stream' },
  ],
  [
    'a catalogue',
    'catalog',
    {
      catalogsToDisplay: 'ALL',
      displayModeMultiCatalog: 'list',
      displayModeSingleCatalog: 'card',
      price: '2',
      defaultSortBy: 'name_desc',
    },
    'catalog',
    { shouldShowAllCatalogs: true, displayMode: 'grid', priceFilter: 'Paid', defaultSortBy: 'name_desc' },
  ],
  ['HTML with a height in pixels', 'htmlwysiwyg', { widgetHeight: '250px' }, 'htmlwysiwyg', { height: 250 }],
  ['a video', 'video-embed', { url: ' https://x.org/v ' }, 'video-embed', { source: 'https://x.org/v' }],
  [
    'tasks',
    'tasklist',
    {
      learner: [
        { name: 'c', position: 3, checked: true },
        { name: 'a', position: 1 },
        { name: 'b', position: 2, checked: true },
      ],
    },
    'tasklist',
    { tabs: { learner: ['b', 'c'], admin: [], expert: [], instructor: [], superadmin: [] } },
  ],
  ['a catalogue without a choice', 'catalog', { catalogs: null }, 'catalog', { catalogsId: [] }],
])('settings of %s', (_case, word, settings, type, expected) => {
  expect(toWidgets([word, settings])).toMatchObject([{ type, props: expected }]);
});

const toTexts = (title: Record<string, string>) => {
  const [box] = toWidgets(['customcontentbox', { translationsLocalizableFields: { title, contentTitle: title } }]);
  return box?.type === 'customcontentbox' ? [box.props.widgetTitle, box.props.title] : undefined;
};

test('a text is in the reader’s language, else in the platform’s, else in English', () => {
  expect(toTexts({ en: 'English', de: 'Deutsch', no: 'Norsk' })).toEqual(['Norsk', 'Norsk']);
  expect(toTexts({ en: 'English', de: 'Deutsch', no: '' })).toEqual(['Deutsch', 'Deutsch']);
  expect(toTexts({ en: 'English' })).toEqual(['English', 'English']);
  // Any language is better than no text, but not for the title above a widget.
  expect(toTexts({ fr: 'Français' })).toEqual(['', 'Français']);
});

test('a widget that is set up wrongly, unknown or not meant for phones costs only itself', () => {
  const widgets = toWidgets(
    ['mycalendar', { mycalendarToDisplay: 'day' }],
    ['otj', {}],
    ['image', {}, false],
    ['htmlwysiwyg', {}],
    ['video-embed', {}],
    ['hologram', {}],
    ['tasklist', null],
    ['toString', {}],
    ['empty_page', {}],
  );
  expect(widgets.map(({ type }) => type)).toEqual(['otj', 'htmlwysiwyg']);
  expect(() => toPage({ id: 7, code: '', names: { value: '' } } as never, 'en')).toThrow('mobile_widgets');
});
