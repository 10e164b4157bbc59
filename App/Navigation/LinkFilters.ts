import { getOwn } from 'App/Utils/Basics/getOwn';
import type { OptionalFilter, OptionalFilterItem, WidgetFilter } from 'App/Utils/Filters/Filters.types';
import { decodeText } from 'App/Utils/Urls/UrlHelpers';

/** Filters by code, as a link to a list of courses carries them. */
export type LinkFilters = Record<string, string[]>;

const getQuery = (link: string) => link.slice(link.indexOf('=') + 1 || link.length);

/** The groups of `?name=key-values~key-values`; the last one of a key counts. */
const readGroups = (query: string, readValues: (text: string) => string[]): LinkFilters =>
  Object.fromEntries(
    query
      .split('~')
      .filter((group) => group.indexOf('-') > 0)
      .map((group) => {
        const dash = group.indexOf('-');
        return [group.slice(0, dash), readValues(group.slice(dash + 1))];
      }),
  );

/** Bare values are letters and digits; `quoted` finds the others. */
const readTokens = (quoted: string) => {
  const token = new RegExp(`${quoted}|[A-Za-z0-9]+`, 'g');
  return (text: string) => (text.match(token) ?? []).map((value) => value.replaceAll('"', ''));
};

const unescape = (link: string) => link.replaceAll('%22', '"').replaceAll('%20', '_');

const getValues = (filters: LinkFilters, keys: readonly string[]) => keys.flatMap((key) => getOwn(filters, key) ?? []);

const catalogKeys: Record<string, readonly string[] | undefined> = {
  type: ['type', 't'],
  language: ['language', 'l'],
  user_is_not_enrolled: ['user_is_not_enrolled', 'userisnotenrolled'],
  duration: ['duration', 'd'],
  is_paid: ['is_paid', 'p'],
};

export const CatalogLinkFilter = {
  /** The choices that a link to the catalogue carries; none when it carries none. */
  get: (link: string): LinkFilters => readGroups(getQuery(unescape(link)), readTokens('".*"')),

  /** Ticks exactly what the link names: a group that it leaves out has nothing ticked, not even its default. */
  apply: (filter: WidgetFilter, filters: LinkFilters): WidgetFilter => ({
    ...filter,
    optional: filter.optional?.map((group) => {
      const chosen = getValues(filters, catalogKeys[group.code] ?? [group.code, group.code.replace('field_', 'field')]);
      return { ...group, items: group.items.map((item) => ({ ...item, checked: chosen.includes(item.value) })) };
    }),
  }),
};

const myCoursesShortCodes: Record<string, string | undefined> = {
  status: 's',
  with_visibility: 'h',
  type: 't',
  deadline: 'd',
  duration: 'du',
  rating: 'r',
  channel: 'c',
  is_paid: 'paid',
};

/** The link gives a least duration in seconds, such as "gt-600"; the filter knows four lengths. */
const getDurationBucket = ([, text = '']: string[]) => {
  const seconds = parseInt(text, 10);
  if (!seconds) return 'all';
  if (seconds < 300) return 'short';
  return seconds < 1800 ? 'medium' : 'long';
};

const tickMyCourses = (group: OptionalFilter, filters: LinkFilters): OptionalFilter => {
  const { code, items } = group;
  const keys = [code, myCoursesShortCodes[code] ?? code];
  if (!keys.some((key) => Object.hasOwn(filters, key))) return group;

  const chosen = getValues(filters, keys);
  if (code === 'duration') chosen.push(getDurationBucket(getValues(filters, ['du'])));
  const isChosen = ({ value }: OptionalFilterItem) =>
    chosen.includes(code === 'status' ? value.replace('_', '-') : value);
  const usual = items.some(isChosen) ? items.findLast((item) => item.defaultRadioButtons) : undefined;
  const tick = (item: OptionalFilterItem) => ({ ...item, checked: item !== usual && (item.checked || isChosen(item)) });
  return { ...group, items: items.map(tick) };
};

export const MyCoursesLinkFilter = {
  /** The choices that a link to the learner's courses carries; the text to search for stands under "se". */
  get: (link: string): LinkFilters => {
    const filters = readGroups(getQuery(unescape(link)), readTokens('"[^"]*"'));
    if (!Object.hasOwn(filters, 'se')) return filters;
    // A text is kept as it was typed, blanks included.
    const { se = [] } = readGroups(getQuery(link), (text) => [decodeText(text).replace(/^"|"$/g, '')]);
    return { ...filters, se };
  },

  apply: (filter: WidgetFilter, filters: LinkFilters): WidgetFilter => ({
    ...filter,
    searchText: getValues(filters, ['se'])[0],
    optional: filter.optional?.map((group) => tickMyCourses(group, filters)),
  }),
};
