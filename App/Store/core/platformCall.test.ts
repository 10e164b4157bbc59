import { expect, test, vi } from 'vitest';

import * as CardApi from 'App/Api/CardApi';
import { followQuestion } from 'App/Api/QuestionsApi';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import { assetsData } from 'sandbox/assets/data';
import { findEnrolment } from 'sandbox/courses/data';
import { openSignedInStore } from 'sandbox/signedInStore';

import { platformCall } from './platformCall';

test('any card is hidden, shown again and reported; a no of the platform is a failure', async () => {
  const { ask, sandbox, person } = await openSignedInStore([]);
  const learner = { ...sandbox, person };
  const call =
    <Result>(send: Parameters<typeof platformCall<CardApi.OneCard, Result>>[0]) =>
    (card: CardApi.OneCard) =>
      ask((callbacks: ActionCallbacks<Result>) => platformCall(send)(card, callbacks));
  const [hide, unhide, mark] = [call(CardApi.hideCard), call(CardApi.unhideCard), call(CardApi.markCardOutdated)];
  const isHidden = {
    asset: () => sandbox.data(assetsData).hidden.size > 0,
    course: () => findEnrolment(learner, 12)?.item.hidden,
    learningPlan: () => findEnrolment(learner, 401)?.item.hidden,
  };

  for (const [kind, id] of [
    ['asset', '2'],
    ['course', '12'],
    ['learningPlan', '401'],
  ] as const) {
    await hide({ kind, id });
    expect(isHidden[kind](), kind).toBe(true);
    await unhide({ kind, id });
    expect(isHidden[kind](), kind).toBe(false);
  }
  for (const card of [
    { kind: 'asset', id: '2' },
    { kind: 'course', id: '12' },
  ] as const)
    expect([await mark(card), await mark(card)]).toEqual([{ alreadyMarked: false }, { alreadyMarked: true }]);

  for (const card of [
    { kind: 'asset', id: '2' },
    { kind: 'course', id: '20' },
    { kind: 'learningPlan', id: '403' },
  ] as const)
    await expect(unhide(card)).rejects.toMatchObject({ code: 0 });
});

test.each([
  ['raises its notice', undefined, [0, true]],
  ['reaches only a caller who wants no notice', { skipNetworkError: true }, [1, false]],
])('a lost connection %s', async (_case, options, expected) => {
  const { store, sandbox } = await openSignedInStore([]);
  sandbox.disturb('POST /share/v1/questions/:id/follow', { drop: true });
  const onError = vi.fn();
  const readOutcome = () => [onError.mock.calls.length, store.getState().appConfigReducer.haveNetworkIssue];
  store.dispatch(platformCall(followQuestion, options)({ questionId: '1' }, { onError }));
  await vi.waitUntil(() => readOutcome().some(Boolean));
  expect(readOutcome()).toEqual(expected);
});
