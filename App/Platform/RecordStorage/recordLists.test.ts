import { expect, test, vi } from 'vitest';

import { createRecordStorage, joinPieces, splitPieces } from './recordLists';

test('a read gives what is stored: after a failed write, a change by the writer, and a write by another tab', async () => {
  let stored = '[]';
  const set = vi.fn(async (_name: string, pieces: readonly string[]) => void (stored = joinPieces(pieces)));
  const storage = createRecordStorage({
    get: async () => splitPieces(stored),
    set,
    getAllNames: vi.fn(),
    clear: vi.fn(),
  });

  const row = { id: 1, note: undefined };
  await storage.write('Rows', [row]);
  row.id = 2;
  expect(await storage.read('Rows')).toStrictEqual([{ id: 1 }]);

  set.mockRejectedValueOnce(new Error('Disk full'));
  await expect(storage.write('Rows', [row])).rejects.toThrow('Could not write');
  expect(await storage.read('Rows')).toEqual([{ id: 1 }]);

  stored = '[{"id":3}]';
  await storage.write('Rows', [...((await storage.read<object>('Rows')) ?? []), row]);
  expect(stored).toBe('[{"id":3},{"id":2}]');

  const many = Array.from({ length: 60 }, (_, id) => ({ id, note: 'one,\nanother' }));
  await storage.write('Rows', many);
  await storage.write('Rows', ((await storage.read<object>('Rows')) ?? []).toSpliced(30, 1));
  expect(JSON.parse(stored)).toEqual(many.toSpliced(30, 1));
  expect(await storage.read('Rows')).toEqual(many.toSpliced(30, 1));
});
