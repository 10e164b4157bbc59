import { expect, it } from 'vitest';

import type { LoItem } from 'App/Mappers/LearningObject/records';

import { getChapterToPlay, getNeighbours } from './neighbours';

const item = (id: string, more: Partial<LoItem> = {}) => ({ id, type: 'video', locked: false, ...more }) as LoItem;
const signature = (status: string) => item('c', { type: 'e-signature', status });

it.each([
  ['open ones', [item('a'), item('b'), item('c')], ['a', 'c']],
  ['the ends of the list', [item('b')], [undefined, undefined]],
  ['locked ones', [item('a', { locked: true }), item('b'), item('c', { locked: true })], [undefined, undefined]],
  ['a signature that is due', [item('b'), signature('pending')], [undefined, 'c']],
  ['a signature that is given', [item('b'), signature('signed')], [undefined, undefined]],
  ['a list without the object', [item('a'), item('c')], [undefined, undefined]],
])('Previous and Next between %s', (_name, items, ids) => {
  const { previous, next } = getNeighbours(items, 'b');
  expect([previous?.id, next?.id]).toEqual(ids);
});

const chapters = (...statuses: string[]) => [
  item('5'),
  item('7'),
  ...statuses.map((status, index) => item(`7:${index + 1}`, { status })),
  item('70'),
];

it.each([
  ['completed completed in_progress', '7:3'],
  ['not_started completed', '7:1'],
  ['completed completed', '7:1'],
  ['', '7'],
])('a package with the chapters "%s" opens at %s', (statuses, id) => {
  const items = chapters(...statuses.split(' ').filter(Boolean));
  expect(getChapterToPlay(items, item('7')).id).toBe(id);
});

it.each([
  ['7:1', '5', '7:2', '7:2'],
  ['7:2', '7:1', '7:3', undefined],
  ['7:3', '7:2', '70', undefined],
])('from chapter %s the steps lead to %s and %s, and %s follows by itself', (current, ...expected) => {
  const { previous, next, nextChapter } = getNeighbours(chapters('completed', 'in_progress', 'completed'), current);
  expect([previous?.id, next?.id, nextChapter?.id]).toEqual(expected);
});
