// @vitest-environment happy-dom
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test, vi } from 'vitest';

import { useStillness } from './useStillness.web';

const Picture = () => (useStillness() ? 'picture' : 'blank');

test('a picture waits while its list flies by, and comes when the list slows down or stops', () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  vi.useFakeTimers();
  const list = document.body.appendChild(document.createElement('div'));
  const roots: ReturnType<typeof createRoot>[] = [];
  onTestFinished(() => {
    for (const root of roots) act(() => root.unmount());
    list.remove();
    vi.useRealTimers();
  });
  const scrollTo = (top: number) => {
    list.scrollTop = top;
    act(() => void list.dispatchEvent(new Event('scroll')));
  };
  const draw = () => {
    const row = document.createElement('div');
    roots.push(createRoot(row));
    act(() => roots.at(-1)?.render(<Picture />));
    return row;
  };

  scrollTo(10);
  expect(draw().textContent).toBe('picture');

  scrollTo(200);
  const [passed, other] = [draw(), draw()];
  expect(passed.textContent).toBe('blank');
  scrollTo(210);
  expect([passed.textContent, other.textContent]).toEqual(['picture', 'picture']);

  scrollTo(400);
  const last = draw();
  expect(last.textContent).toBe('blank');
  act(() => void vi.advanceTimersByTime(150));
  expect(last.textContent).toBe('picture');
});
