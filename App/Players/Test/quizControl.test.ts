import { describe, expect, test, vi } from 'vitest';

import { resumeRequests } from 'App/Store/AppConfig/actions';
import { UPDATE_LOS_COURSE_REQUEST } from 'App/Store/Course/actionTypes';
import { resetReducer } from 'App/Store/LearningObject/actions';
import { quizPlay, quizSetAnswer, quizUploadFile } from 'App/Store/Quiz/actions';
import { quizTaskRows } from 'App/Store/Quiz/sagas';
import { isSendingRequest } from 'App/Store/Quiz/slice';
import { timerTaskRows } from 'App/Store/Timer/sagas';
import { getAttempts, getPaper } from 'sandbox/quizzes/data';
import { openSignedInStore } from 'sandbox/signedInStore';

import { keepTime } from './keepTime';
import { createQuizControl } from './quizControl';
import { formatSeconds, getRetakeBlock, getSecondsLeft, mayGoBack, QUIZ_TIMER } from './rules';

const TRACK = 'POST /learn/v1/lo/:id/track';
const PATIENCE = { timeout: 10_000, interval: 5 };
const [EVERY_KIND, PER_TEST, PER_QUESTION, NO_EDITS] = ['12020', '19001', '19002', '19004'];

const begin = async (quizId: string) => {
  const { store, sandbox, actions, ask, person } = await openSignedInStore([...quizTaskRows, ...timerTaskRows]);
  const read = () => store.getState().quizReducer;
  const control = createQuizControl(store, { quizId, courseId: quizId.slice(0, 2) });
  const failures: string[] = [];
  control.watchFailures((failure) => failures.push(failure));
  const settle = () => vi.waitFor(() => expect(isSendingRequest(read())).toBe(false), PATIENCE);
  /** Takes the steps one after another, each with a double press. */
  const press = async (...steps: (() => void)[]) => {
    for (const step of steps) {
      step();
      step();
      await settle();
    }
  };
  /** Chooses the option at this place in every question of the page that has options. */
  const choose = (place: number) => {
    for (const { id, type, additionalInfo } of read().questions) {
      const answer = additionalInfo.answers.filter((option) => option.id)[place]?.id ?? '';
      if (type === 'choice' || type === 'inline_choice')
        store.dispatch(quizSetAnswer({ id, userStatus: { type, answer } }));
      if (type === 'choice_multiple')
        store.dispatch(quizSetAnswer({ id, userStatus: { type, answers: { [answer]: true } } }));
    }
  };
  const hold = () => {
    let release: (() => void) | undefined;
    sandbox.disturb(TRACK, { until: new Promise<void>((resolve) => (release = resolve)), times: 1 });
    return () => release?.();
  };
  const getSteps = () =>
    sandbox.received(TRACK).map(({ body }) => (body as { track: { action: string } }).track.action);
  const getAttempt = () => getAttempts({ data: sandbox.data, person }, quizId).at(-1);

  await ask((callbacks) => quizPlay(quizId, callbacks));
  await press(control.start);
  return { store, sandbox, actions, ask, read, control, failures, settle, press, choose, hold, getSteps, getAttempt };
};

test('stored answers survive paging, saving for later and resuming, and no press counts twice', async () => {
  const { read, control, press, choose, getSteps, getAttempt } = await begin(EVERY_KIND);
  choose(1);
  await press(control.next, control.previous, control.next, control.saveForLater);
  expect(read()).toMatchObject({ status: 'INITIAL', userStatus: { completionStatus: 'ATTEMPTED' } });
  await press(control.resume);
  expect(read().currentPage).toBe(1);
  expect(getSteps()).toEqual(['start', 'next', 'prev', 'next', 'submit_partial', 'continue']);
  expect(getAttempt()?.answers.get(1202002)).toEqual({ answer: '120200202' });
});

test('a page on its way takes no answer, and the next page takes none of the last one’s', async () => {
  const { store, read, control, choose, settle } = await begin(EVERY_KIND);
  control.next();
  choose(0);
  expect(read().questionsReq).toEqual([]);
  await settle();
  store.dispatch(quizSetAnswer({ id: '1202002', userStatus: { type: 'choice', answer: '120200201' } }));
  expect(read().questionsReq).toEqual([]);
});

test('a page of an unknown kind blocks nothing; a failed attempt suspends the test', async () => {
  const { sandbox, read, control, press, choose, failures } = await begin(NO_EDITS);
  getPaper(sandbox.data, { id: NO_EDITS, name: '' }).pages[1]?.shift();
  await press(control.next);
  expect([failures, read().areAnswersMissing]).toEqual([['answersMissing'], true]);
  choose(0);
  await press(control.next);
  expect([read().questions, mayGoBack(read())]).toEqual([[], true]);
  await press(control.next);
  choose(1);
  await press(control.submit);
  const { options, userStatus } = read();
  expect(options && userStatus && getRetakeBlock(options, userStatus)).toMatch(/suspended.* 5 minutes$/);
});

test.each([
  [{ status: 500 }, 'failed'],
  [{ status: 200, body: { data: { acknowledge: {} } } }, 'failed'],
  [{ status: 400, body: { code: 1016 } }, 'refused'],
])('after %j the page and its answers stay', async (disturbance, failure) => {
  const { sandbox, read, control, press, choose, failures } = await begin(EVERY_KIND);
  choose(0);
  sandbox.disturb(TRACK, disturbance);
  await press(control.next, control.saveForLater, control.submit);
  expect(failures).toEqual([failure, failure, failure]);
  expect(read()).toMatchObject({ status: 'IN_PROGRESS', currentPage: 0, questionsReq: { length: 2 }, errorCounter: 1 });
});

test.each([
  ['next', { drop: true }, ['next', 'next'], { currentPage: 1 }],
  ['next', { dropAnswer: true }, ['next', 'next', 'continue'], { currentPage: 1 }],
  ['next', { dropAnswer: true, status: 502 }, ['next', 'next', 'continue'], { currentPage: 1 }],
  ['saveForLater', { dropAnswer: true }, ['submit_partial', 'submit_partial', 'continue', 'submit_partial'], {}],
  ['submit', { drop: true }, ['submit', 'submit'], { status: 'COMPLETED' }],
  ['submit', { dropAnswer: true }, ['submit', 'submit'], { status: 'COMPLETED' }],
  ['submit', { dropAnswer: true, status: 503 }, ['submit', 'submit'], { status: 'COMPLETED' }],
] as const)('"%s" with %j is done exactly once by another try', async (step, disturbance, steps, state) => {
  const { sandbox, read, control, press, getSteps, failures } = await begin(EVERY_KIND);
  sandbox.disturb(TRACK, { ...disturbance, times: 1 });
  await press(control[step], control[step]);
  expect([getSteps().slice(1), failures]).toEqual([steps, 'status' in disturbance ? ['failed'] : []]);
  expect(read()).toMatchObject(state);
});

test('a step that was lost is taken when the connection is back, unless another has been taken meanwhile', async () => {
  const { store, sandbox, read, control, press, getSteps, settle } = await begin(EVERY_KIND);
  sandbox.disturb(TRACK, { drop: true, times: 1 });
  await press(control.next);
  store.dispatch(resumeRequests());
  await settle();
  expect(read().currentPage).toBe(1);

  sandbox.disturb(TRACK, { drop: true, times: 1 });
  await press(control.previous, control.previous);
  store.dispatch(resumeRequests());
  await settle();
  expect(getSteps()).toEqual(['start', 'next', 'next', 'prev', 'prev']);
});

test.each([
  ['next', { drop: true }, []],
  ['next', { dropAnswer: true }, ['tooLate']],
  ['saveForLater', { dropAnswer: true }, ['tooLate']],
  ['submit', { dropAnswer: true }, ['tooLate']],
] as const)(
  'what changes after a lost "next" is sent by "%s" after %j, or said to be too late',
  async (step, disturbance, told) => {
    const { sandbox, control, press, choose, failures, getAttempt } = await begin(EVERY_KIND);
    sandbox.disturb(TRACK, { ...disturbance, times: 1 });
    await press(control.next);
    choose(1);
    await press(control[step]);
    expect(failures).toEqual(told);
    expect(getAttempt()?.answers.size).toBe(told.length ? 0 : 2);
  },
);

test('a platform that tells no running attempt’s page locks nothing: what it refuses is left as it is', async () => {
  const { sandbox, control, press, failures, read } = await begin(EVERY_KIND);
  sandbox.disturb(TRACK, { drop: true, times: 1 });
  await press(control.next);
  sandbox.disturb(TRACK, { status: 403, times: 2 });
  await press(control.next, control.next);
  expect([failures, read().currentPage]).toEqual([['failed'], 1]);
});

test('a late answer reaches neither the next test nor a closed one, but a submission still reaches the course', async () => {
  const { store, actions, ask, read, control, hold, getSteps } = await begin(EVERY_KIND);
  const release = hold();
  control.submit();
  await vi.waitFor(() => expect(getSteps()).toContain('submit'), PATIENCE);
  store.dispatch(resetReducer());
  await ask((callbacks) => quizPlay(PER_TEST, callbacks));
  release();
  await vi.waitFor(() => expect(actions.map(({ type }) => type)).toContain(UPDATE_LOS_COURSE_REQUEST), PATIENCE);
  control.start();
  expect(read()).toMatchObject({ quizId: PER_TEST, status: 'INITIAL' });
  expect(isSendingRequest(read())).toBe(false);
});

test.each([
  [EVERY_KIND, ['start', 'next']],
  [PER_TEST, ['start', 'next', 'time_enabled_force_exit']],
])('leaving %s waits for the running request', async (quizId, steps) => {
  const { read, control, choose, getSteps, failures } = await begin(quizId);
  choose(0);
  control.next();
  await new Promise<void>((resolve) => control.leave(resolve));
  expect([read().status, getSteps(), failures]).toEqual(['INITIAL', steps, []]);
});

test('whoever leaves a timed test without a connection is out at once, and its clock stops when the player has closed', async () => {
  const { store, sandbox, read, control, getAttempt } = await begin(PER_TEST);
  sandbox.disturb(TRACK, { drop: true, times: 1 });
  await new Promise<void>((resolve) => control.leave(resolve));
  expect(read().status).toBe('INITIAL');
  store.dispatch(resetReducer());
  await vi.waitFor(() => expect(getAttempt()?.runningSince).toBeUndefined(), PATIENCE);
});

test('a start that fails gives the saved attempt no time back', async () => {
  const { sandbox, read, control, press, getAttempt } = await begin(PER_TEST);
  Object.assign(getAttempt() ?? {}, { spentMs: 100_000 });
  await press(control.saveForLater);
  sandbox.disturb(TRACK, { status: 500, times: 1 });
  await press(control.start, control.resume);
  expect(getSecondsLeft(read())).toBeLessThanOrEqual(20);
});

test('a start that went unanswered costs no second attempt, and its clock has run on', async () => {
  const { sandbox, read, control, press, getAttempt, getSteps } = await begin(PER_TEST);
  await press(control.saveForLater);
  sandbox.disturb(TRACK, { dropAnswer: true, status: 502, times: 1 });
  await press(control.start);
  Object.assign(getAttempt() ?? {}, { spentMs: 100_000 });
  await press(control.start);
  expect(getSteps()).toEqual(['start', 'submit_partial', 'start', 'continue']);
  expect(read()).toMatchObject({ status: 'IN_PROGRESS', currentPage: 0 });
  expect(getSecondsLeft(read())).toBeLessThanOrEqual(20);
});

test('where no attempt can be gone on with, another start follows an unanswered one', async () => {
  const { sandbox, read, control, press, getSteps } = await begin(PER_TEST);
  await press(control.saveForLater);
  sandbox.disturb(TRACK, { dropAnswer: true, status: 502, times: 1 });
  await press(control.start);
  sandbox.disturb(TRACK, { status: 400, times: 1 });
  await press(control.start);
  expect(getSteps()).toEqual(['start', 'submit_partial', 'start', 'continue', 'start']);
  expect(read().status).toBe('IN_PROGRESS');
});

test('a question’s clock runs on through a failed request, and each page that arrives has its own', async () => {
  const { store, sandbox, control, press } = await begin(PER_QUESTION);
  const getClock = () => store.getState().timerReducer[QUIZ_TIMER];
  const stop = keepTime(store, () => {});
  const startedAt = getClock()?.startedAt;
  sandbox.disturb(TRACK, { status: 500, times: 1 });
  await press(control.next);
  expect(getClock()).toMatchObject({ status: 'STARTED', startedAt });
  await press(control.next);
  expect(getClock()).toBeUndefined();
  await press(control.next);
  expect(getClock()).toMatchObject({ threshold: 15 });
  stop();
  expect(getClock()).toBeUndefined();
});

describe('when the time runs out', () => {
  test.each([
    ['on an early page', PER_TEST, [], ['time_elapsed_submit'], 'COMPLETED'],
    ['during a move', PER_TEST, ['next'], ['next', 'submit', 'time_elapsed_submit'], 'COMPLETED'],
    ['during a submission', PER_TEST, ['submit'], ['submit'], 'COMPLETED'],
    ['during a save', PER_TEST, ['saveForLater'], ['submit_partial'], 'INITIAL'],
    ['for a question', PER_QUESTION, [], ['next'], 'IN_PROGRESS'],
    ['for a question that is being left', PER_QUESTION, ['next'], ['next'], 'IN_PROGRESS'],
  ] as const)('%s', async (_case, quizId, running, steps, status) => {
    const { read, control, choose, settle, getSteps, getAttempt, failures } = await begin(quizId);
    choose(1);
    for (const step of running) control[step]();
    control.expire(false, () => {});
    await settle();
    expect([getSteps().slice(1), read().status, failures]).toEqual([steps, status, []]);
    expect(getAttempt()?.answers.size).toBeGreaterThan(0);
  });

  test('a question cannot be gone back to, and the next one has no limit', async () => {
    const { read, control, settle } = await begin(PER_QUESTION);
    expect(getSecondsLeft(read())).toBe(15);
    control.expire(true, () => {});
    await settle();
    expect([mayGoBack(read()), getSecondsLeft(read()), read().isTimeUp]).toEqual([false, undefined, false]);
  });

  test('a failed submission opens nothing again', async () => {
    const { sandbox, read, control, choose, press, settle, getSteps } = await begin(PER_TEST);
    sandbox.disturb(TRACK, { status: 500, times: 1 });
    control.expire(false, () => {});
    await settle();
    choose(1);
    expect(read().questionsReq).toEqual([]);
    await press(control.saveForLater, control.submit);
    expect(getSteps()).toEqual(['start', 'time_elapsed_submit', 'time_elapsed_submit']);
  });

  test('a file that is still on its way is given up', async () => {
    const { store, sandbox, read, control, press, settle, getAttempt } = await begin(EVERY_KIND);
    await press(control.next, control.next);
    sandbox.disturb('PUT /storage/*', { until: new Promise(() => {}) });
    const uri = URL.createObjectURL(new Blob(['notes']));
    store.dispatch(
      quizUploadFile({
        fileToUpload: { id: '1202009', name: 'a.txt', mimeType: 'text/plain', uri, status: 'IN_PROGRESS' },
      }),
    );
    await vi.waitFor(() => expect(read().uploadFile?.presignedFilename).toBe('a.txt'), PATIENCE);
    control.expire(false, () => {});
    await settle();
    expect([read().status, getAttempt()?.answers.size]).toEqual(['COMPLETED', 0]);
  });
});

test.each([
  [307, '5m 07s'],
  [3725, '01h 2m 05s'],
  [90_000, '25h 0m 00s'],
])('%d seconds read %s', (seconds, text) => {
  expect(formatSeconds(seconds)).toBe(text);
});
