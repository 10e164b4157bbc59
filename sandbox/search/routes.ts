import type { RawSearchPage, RawSearchTabs } from 'App/Mappers/Search/answer';

import { Refusal } from '../answers';
import { type SignedInCall, signedIn } from '../routing';
import { type Entry, getEntries, Group } from './records';

const titles: [group: number, title: string][] = [
  [Group.all, 'All'],
  [Group.courses, 'Courses'],
  [Group.plans, 'Learning plans'],
  [Group.objects, 'Training material'],
  [Group.assets, 'Assets &amp; playlists'],
  [Group.questions, 'Questions'],
];

/** What is called so stands before what has the words somewhere in its title, and that before what is only about them. */
const getScore = ({ title, words }: Entry, wanted: readonly string[]): number => {
  const [name, all] = [title.toLowerCase(), `${title} ${words}`.toLowerCase()];
  if (name.startsWith(wanted.join(' '))) return 3;
  if (wanted.every((word) => name.includes(word))) return 2;
  return wanted.every((word) => all.includes(word)) ? 1 : 0;
};

const find = (call: SignedInCall): Entry[] => {
  const wanted = call.query.get('criteria')?.toLowerCase().split(/\s+/).filter(Boolean);
  if (!wanted) throw new Refusal(400, '"criteria" is missing');
  if (!wanted.length) return [];
  return getEntries(call)
    .map((entry) => ({ entry, score: getScore(entry, wanted) }))
    .filter(({ score }) => score > 0)
    .toSorted((one, other) => other.score - one.score)
    .map(({ entry }) => entry);
};

const getTabs = (call: SignedInCall): RawSearchTabs => {
  const found = find(call);
  return {
    tabs: titles
      .map(([group, title]) => ({
        title,
        group,
        count: found.filter((entry) => group === Group.all || entry.group === group).length,
      }))
      .filter(({ group, count }) => group === Group.all || count > 0),
  };
};

const getResults = (call: SignedInCall): RawSearchPage => {
  const { query } = call;
  const group = Number(query.get('g'));
  if (!titles.some(([known]) => known === group)) throw new Refusal(400, '"g" names no group');
  const found = find(call).filter(
    (entry) => (group === Group.all || entry.group === group) && !(query.get('is_paid') === '0' && entry.isPaid),
  );
  const from = Number(query.get('from'));
  const page = found.slice(from, from + (Number(query.get('page_size')) || 10));
  return { results: page.map(({ toRecord }) => toRecord()), grand_total: found.length };
};

export const searchRoutes = [
  signedIn.get('/manage/v1/globalsearch', (call) => ({ data: getTabs(call) })),
  signedIn.get('/manage/v1/globalsearch/search', (call) => ({ data: getResults(call) })),
];
