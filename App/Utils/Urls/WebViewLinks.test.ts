import { beforeEach, expect, it, vi } from 'vitest';

import { AppLinks } from 'App/Platform/AppLinks';

import { onOpenExternalLinkFromWebView, onOpenInternalLinkFromWebView } from './WebViewLinks';

const open = vi.spyOn(AppLinks, 'open').mockResolvedValue();
beforeEach(() => void open.mockClear());

/** What becomes of the address: loaded in place, opened by the system (as what), or handed to the caller. */
it.each([
  ['https://acme.example/page', 'in place'],
  ['https://acme.example/redir.html?ada@acme.example', 'mailto:ada@acme.example'],
  ['https://acme.example/redir.html?next=1', 'in place'],
  ['mailto:ada@acme.example', 'mailto:ada@acme.example'],
  ['tel:+3912', 'tel:+3912'],
  ['https://acme.example/manual.pdf', 'handed over'],
  ['mivora://learn/course/1', 'mivora://learn/course/1'],
  [undefined, 'in place'],
])('an outside link to %s is %s', async (url, outcome) => {
  const callback = vi.fn();
  const loads = onOpenExternalLinkFromWebView({ request: { url }, callback });
  await vi.waitFor(() =>
    expect(open.mock.calls[0]?.[0] ?? (loads ? 'in place' : callback.mock.calls[0] && 'handed over')).toBe(outcome),
  );
  expect(loads).toBe(outcome === 'in place');
});

it.each([
  ['https://acme.example/', true],
  ['https://acme.example/#summary', true],
  ['https://acme.example/learn/course/1', false],
  ['/learn/course/1', false],
  ['https://learn.other.example/course', true],
  ['https://other.example/share?u=https://acme.example/learn', true],
  ['https://acme.example.other.example/learn/course/1', true],
])('a link to %s loads in place on a page of the platform: %s', (url, loads) => {
  const callback = vi.fn();
  expect(onOpenInternalLinkFromWebView({ request: { url }, aliasDomain: 'https://acme.example', callback })).toBe(
    loads,
  );
  expect(callback.mock.calls).toEqual(loads ? [] : [[url]]);
});
