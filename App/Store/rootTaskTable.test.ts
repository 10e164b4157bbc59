import { expect, test } from 'vitest';

import { rootTaskTable } from './rootTaskTable';

test('no action starts two tasks, but for the logout and the start of a download', () => {
  const types = rootTaskTable.flatMap(({ on }) => on);
  expect(types.filter((type, place) => types.indexOf(type) !== place)).toEqual([
    'DOWNLOAD_COURSE_SUCCESS',
    'DOWNLOAD_LEARNING_OBJECT_SUCCESS',
    'LOGOUT_REQUEST',
  ]);
});
