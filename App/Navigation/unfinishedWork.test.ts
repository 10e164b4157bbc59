import { expect, onTestFinished, test, vi } from 'vitest';

import { guardWork, hasOpenWork, leaveWork } from './unfinishedWork';

const open = () => {
  const ask = vi.fn<(leave: () => void) => void>();
  onTestFinished(guardWork(ask));
  return ask;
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
});

test('the open question leads to the newest link', async () => {
  const ask = open();
  const [first, second] = [vi.fn(), vi.fn()];
  void leaveWork()?.then(first);
  void leaveWork()?.then(second);
  ask.mock.calls[0]?.[0]();
  await vi.waitFor(() => expect(second).toHaveBeenCalledOnce());
  expect(first).not.toHaveBeenCalled();
});
