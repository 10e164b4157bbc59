import { afterEach, expect, it, vi } from 'vitest';

import { Locales } from 'App/Platform/Locales';

import { getClassGlyph } from './classIcons';
import { Icons } from './Icons';

afterEach(() => vi.restoreAllMocks());

it('finds the glyph of content kinds, of icons, and of names that nobody knows', () => {
  expect(
    ['check', '5', 'learning_plan', 'scormorg', 'toString', 'nonsense'].map((name) => Icons.getUntyped(name)),
  ).toEqual(['check', 'pdf', 'learning-plan', 'e-learning', 'document', 'document']);
  expect(Icons.getUntyped('nonsense', 'flag')).toBe('flag');
});

it('turns arrows round where people read from the right', () => {
  vi.spyOn(Locales, 'isRightToLeft').mockReturnValue(true);
  expect([Icons.get('arrow-left'), Icons.get('chevron-right'), Icons.get('check')]).toEqual([
    'arrow-right',
    'chevron-left',
    'check',
  ]);
});

it('draws a variant of a menu icon like the icon itself', () => {
  expect(getClassGlyph('book-photo')).toEqual(getClassGlyph('book'));
  expect(getClassGlyph('book')).toBeDefined();
  expect(getClassGlyph('nonsense')).toBeUndefined();
});
