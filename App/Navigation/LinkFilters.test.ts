import { expect, test } from 'vitest';

import type { WidgetFilter } from 'App/Utils/Filters/Filters.types';

import { CatalogLinkFilter, MyCoursesLinkFilter } from './LinkFilters';

/** Items that begin with "*" are ticked, "!" marks a default choice. */
const group = (code: string, ...items: string[]) => ({
  code,
  title: code,
  type: 'checkbox_filter' as const,
  items: items.map((item) => ({
    value: item.replace(/^\W+/, ''),
    name: item,
    checked: item.includes('*'),
    defaultRadioButtons: item.includes('!'),
  })),
});
const ticked = ({ optional = [] }: WidgetFilter) =>
  Object.fromEntries(
    optional.map(({ code, items }) => [
      code,
      items
        .filter(({ checked }) => checked)
        .map(({ value }) => value)
        .join(),
    ]),
  );

test.each([
  ['https://x.org/learn/catalog', {}, {}],
  ['?ctldoc=', {}, {}],
  ['?q=type-elearning~l-en-it~bare~type-', { type: [], l: ['en', 'it'] }, { type: [], l: ['en', 'it'] }],
  ['?q=field_5-%22Sales%20team%22', { field_5: ['Sales_team'] }, { field_5: ['Sales_team'] }],
  ['?q=l-%22en%22-%22it%22', { l: ['en-it'] }, { l: ['en', 'it'] }],
  ['?q=se-%22fire%20safety%22', { se: ['fire_safety'] }, { se: ['fire safety'] }],
  ['?q=se-100%', { se: ['100'] }, { se: ['100%'] }],
])('the choices in %s', (link, catalog, myCourses) => {
  expect(CatalogLinkFilter.get(link)).toEqual(catalog);
  expect(MyCoursesLinkFilter.get(link)).toEqual(myCourses);
});

test('a catalogue link ticks what it names and nothing else', () => {
  const filter = {
    optional: [
      group('type', 'elearning', '*webinar'),
      group('language', 'en', 'it', 'de'),
      group('duration', '*!all', 'short'),
      group('field_7', 'a'),
    ],
  };
  expect(ticked(CatalogLinkFilter.apply(filter, CatalogLinkFilter.get('?c=t-elearning~l-en-it~field7-a')))).toEqual({
    type: 'elearning',
    language: 'en,it',
    duration: '',
    field_7: 'a',
  });
});

test.each([
  ['s-%22in-progress%22', { status: 'in_progress' }],
  ['h-hidden', { with_visibility: 'hidden' }],
  ['du-gt-600', { duration: 'medium' }],
  ['du-x', { duration: '' }],
  ['du-gt-1800', { duration: 'long' }],
  ['se-%22safety%22', {}],
])('a link to the own courses with %s leaves the other groups as they are', (query, changed) => {
  const filter = {
    optional: [
      group('status', 'in_progress', 'completed'),
      group('with_visibility', '*!visible', 'hidden'),
      group('duration', '*!all', 'short', 'medium', 'long'),
    ],
  };
  const applied = MyCoursesLinkFilter.apply(filter, MyCoursesLinkFilter.get(`?mclp0=${query}`));
  expect(ticked(applied)).toEqual({ status: '', with_visibility: 'visible', duration: 'all', ...changed });
  expect(applied.searchText).toBe(query.startsWith('se') ? 'safety' : undefined);
});
