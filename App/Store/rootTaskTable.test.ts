import { expect, test } from 'vitest';

import { rootTaskTable } from './rootTaskTable';

test('the table binds every task once, in its mode', () => {
  const types = rootTaskTable.flatMap(({ on }) => on);
  expect({
    rows: rootTaskTable.length,
    latest: rootTaskTable.filter(({ mode }) => mode !== 'every').length,
    every: rootTaskTable.filter(({ mode }) => mode === 'every').length,
    cancellable: rootTaskTable.filter(({ cancelOn }) => cancelOn).length,
    needingCdn: rootTaskTable.filter(({ needsCdn }) => needsCdn).length,
    types: types.length,
    distinctTypes: new Set(types).size,
  }).toEqual({ rows: 245, latest: 178, every: 67, cancellable: 47, needingCdn: 19, types: 259, distinctTypes: 258 });
});
