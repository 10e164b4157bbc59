import { expect, test, vi } from 'vitest';

import { hasMorePages } from 'App/Mappers/ActivityStream/mappers';
import { getActivityKey } from 'App/Mappers/ActivityStream/records';
import { Kind } from 'sandbox/assets/asset';
import { addAsset } from 'sandbox/assets/data';
import { discussionsData } from 'sandbox/discussions/data';
import { makeGate } from 'sandbox/makeGate';
import { openSignedInStore } from 'sandbox/signedInStore';

import { getAnswers } from '../Answers/actions';
import { answersTaskRows } from '../Answers/sagas';
import * as Questions from '../QuestionsAndAnswers/actions';
import { questionsAndAnswersTaskRows } from '../QuestionsAndAnswers/sagas';
import { QuestionsAndAnswersReducerSelectors } from '../QuestionsAndAnswers/selectors';
import { type ActivityFeed, activityStreamActions, UPDATE_ACTIVITY_STREAM_ASSET_PLAYERS_INFO } from './actions';
import { activityStreamTaskRows } from './sagas';
import { ActivityStreamReducerSelectors } from './selectors';

const STREAM = 'GET /zeph/widget/v1/activity_stream';
const PLAYER = 'GET /share/v1/assets/:id/player';
const widget = { uidPage: 'page', uidWidget: 'feed' };

const open = async () => {
  const opened = await openSignedInStore([
    ...activityStreamTaskRows,
    ...questionsAndAnswersTaskRows,
    ...answersTaskRows,
  ]);
  const getFeed = () => ActivityStreamReducerSelectors.getEntry(opened.store.getState(), 'feed')!.data!;
  const load = (reason: 'load' | 'refresh' | 'more') =>
    opened.ask<ActivityFeed>((callbacks) =>
      activityStreamActions.request(
        { ...widget, query: {}, reason, held: reason === 'more' ? getFeed() : undefined },
        callbacks,
      ),
    );
  return { ...opened, getFeed, load, getKeys: () => getFeed().items.map(getActivityKey) };
};

test('pages follow the cursors that the platform hands out, newest first and each item once', async () => {
  const { sandbox, load, getFeed, getKeys } = await open();
  const { extraData } = await load('load');
  await load('more');
  await load('more');

  const [first, second] = sandbox.received(STREAM).map(({ query }) => [...query].filter(([key]) => key !== 'lang'));
  expect(first?.map((pair) => pair.join('='))).toEqual([
    'asset[current_page]=1',
    'question[current_page]=1',
    'enrollment[current_page]=1',
    'enrollment[id_user]=101',
  ]);
  expect(second).toEqual([
    ...(['asset', 'question', 'enrollment'] as const).flatMap((flow) => [
      [`${flow}[lastId]`, extraData[flow].lastId],
      [`${flow}[count]`, String(extraData[flow].count)],
      [`${flow}[current_page]`, '2'],
    ]),
    ['enrollment[id_user]', '101'],
  ]);
  expect(new Set(getKeys()).size).toBe(30);
  const dates = getFeed().items.map(({ when }) => when);
  expect(dates).toEqual(dates.toSorted().toReversed());
});

test('an item that comes again is dropped, ids of different flows never collide, and a broken page changes nothing', async () => {
  const { sandbox, load, getFeed, getKeys } = await open();
  const answer = (items: object[], counts?: (number | undefined)[]) => {
    const [asset, question, enrollment] = counts?.map((count) => ({ count })) ?? [];
    const body = { data: { items }, extra_data: counts && { asset, question, enrollment } };
    sandbox.disturb(STREAM, { status: 200, body, times: 1 });
  };
  answer([{ type: 'asset', id: 12, title: 'Milk &amp; foam' }, { type: 'badge' }], [4, 3, 3]);
  await load('load');
  expect(hasMorePages(getFeed().extraData)).toBe(true);

  answer([{ type: 'asset', id: 13 }]);
  await expect(load('more')).rejects.toBeDefined();
  answer(
    [
      { type: 'enrollment', id: 12, course_type: 'elearning', course_id: 5 },
      { type: 'asset', id: 12, title: 'Again' },
    ],
    [10, undefined, 0],
  );
  await load('more');
  expect(getKeys()).toEqual(['asset-12', 'enrollment-12']);
  expect(getFeed().items).toMatchObject([{ title: 'Milk & foam', contentType: '' }, { contentType: 'e-learning' }]);
  expect(hasMorePages(getFeed().extraData)).toBe(false);
});

test('a refresh begins the list anew, keeps the players, and outruns a page that was asked for before', async () => {
  const { sandbox, load, getFeed, getKeys } = await open();
  await load('load');
  await vi.waitFor(() => expect(getFeed().players['1']).toMatchObject({ type: 'video' }), 5000);

  const { isOpen: until, open: release } = makeGate();
  sandbox.disturb(STREAM, { until, times: 1 });
  void load('more');
  await vi.waitFor(() => expect(sandbox.requests.filter((line) => line.startsWith(STREAM))).toHaveLength(2), 5000);
  const { id } = addAsset(sandbox.data, { kind: Kind.link, title: 'New', ownerId: 102, file: 'https://a.example' });
  await load('refresh');
  expect(getFeed().players['1']).toBeTruthy();
  release();
  await vi.waitFor(() => expect(getFeed().players[id]).toBeTruthy(), 5000);
  expect(getKeys()).toHaveLength(10);
  expect(getKeys()[0]).toBe(`asset-${id}`);
});

test('a lookup that fails or never answers costs its own player only, whichever other widget leaves', async () => {
  const { store, sandbox, load, getFeed } = await open();
  const { isOpen: until, open: release } = makeGate();
  sandbox.disturb(PLAYER, { status: 401, when: ({ params }) => params.id === '1' });
  sandbox.disturb(PLAYER, { until, when: ({ params }) => params.id === '2' });
  await load('load');
  expect(getFeed().players).toEqual({});
  store.dispatch(activityStreamActions.cancel({ ...widget, uidWidget: 'other' }));

  await vi.waitFor(() => expect(getFeed().players).toMatchObject({ 1: null, 2: null, 3: { type: 'audio' } }), 15_000);
  release();
}, 25_000);

test('the lookup ends with its widget', async () => {
  const { store, actions, sandbox, load, getFeed } = await open();
  const { isOpen: until, open: release } = makeGate();
  sandbox.disturb(PLAYER, { until, times: 1 });
  await load('load');
  await vi.waitFor(() => expect(sandbox.requests.some((line) => line.includes('/player'))).toBe(true), 5000);
  store.dispatch(activityStreamActions.cancel(widget));
  release();

  await load('load');
  await vi.waitFor(() => expect(getFeed().players['1']).toBeTruthy(), 5000);
  expect(actions.filter(({ type }) => type === UPDATE_ACTIVITY_STREAM_ASSET_PLAYERS_INFO)).toHaveLength(1);
});

test('following and deleting a question show at once, and are taken back when they fail', async () => {
  const { sandbox, ask, load, getFeed, getKeys } = await open();
  const id = String(sandbox.data(discussionsData).addThread('question', {}, { authorId: 101, title: 'Mine?' }).id);
  await load('load');

  const allow = [
    sandbox.disturb('POST /share/v1/questions/:id/follow', { status: 500 }),
    sandbox.disturb('DELETE /share/v1/questions/:id', { status: 500 }),
  ];
  const following = ask((callbacks) => Questions.followQuestionFromWidget('page', 'feed', id, callbacks));
  const deleting = ask((callbacks) => Questions.deleteQuestionFromWidget('feed', id, callbacks));
  expect(getFeed()).toMatchObject({ leavingIds: [id] });
  expect(getFeed().items[0]).toMatchObject({ id, followed: true });
  await Promise.allSettled([following, deleting]);
  expect(getFeed()).toMatchObject({ leavingIds: [] });
  expect(getFeed().items[0]).toMatchObject({ id, followed: false });

  for (const end of allow) end();
  await ask((callbacks) => Questions.deleteQuestionFromWidget('feed', id, callbacks));
  expect(getKeys()).toHaveLength(9);
  expect(getKeys()).not.toContain(`question-${id}`);
});

test('an answer shows on the cards of its question, though no list loads anew', async () => {
  const { store, sandbox, ask, load, getFeed } = await open();
  const question = sandbox.data(discussionsData).addThread('question', {}, { authorId: 101, title: 'Anybody?' });
  const id = String(question.id);
  const list = { uidPage: 'page', uidWidget: 'list' };
  await load('load');
  await ask<Questions.QuestionList>((callbacks) =>
    Questions.questionsActions.request({ ...list, query: { filter: {} }, reason: 'load' }, callbacks),
  );
  const getCounts = () => {
    const questions = QuestionsAndAnswersReducerSelectors.getEntry(store.getState(), 'list')?.data?.questions ?? [];
    return [...getFeed().items, ...questions].flatMap((item) =>
      item.id === id && 'totalSubItems' in item ? item.totalSubItems : [],
    );
  };
  expect(getCounts()).toEqual([0, 0]);

  sandbox.data(discussionsData).addAnswer(question, { authorId: 102, title: 'I am here.' });
  await ask((callbacks) => getAnswers({ screenKey: 'answers', questionId: id, sorting: 'SORT_DESC' }, callbacks));
  expect(getCounts()).toEqual([1, 1]);
});
