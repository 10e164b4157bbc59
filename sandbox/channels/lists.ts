import { daysOfPeriod, getLength } from '../assets/list';
import { getChoices } from '../queries';
import type { Channel } from './channel';
import type { Content } from './contents';

const toSpan = (period: string | null) => (daysOfPeriod[period ?? ''] ?? Infinity) * 86_400_000;

/** What the query's filters and search text leave of these. */
export const filterContents = (contents: readonly Content[], query: URLSearchParams): Content[] => {
  const types = getChoices(query, 'type');
  const statuses = getChoices(query, 'status');
  const skills = getChoices(query, 'areas');
  const visibility = query.get('with_visibility');
  const search = query.get('search_text')?.toLowerCase() ?? '';
  return contents.filter(
    ({ item, type, status, skillIds = [], isHidden = false, seconds = 0, rating = 0, createdAt, dueAt = Infinity }) =>
      (!types.length || types.includes(String(type))) &&
      (!statuses.length || statuses.includes(status)) &&
      (!skills.length || skills.some((id) => skillIds.includes(id))) &&
      (visibility === 'both' || isHidden === (visibility === 'hidden')) &&
      [null, getLength(seconds)].includes(query.get('duration')) &&
      rating >= (Number(query.get('rating')) || 0) &&
      createdAt > Date.now() - toSpan(query.get('show')) &&
      dueAt <= Date.now() + toSpan(query.get('deadline')) &&
      item.title.toLowerCase().includes(search),
  );
};

/** The order that the query asks for, or else this one. */
export const getOrder = (query: URLSearchParams, usual?: Channel['sort']): Channel['sort'] => ({
  sort_attr: query.get('sort_attr') || (usual?.sort_attr ?? 'created'),
  sort_dir: query.get('sort_dir') || (usual?.sort_dir ?? 'desc'),
});

export const toSortedItems = (contents: readonly Content[], { sort_attr, sort_dir }: Channel['sort']) => {
  const items = contents
    .toSorted((one, other) =>
      sort_attr === 'title' ? one.item.title.localeCompare(other.item.title) : one.createdAt - other.createdAt,
    )
    .map(({ item }) => item);
  return sort_dir === 'desc' ? items.toReversed() : items;
};
