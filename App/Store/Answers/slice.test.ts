import { expect, test } from 'vitest';

import type { CommentItem } from 'App/Mappers/Comments/records';

import { createAnswer } from '../Comments/thread';
import type { StoreAction } from '../core/action';
import * as Actions from './actions';
import { answersReducer, type AnswersState } from './slice';

const user = { id: '7', fullname: 'Ann Lee', avatarUrl: '' };
const item = (id: string, createdAtTimestamp: string): CommentItem => ({
  ...createAnswer(id, user),
  id,
  createdAtTimestamp,
});
const question: CommentItem = { ...item('q', ''), type: 'question' };
const answers = [item('old', '1700000000'), item('undated', ''), item('new', '1800000000')];

const run = (...actions: StoreAction[]) =>
  actions.reduce<AnswersState | undefined>(answersReducer, undefined) as AnswersState;
const getTitles = ({ question: shown }: AnswersState) => shown?.subItems.map(({ title }) => title);

const fetched = [Actions.getAnswers(question, 'SORT_DESC'), Actions.getAnswersSuccess(answers, 'SORT_DESC')];
const reply = (sorting: string, answerId?: string) =>
  Actions.replyQuestion({ questionId: 'q', answerId, text: 'reply', mentions: [], user, sorting });

test('answers stand in the chosen order, and a reply joins them where the reader expects it', () => {
  expect(getTitles(run(...fetched))).toEqual(['new', 'old', 'undated']);
  expect(getTitles(run(...fetched, Actions.sortAnswers('SORT_ASC')))).toEqual(['undated', 'old', 'new']);
  expect(getTitles(run(...fetched, reply('SORT_DESC')))?.[0]).toBe('reply');
  expect(getTitles(run(...fetched, reply('SORT_ASC')))?.at(-1)).toBe('reply');
  expect(run(...fetched, reply('SORT_DESC', 'old')).question?.subItems[1]?.subItems[0]?.title).toBe('reply');
});

test('an answer that arrives after the screen was left finds no question', () => {
  const left = run(
    ...fetched,
    Actions.getAnswersCancel(),
    Actions.getAnswersSuccess(answers, 'SORT_DESC'),
    reply('SORT_DESC'),
  );
  expect(left.question).toBeUndefined();
});

test('a mark for the best answer flips the flag both ways', () => {
  const marked = run(...fetched, Actions.markBestAnswer('old'));
  expect(marked).toMatchObject({ sendingRequestMark: true, question: { subItems: [{}, { isTheBest: true }, {}] } });
  expect(answersReducer(marked, Actions.markBestAnswer('old')).question?.subItems[1]?.isTheBest).toBe(false);
});
