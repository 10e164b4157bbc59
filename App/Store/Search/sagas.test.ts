import { beforeEach, expect, test } from 'vitest';

import { toSearchResultPage } from 'App/Mappers/Search/mappers';
import { RecordStorage } from 'App/Platform/RecordStorage';
import { discussionsData } from 'sandbox/discussions/data';
import { makeGate } from 'sandbox/makeGate';
import type { Sandbox } from 'sandbox/server';
import { openSignedInStore } from 'sandbox/signedInStore';

import { updateBootstrap } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import * as Actions from './actions';
import { searchTaskRows } from './sagas';
import { SearchReducerSelectors } from './selectors';

const SEARCH = 'GET /manage/v1/globalsearch/search';
const [ALL, COURSES, ASSETS, QUESTIONS] = [6, 1, 4, 5];

const open = async (prepare?: (sandbox: Sandbox) => void) => {
  const client = await openSignedInStore(searchTaskRows, { prepare });
  const { store, ask, sandbox } = client;
  const read = () => SearchReducerSelectors.getSlice(store.getState());
  return {
    ...client,
    read,
    search: (text: string) => ask((callbacks) => Actions.getTab(text, callbacks)),
    loadMore: (text: string) =>
      ask((callbacks) => Actions.getMoreSearchData(text, ALL, read().nextIndex ?? NaN, callbacks)),
    getStarts: () => sandbox.received(SEARCH).map(({ query }) => query.get('from')),
  };
};

beforeEach(() => RecordStorage.clear());

const addQuestions = (sandbox: Sandbox) => {
  for (let count = 0; count < 50; count += 1)
    sandbox.data(discussionsData).addThread('question', {}, { authorId: 101, title: 'Coffee after four?' });
};

test('pages follow one another whatever is left out of them, and a failed one keeps what there is', async () => {
  const { sandbox, read, search, loadMore, getStarts } = await open(addQuestions);
  await search('coffee');
  // Two pages hold nothing but questions.
  expect(getStarts()).toEqual([null, '24', '48']);
  expect(read().tabGlobalSearch.some(({ group }) => group === ALL)).toBe(true);
  expect(read().tabGlobalSearch.some(({ group }) => group === QUESTIONS)).toBe(false);
  const first = read().searchResult;
  expect(first.length).toBeGreaterThan(0);

  sandbox.disturb(SEARCH, { status: 500, times: 1 });
  await expect(loadMore('coffee')).rejects.toMatchObject({ code: 500 });
  expect(read().searchResult).toEqual(first);
  while (read().nextIndex !== undefined) await loadMore('coffee');
  const keys = read().searchResult.map(({ type, id }) => `${type} ${id}`);
  expect(new Set(keys).size).toBe(keys.length);
  expect(keys.length).toBeLessThanOrEqual(read().totalItems - 50);
  expect(keys.length).toBeGreaterThan(40);
});

test('only what was asked for last is answered', async () => {
  const { store, sandbox, read, search } = await open();
  const gate = makeGate();
  const held = [Actions.getTab('espresso'), Actions.getSearchData('milk', ASSETS), Actions.getSuggestionData('tea')];
  for (const request of held) {
    const remove = sandbox.disturb(SEARCH, { until: gate.isOpen });
    store.dispatch(request);
    remove();
    await search('milk');
  }
  store.dispatch(Actions.getSearchData('milk', COURSES));
  store.dispatch(Actions.resetSearchReducer());
  gate.open();
  await search('latte art');
  expect(read().searchResult.every(({ title }) => /latte/i.test(title))).toBe(true);
});

test('suggestions wait for a pause in the typing; without a shop only free things are found', async () => {
  const { store, ask, sandbox, read } = await open();
  for (const text of ['esp', 'espr']) store.dispatch(Actions.getSuggestionData(text));
  await ask((callbacks) => Actions.getSuggestionData('espre', callbacks));
  expect(read().suggestionResult).toHaveLength(4);
  const bootstrap = AppConfigReducerSelectors.getBootstrap(store.getState())!;
  const customSettings = { ...bootstrap.settings.customSettings, ecommerceEnabled: false };
  store.dispatch(updateBootstrap({ ...bootstrap, settings: { ...bootstrap.settings, customSettings } }));
  await ask((callbacks) => Actions.getSuggestionData('R&D #1 ', callbacks));
  expect(sandbox.received(SEARCH).map(({ query }) => [query.get('criteria'), query.get('is_paid')])).toEqual([
    ['espre', null],
    ['R&D #1 ', '0'],
  ]);
});

test('the device remembers the last five searches', async () => {
  const { ask, read, search } = await open();
  for (const text of ['a', 'b', 'c', 'd', 'e', 'f', 'c']) await search(text);
  await ask((callbacks) => Actions.getLatestSearchData(callbacks));
  expect(read().latestSearch).toEqual(['f', 'e', 'd', 'c', 'b']);
});

const course = { id: 1, type: 'EsAgentCourse', title: 'Tea &amp; more', type_id: 'my-course', course_type: 'webinar' };

test.each([
  [course, { id: '1', type: 'generic_course', title: 'Tea & more', typeLabels: 'Webinar', typePlaceholder: 'webinar' }],
  [{ ...course, title: '', document: { title: 'Tea' } }, { title: 'Tea' }],
  [
    { ...course, image_url: '/public/images/@varnex/a.png', is_user_enrolled: true },
    { imageUrl: 'https://acme.example/public/images/@varnex/a.png', isUserEnrolled: true },
  ],
  [
    { id: 2, type: 'EsAgentLo', parent_course_id: 1, other_fields: { lo_type: 'test', course_type: 'elearning' } },
    { parentId: '1', parentCourseType: 'elearning', typeLabels: 'Test', typePlaceholder: 'elearning' },
  ],
  [
    { id: 3, type: 'EsAgentKnowledgeAsset', document: { url: '/share/playlist/view/3' } },
    { type: 'asset', isPlaylist: true, typePlaceholder: '10', title: '' },
  ],
  [{ id: 4, type: 'EsAgentQandA' }, undefined],
  [{ id: 5, type: 'constructor' }, undefined],
])('the record %j', (record, expected) => {
  const answer = { results: [record], grand_total: 1 };
  const { items } = toSearchResultPage(answer, { fromIndex: 0, domain: 'https://acme.example' });
  expect(items).toEqual(expected ? [expect.objectContaining(expected)] : []);
});
