import { expect, it } from 'vitest';

import type { LoItem } from 'App/Mappers/LearningObject/records';

import { getNeighbours } from './neighbours';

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
