import { describe, expect, test } from 'vitest';

import { createAssetCommentOrQuestion } from 'App/Api/AssetApi';
import { createCourseComment, createCourseQuestion } from 'App/Api/CourseDiscussionApi';
import { createAskTheExpertQuestion, getMentionableItems } from 'App/Api/QuestionsApi';
import type { AssetDetail } from 'App/Mappers/Asset/records';
import { CommentItemFilterType, type CommentItem, type MentionText } from 'App/Mappers/Comments/records';
import type { MentionableItem } from 'App/Mappers/Questions/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { discussionsData } from '../../../sandbox/discussions/data';
import type { Endpoint } from '../../../sandbox/routing';
import type { Sandbox } from '../../../sandbox/server';
import { openSignedInStore } from '../../../sandbox/signedInStore';
import { siteData } from '../../../sandbox/site/data';
import { getAnswers, getAnswersCancel } from '../Answers/actions';
import { answersTaskRows } from '../Answers/sagas';
import { closeNetworkNotice } from '../AppConfig/actions';
import { changeComments, getAssetSuccess, getComments } from '../Asset/actions';
import { assetCommentRows } from '../Asset/commentSagas';
import { AssetReducerSelectors } from '../Asset/selectors';
import type { StoreAction } from '../core/action';
import { platformCall, platformLoad } from '../core/platformCall';
import { changeDiscussion, getWidgetCourse } from '../Course/actions';
import { courseDiscussionRows } from '../Course/discussionSagas';
import { createChange, createUnconfirmedItem } from './changes';

type Change = Parameters<typeof createChange>[0];

const mara = { id: '101', fullname: 'Mara Lindqvist', avatarUrl: '' };
const plain = (text: string): MentionText => ({ text, mentions: [] });
const flatten = (items: readonly CommentItem[]): CommentItem[] =>
  items.flatMap((item) => [item].concat(flatten(item.subItems)));
const find = (items: readonly CommentItem[] = [], text: string) => {
  const found = flatten(items).find((item) => item.text.includes(text));
  if (!found) throw new Error(`Nothing says "${text}"`);
  return found;
};

const switchOff =
  (...words: string[]) =>
  ({ data }: Sandbox) => {
    const { bootstrap } = data(siteData);
    bootstrap.enabled_feature_toggles = bootstrap.enabled_feature_toggles?.filter(
      (toggle) => !words.some((word) => toggle.includes(word)),
    );
  };

const openAsset = async (prepare?: (sandbox: Sandbox) => void) => {
  const { store, sandbox, ask } = await openSignedInStore(assetCommentRows, { prepare });
  store.dispatch(getAssetSuccess({ enableQuestionsAnswersComments: true } as AssetDetail, '1'));
  const query = { assetId: '1', sortDirection: 'SORT_DESC', type: CommentItemFilterType.COMMENT_AND_QUESTIONS };
  const load = () => ask((callbacks) => getComments({ ...query, callbacks }));
  await load();
  return {
    sandbox,
    load,
    read: () => AssetReducerSelectors.getComments(store.getState(), '1'),
    send: (change: Change) => ask((callbacks) => changeComments('1', createChange(change), callbacks)),
  };
};

describe('the discussion of an asset', () => {
  test.each([
    ['both switches on', [], true, 1],
    ['answers that take no replies', ['new-coach'], false, 1],
    ['no mentions', ['qa-mention'], true, 0],
  ])('comes whole with %s', async (_, off, canReply, mentionCount) => {
    const { read, sandbox } = await openAsset(switchOff(...off));
    expect(read().map(({ subItems }) => subItems.length)).toEqual([0, 1, 0, 3, 1]);
    expect(sandbox.requests).toHaveLength(canReply ? 4 : 1);
    const answer = find(read(), 'Page 2 of #The barista’s handbook');
    expect([answer.canReply, answer.mentions.length, answer.subItems.length]).toEqual([canReply, mentionCount, 1]);
  });

  test('every change shows at once, and the platform then has the same', async () => {
    const { read, load, send, sandbox } = await openAsset();
    const outline = () => flatten(read()).map(({ type, text, isTheBest }) => `${type} ${text} ${isTheBest === true}`);
    const step = async (change: Change) => {
      const before = outline();
      const sent = send(change);
      const shown = outline();
      expect(shown).not.toEqual(before);
      await sent;
      await load();
      expect(outline()).toEqual(shown);
    };
    const written: MentionText = {
      text: 'Hi\n@Omar Haddad',
      mentions: [{ id: 110, type: 'user', label: '@Omar Haddad', position: 3 }],
    };
    const question = find(read(), '15 seconds');
    const answer = find(read(), 'The age of the beans');
    const reply = createUnconfirmedItem('answers', plain('Thanks'), mara);

    await step({ kind: 'add', item: createUnconfirmedItem('comments', written, mara), isLast: false });
    await step({
      kind: 'reply',
      item: reply,
      target: { id: find(read(), 'Hi\n').id, type: 'comments', ownerName: '' },
    });
    await step({ kind: 'edit', target: find(read(), 'Thanks'), written });
    await step({
      kind: 'reply',
      item: reply,
      target: { id: question.id, answerId: answer.id, type: 'answers', ownerName: '' },
    });
    await step({ kind: 'mark', answerId: answer.id, isTheBest: true });
    const better: Change = {
      kind: 'mark',
      answerId: find(read(), 'Weigh the dose').id,
      isTheBest: true,
      replacedId: answer.id,
    };
    const marked = outline();
    sandbox.disturb('PUT /share/v1/answers/:id/mark', { status: 500, times: 1 });
    await expect(send(better)).rejects.toBeDefined();
    await load();
    expect(outline()).toEqual(marked);
    await step(better);
    await step({ kind: 'edit', target: question, written: plain('Solved') });
    await step({ kind: 'delete', target: find(read(), 'Thanks') });
    await step({ kind: 'delete', target: question });
  });

  test.each([
    [{ drop: true }, -2],
    [{ dropAnswer: true }, -2],
    [{ dropAnswer: true, status: 504 }, 504],
  ])('after %o, sending again writes a text once', async (loss, code) => {
    const { read, load, send, sandbox } = await openAsset();
    const text = plain('Only  once\n');
    const target = { id: find(read(), '15 seconds').id, type: 'question', ownerName: '' } as const;
    const comment: Change = { kind: 'add', item: createUnconfirmedItem('comments', text, mara), isLast: false };
    const answer: Change = { kind: 'reply', item: createUnconfirmedItem('answers', text, mara), target };
    sandbox.disturb('POST /share/v1/comments', { ...loss, times: 1 });
    sandbox.disturb('POST /share/v1/questions/:id/answer', { ...loss, times: 1 });
    for (const change of [comment, answer]) await expect(send(change)).rejects.toMatchObject({ code });
    for (const change of [comment, answer]) await send(change);
    await load();
    expect(flatten(read()).filter((item) => /^Only +once$/.test(item.text))).toHaveLength(2);
  });

  test('the same word of thanks reaches everybody, also at another try', async () => {
    const { read, load, send, sandbox } = await openAsset();
    const thank = (text: string): Change => {
      const target = {
        id: find(read(), '15 seconds').id,
        answerId: find(read(), text).id,
        type: 'answers',
        ownerName: '',
      };
      return { kind: 'reply', item: createUnconfirmedItem('answers', plain('Thank you'), mara), target } as Change;
    };
    await send(thank('The age of the beans'));
    sandbox.disturb('POST /share/v1/questions/:id/answer', { drop: true, times: 1 });
    await expect(send(thank('Weigh the dose'))).rejects.toMatchObject({ code: -2 });
    await send(thank('Weigh the dose'));
    await load();
    expect(flatten(read()).filter(({ text }) => text === 'Thank you')).toHaveLength(2);
  });

  test('a text whose arrival nobody may look up is sent again', async () => {
    const { send, sandbox } = await openAsset();
    const comment: Change = {
      kind: 'add',
      item: createUnconfirmedItem('comments', plain('Hello'), mara),
      isLast: false,
    };
    sandbox.disturb('POST /share/v1/comments', { status: 503, times: 1 });
    await expect(send(comment)).rejects.toMatchObject({ code: 503 });
    sandbox.disturb('GET /share/v1/questions', { status: 403 });
    await send(comment);
    expect(sandbox.received('POST /share/v1/comments')).toHaveLength(2);
  });

  test('a change that fails is taken back, and one beside it stays', async () => {
    const { read, send, sandbox } = await openAsset();
    const [own, question] = [find(read(), 'Two things'), find(read(), '15 seconds')];
    sandbox.disturb('DELETE /share/v1/comments/:id', { drop: true });
    const deletion = send({ kind: 'delete', target: own });
    sandbox.expireAccessTokens();
    const addition = send({ kind: 'add', item: createUnconfirmedItem('question', plain('New'), mara), isLast: true });
    expect(read()).not.toContainEqual(own);

    await expect(deletion).rejects.toMatchObject({ code: -2 });
    await addition;
    expect(read().slice(2)).toMatchObject([own, question, {}, { text: 'New' }]);
  });
});

const openCourse = async () => {
  const { store, sandbox, ask } = await openSignedInStore(courseDiscussionRows);
  return {
    sandbox,
    read: () => store.getState().courseReducer['12'],
    load: (onlyLast: boolean) => ask((callbacks) => getWidgetCourse('12', onlyLast, callbacks)),
    send: (change: Change) => ask((callbacks) => changeDiscussion('12', createChange(change), callbacks)),
  };
};

describe('the discussion of a course', () => {
  test('comments and questions fail apart, and only the whole discussion tells of it', async () => {
    const { sandbox, read, load } = await openCourse();
    sandbox.disturb('GET /share/v1/questions/:id/answers', { drop: true });
    await load(true);
    expect(read()).toMatchObject({ commentsData: [{}, {}], questionsAndAnswersEnabled: false });
    await expect(load(false)).rejects.toMatchObject({ code: -2 });
    expect(read()?.commentsData).toHaveLength(3);
    expect(read()?.wholeLists).toEqual({ comments: true });
  });

  test('comments go to the forum, questions to their learning object', async () => {
    const { read, load, send } = await openCourse();
    await load(false);
    const own = find(read()?.commentsData, 'on the train');
    await send({ kind: 'add', item: createUnconfirmedItem('comments', plain('a\nb'), mara), isLast: false });
    await send({ kind: 'edit', target: own, written: plain('c\nd') });
    const item = createUnconfirmedItem('question', plain('e\nf'), mara);
    await send({ kind: 'add', item, isLast: false, learningObjectId: '12006:1' });
    await load(false);
    expect(read()?.commentsData).toMatchObject([{ title: 'a<br />b' }, {}, { title: 'c<br />d' }, {}]);
    expect(read()?.questionsData[0]).toMatchObject({ title: 'e<br />f', relatedLink: { id: '12', subId: '12006' } });
    expect(read()?.discussionChanges).toEqual([]);

    await send({ kind: 'delete', target: own });
    await load(false);
    expect(read()?.commentsData).toHaveLength(3);
  });
});

test('a text whose answer was lost stands there once, however much others have written since', async () => {
  const { ask, sandbox, store } = await openSignedInStore([]);
  const discussions = sandbox.data(discussionsData);
  store.dispatch(closeNetworkNotice());
  const write = async (endpoint: Endpoint, toCall: (callbacks: ActionCallbacks) => StoreAction) => {
    sandbox.disturb(endpoint, { dropAnswer: true, times: 1 });
    await expect(ask(toCall)).rejects.toMatchObject({ code: -2 });
    const { kind, assetId, channelId, courseId, loId } = discussions.threads.at(-1)!;
    const subject = { assetId, channelId, courseId, loId };
    for (const title of ['Me too', 'Same here']) discussions.addThread(kind, subject, { authorId: 110, title });
    const { length } = discussions.threads;
    await ask(toCall);
    expect(discussions.threads).toHaveLength(length);
  };
  await write('POST /share/v1/comments', (callbacks) =>
    platformCall(createAssetCommentOrQuestion)({ id: '1', type: 'comments', ...plain('Hi') }, callbacks),
  );
  await write('PUT /learn/v1/courses/:id/comments/thread', (callbacks) =>
    platformCall(createCourseComment)({ courseId: '12', forumId: '12', text: 'a\nb' }, callbacks),
  );
  await write('POST /share/v1/questions', (callbacks) =>
    platformCall(createCourseQuestion)({ courseId: '12', learningObjectId: '12006', text: 'c\nd' }, callbacks),
  );
  await write('POST /share/v1/questions', (callbacks) =>
    platformCall(createAskTheExpertQuestion)({ channelId: '2', ...plain('e\nf') }, callbacks),
  );
});

test.each([
  [
    'the question about another lesson',
    platformCall(createCourseQuestion)({ courseId: '12', learningObjectId: '12001', text: 'Why?' }),
    platformCall(createCourseQuestion)({ courseId: '12', learningObjectId: '12006:1', text: 'Why?' }),
  ],
  [
    'the question after a comment',
    platformCall(createAssetCommentOrQuestion)({ id: '1', type: 'comments', ...plain('Why?') }),
    platformCall(createAssetCommentOrQuestion)({ id: '1', type: 'question', ...plain('Why?') }),
  ],
])('the same words elsewhere do not pass for %s', async (_case, earlier, question) => {
  const { ask, sandbox, store } = await openSignedInStore([]);
  const send = (action: StoreAction) => ask((callbacks) => ({ ...action, callbacks }));
  store.dispatch(closeNetworkNotice());
  const { threads } = sandbox.data(discussionsData);
  const { length } = threads;
  await send(earlier);
  sandbox.disturb('POST /share/v1/questions', { drop: true, times: 1 });
  await expect(send(question)).rejects.toMatchObject({ code: -2 });
  await send(question);
  expect(threads).toHaveLength(length + 2);
});

test.each([[[]], [['new-coach']]])('two screens of answers keep apart, with %j switched off', async (off) => {
  const { store, ask } = await openSignedInStore(answersTaskRows, { prepare: switchOff(...off) });
  const load = (screenKey: string) =>
    ask((callbacks) => getAnswers({ screenKey, questionId: '1', sorting: 'SORT_DESC' }, callbacks));
  const lower = load('lower');
  void load('upper');
  store.dispatch(getAnswersCancel('upper'));
  await lower;
  expect(store.getState().answersReducer).toEqual({
    lower: {
      answers: [expect.objectContaining({ text: 'Once a year is enough.', canReply: !off.length })],
      changes: [],
    },
  });
});

test.each([
  ['user', 'h', ['Tomás Herrera', 'Hanna Virtanen', 'Omar Haddad']],
  ['user', 'had', ['Omar Haddad', 'Yara Haddad']],
  ['channel', 'coffee', ['Coffee craft']],
  ['asset', 'descaling', ['Descaling the Cove & the Fjord']],
] as const)('a %s is looked up by "%s"', async (type, searchText, labels) => {
  const { ask } = await openSignedInStore([]);
  const found = await ask<MentionableItem[]>((callbacks) =>
    platformLoad(getMentionableItems)({ type, searchText }, callbacks),
  );
  expect(found.map(({ label }) => label)).toEqual(labels);
});
