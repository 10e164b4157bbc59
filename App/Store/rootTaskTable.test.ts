import { expect, test } from 'vitest';

import { rootTaskTable } from './rootTaskTable';

test('no action starts two tasks, but for the logout', () => {
  const types = rootTaskTable.flatMap(({ on }) => on);
  expect(types.filter((type, place) => types.indexOf(type) !== place)).toEqual(['LOGOUT_REQUEST']);
});
