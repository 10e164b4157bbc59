import { expect, test, vi } from 'vitest';

import { approveRejectSingleChecklist } from 'App/Api/ChecklistApi';
import type { RawChecklistAnswers } from 'App/Mappers/Checklist/answer';
import type { ChecklistDetail, ChecklistFilters } from 'App/Mappers/Checklist/records';
import { checklistsData } from 'sandbox/checklists/data';
import { openSignedInStore } from 'sandbox/signedInStore';

import { platformCall } from '../core/platformCall';
import { type ChecklistPages, myChecklistsActions } from '../MyChecklists/actions';
import { myChecklistsTaskRows } from '../MyChecklists/sagas';
import { MyChecklistsReducerSelectors } from '../MyChecklists/selectors';
import { getSingleChecklist, openChecklist, saveSingleChecklist } from './actions';
import { checklistTaskRows } from './sagas';
import { ChecklistReducerSelectors } from './selectors';

const ANSWERS = 'POST /otj/v1/assignments/:id/answers';
const PATIENCE = { timeout: 10_000 };
const [EVERY_KIND, SENT_BACK, WAITS_FOR_PRIYA] = ['1', '4', '7'];

const open = async (username?: string) => {
  const client = await openSignedInStore([...checklistTaskRows, ...myChecklistsTaskRows], { username });
  const { store, sandbox, ask } = client;
  const fetch = (checklistId: string) =>
    ask<ChecklistDetail>((callbacks) => getSingleChecklist({ checklistId, callbacks }));
  const getStatus = (checklistId: string) => ChecklistReducerSelectors.getSaveStatus(store.getState(), checklistId);
  const holdNextSave = () => {
    let release!: () => void;
    sandbox.disturb(ANSWERS, { until: new Promise<void>((resolve) => (release = resolve)), times: 1 });
    return release;
  };
  /** Saves the checklist that was sent back, with this sentence as its last answer. */
  const toSaver = async () => {
    const { questions } = await fetch(SENT_BACK);
    return (answer: string, isADraft = true) => {
      const answers = questions.map((question, place) =>
        place === 1 ? Object.assign({}, question, { answer }) : question,
      );
      store.dispatch(saveSingleChecklist({ checklistId: SENT_BACK, answers, isADraft }));
    };
  };
  const getSentences = () =>
    sandbox.received<RawChecklistAnswers>(ANSWERS).map(({ body }) => [body.questions[1]?.answer, body.sent]);
  return { ...client, fetch, getStatus, holdNextSave, toSaver, getSentences };
};

test('every kind of answer goes out in its own form, and comes back as it was given', async () => {
  const { ask, fetch, sandbox } = await open();
  const { questions } = await fetch(EVERY_KIND);
  expect(questions.map(({ answer }) => answer)).toEqual(Array(7).fill(''));
  const given = ['2026-03-02 07:30:00', ['10103', '10100'], '', '11002', '', '0', '"b" <c> $&'];
  const answers = questions.map((question, place) =>
    Object.assign({}, question, { answer: given[place], answerNote: place ? undefined : 'Early' }),
  );
  await ask((callbacks) =>
    saveSingleChecklist({ checklistId: EVERY_KIND, answers, isReviewAccepted: 'fail', isADraft: true, callbacks }),
  );

  expect(sandbox.received(ANSWERS)[0]?.body).toStrictEqual({
    sent: false,
    score: 'fail',
    questions: [
      { id: '100', answer: '2026-03-02 07:30:00', answer_note: 'Early' },
      { id: '101', answer: [10_103, 10_100] },
      { id: '102', answer: null },
      { id: '110', answer: 11_002 },
      { id: '111', answer: null },
      { id: '112', answer: '0' },
      { id: '113', answer: '"b" <c> $&' },
    ],
  });
  expect(await fetch(EVERY_KIND)).toMatchObject({ status: 'in_progress', score: 'fail', questions: answers });
});

test('behind a slow draft only the newest goes out, and a fetch waits for it', async () => {
  const { fetch, getStatus, holdNextSave, toSaver, getSentences } = await open();
  const save = await toSaver();
  const release = holdNextSave();
  save('one');
  await vi.waitFor(() => expect(getSentences()).toHaveLength(1), PATIENCE);
  save('two');
  save('three');
  const fetched = fetch(SENT_BACK);
  expect(getStatus(SENT_BACK)).toBe('saving');
  release();

  expect((await fetched).questions[1]?.answer).toBe('three');
  expect(getSentences().flat()).toEqual(['one', false, 'three', false]);
});

test('a send replaces the waiting draft, and nothing follows it until the checklist is fetched again', async () => {
  const { fetch, getStatus, holdNextSave, toSaver, getSentences } = await open();
  const save = await toSaver();
  const release = holdNextSave();
  save('running');
  await vi.waitFor(() => expect(getSentences()).toHaveLength(1), PATIENCE);
  save('waiting');
  save('final', false);
  save('double press', false);
  save('field left');
  release();
  await vi.waitFor(() => expect(getStatus(SENT_BACK)).toBe('sent'), PATIENCE);
  save('too late');

  expect(await fetch(SENT_BACK)).toMatchObject({ status: 'to_approve', readonly: true });
  expect(getSentences().flat()).toEqual(['running', false, 'final', true]);
  expect(getStatus(SENT_BACK)).toBeUndefined();
});

test('a refused send is a failure of this checklist alone, and drafts go out again', async () => {
  const { store, getStatus, toSaver, getSentences } = await open();
  const save = await toSaver();
  save(' ', false);
  await vi.waitFor(() => expect(getStatus(SENT_BACK)).toBe('failed'), PATIENCE);
  expect(getStatus(EVERY_KIND)).toBeUndefined();
  save('again');
  await vi.waitFor(() => expect(getStatus(SENT_BACK)).toBe('saved'), PATIENCE);
  expect(getSentences().at(-1)).toEqual(['again', false]);
  store.dispatch(openChecklist(SENT_BACK));
  expect(getStatus(SENT_BACK)).toBeUndefined();
});

test('the approver decides once, also when nobody heard of it; a second decision is refused', async () => {
  const { ask, fetch, sandbox } = await open('priya.raman');
  const decide = (isApproveMode: boolean) =>
    ask((callbacks) =>
      platformCall(approveRejectSingleChecklist)(
        { checklistId: WAITS_FOR_PRIYA, message: '', isApproveMode },
        callbacks,
      ),
    );
  sandbox.disturb('POST /otj/v1/assignments/:id/approval', { dropAnswer: true, status: 502, times: 1 });
  await expect(decide(true)).rejects.toMatchObject({ code: 502 });
  await decide(true);
  for (const isApproveMode of [true, false]) await expect(decide(isApproveMode)).rejects.toMatchObject({ code: 0 });
  expect(await fetch(WAITS_FOR_PRIYA)).toMatchObject({
    status: 'completed',
    approval: { approver: { id: '103' }, attempts: [{ status: 'approved' }] },
  });
});

test('a checklist that has arrived unanswered counts as sent at another try, but other answers don’t', async () => {
  const { ask, fetch, sandbox } = await open();
  const { questions } = await fetch(SENT_BACK);
  const send = (answers = questions) =>
    ask((callbacks) => saveSingleChecklist({ checklistId: SENT_BACK, answers, isADraft: false, callbacks }));
  sandbox.disturb(ANSWERS, { dropAnswer: true, status: 502, times: 1 });
  await expect(send()).rejects.toMatchObject({ code: 502 });
  await send();
  expect(await fetch(SENT_BACK)).toMatchObject({ status: 'to_approve', approval: { attempts: { length: 2 } } });
  // As from a tab that was open before.
  await expect(send(questions.slice(1))).rejects.toMatchObject({ code: 0 });
});

const widget = { uidPage: 'page', uidWidget: 'widget' };
const noFilters: ChecklistFilters = { type: [], view: false, option: false, status: [] };

test.each<[Partial<ChecklistFilters>, string[], string[]]>([
  [{ view: true }, ['show_only_action_required'], ['1', '2', '3', '4', '5']],
  [{ option: true }, ['based_on_course'], ['1']],
  [
    { type: ['peer', 'self'], status: ['todo'] },
    ['evaluation_type[]', 'evaluation_type[]', 'status[]'],
    ['1', '3', '6'],
  ],
])('the list is filtered by %j', async (filters, parameters, ids) => {
  const { ask, sandbox } = await open();
  const { items } = await ask<ChecklistPages>((callbacks) =>
    myChecklistsActions.request({ ...widget, query: { ...noFilters, ...filters }, reason: 'load' }, callbacks),
  );
  const [request] = sandbox.received('GET /otj/v1/users/:id/assignments');
  expect([...(request?.query.keys() ?? [])].filter((name) => !/^(page|lang)/.test(name))).toEqual(parameters);
  expect(items.map(({ id }) => id)).toEqual(ids);
});

test('a checklist that moves onto the next page is listed once, and the list ends', async () => {
  const { ask, sandbox, store } = await open();
  const load = (held?: ChecklistPages) =>
    ask<ChecklistPages>((callbacks) =>
      myChecklistsActions.request({ ...widget, query: noFilters, reason: held ? 'more' : 'load', held }, callbacks),
    );
  const first = await load();
  expect(first).toMatchObject({ totalCount: 15, hasMore: true });
  const { observations } = sandbox.data(checklistsData);
  observations.unshift({ ...observations[0]!, id: 99 });
  await load(first);

  const data = MyChecklistsReducerSelectors.getEntry(store.getState(), widget.uidWidget)?.data;
  expect(data?.items.map(({ id }) => Number(id))).toEqual(Array.from({ length: 15 }, (_, index) => index + 1));
  expect(data?.hasMore).toBe(false);
});
