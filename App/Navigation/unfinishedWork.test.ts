import { expect, onTestFinished, test, vi } from 'vitest';

import { guardWork, hasOpenWork, leaveWork } from './unfinishedWork';

const open = () => {
  const ask = vi.fn<(leave: () => void) => void>();
  const { askFirst, end } = guardWork(ask);
  onTestFinished(end);
  return Object.assign(ask, { askFirst });
};

test('a lesson over a half-written comment leaves neither unasked', async () => {
  const [comment, lesson] = [open(), open()];
  const onLeft = vi.fn();
  void leaveWork()?.then(onLeft);
  expect(lesson).not.toHaveBeenCalled();
  comment.mock.calls[0]?.[0]();
  await vi.waitFor(() => expect(lesson).toHaveBeenCalledOnce());
  expect([onLeft.mock.calls.length, hasOpenWork()]).toEqual([0, true]);
  lesson.mock.calls[0]?.[0]();
  await vi.waitFor(() => expect(onLeft).toHaveBeenCalledOnce());
  expect(hasOpenWork()).toBe(false);
  // A second press, while the first still leads her away.
  expect(leaveWork({ isBeingLed: true })).toBeUndefined();
  // That failed, and she has gone on writing.
  expect(leaveWork()).toBeDefined();
});

test('the open question leads to the newest link, also when a press on "Close" has opened it', async () => {
  const ask = open();
  const [close, first, second] = [vi.fn(), vi.fn(), vi.fn()];
  ask.askFirst(close);
  void leaveWork()?.then(first);
  void leaveWork()?.then(second);
  ask.mock.calls[0]?.[0]();
  await vi.waitFor(() => expect(second).toHaveBeenCalledOnce());
  expect([close.mock.calls.length, first.mock.calls.length]).toEqual([0, 0]);
});
