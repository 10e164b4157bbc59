import { expect, test } from 'vitest';

import { toCoursesAndLPWidget } from './mappers';

const toCourses = (...items: unknown[]) => toCoursesAndLPWidget({ data: { items } } as never);

test.each<[string, object, object]>([
  [
    'nothing but an id',
    { id: 7 },
    {
      id: '7',
      title: '',
      type: '',
      status: '',
      imageUrl: '',
      actions: [],
      canEnter: true,
      isNew: false,
      courseEndDate: null,
    },
  ],
  ['numbers for texts', { id: 7, name: 2025, level: 3, lang_code: 4 }, { title: '2025', level: '3', language: '4' }],
  [
    'numbers for switches',
    { id: 7, is_new: 1, can_enter: 0, hidden: 0 },
    { isNew: true, canEnter: false, hidden: false },
  ],
  [
    'false and 0 for missing texts',
    { id: 7, name: false, image_url: false, course_end_date: 0, owner: { id: 1, avatar: false } },
    { title: '', imageUrl: '', courseEndDate: null, owner: { fullName: '', avatar: undefined } },
  ],
  ['a list with gaps', { id: 7, actions: { 1: { type: 'Hide' }, 4: null } }, { actions: ['Hide'] }],
])('a course with %s', (_case, course, expected) => {
  expect(toCourses(course)).toMatchObject({ items: [expected], totalCount: 1, hasMoreData: false });
});

test('a course that is none is refused by its position', () => {
  expect(() => toCourses({ id: 7 }, null)).toThrow('"items.1" should be a record');
});
