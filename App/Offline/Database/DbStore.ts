import { CrashReports } from 'App/Platform/CrashReports';
import { RecordStorage } from 'App/Platform/RecordStorage';
import { exclusively } from 'App/Utils/Device/exclusively';

import type { DbSchemas, SchemaName, StoredRow } from './DbRecords.types';

export const readRows = async <Name extends SchemaName>(name: Name): Promise<StoredRow<Name>[]> =>
  (await RecordStorage.read<StoredRow<Name>>(name)) ?? [];

/** Nothing only when there is no such record: a failed read rejects. */
export const readRecord = async <Name extends SchemaName>(name: Name, primaryKey: string) =>
  (await readRows(name)).find((row) => row.primaryKey === primaryKey);

/**
 * Rewrites a list as a whole. Changes of one list wait for each other, or two that overlap would lose the first.
 * A failure leaves the stored list as it was.
 */
export const changeRows = <Name extends SchemaName>(
  name: Name,
  change: (rows: StoredRow<Name>[]) => StoredRow<Name>[],
): Promise<void> =>
  exclusively(`list ${name}`, async () => {
    const rows = await readRows(name);
    const changed = change(rows);
    const isSame = changed.length === rows.length && changed.every((row, index) => row === rows[index]);
    if (!isSame) await RecordStorage.write(name, changed);
  });

/** Puts a record in the place of the one with the same key, or behind the others. */
export const changeRecord = <Name extends SchemaName>(
  name: Name,
  primaryKey: string,
  change: (stored: StoredRow<Name> | undefined) => DbSchemas[Name],
): Promise<void> =>
  changeRows(name, (rows) => {
    const index = rows.findIndex((row) => row.primaryKey === primaryKey);
    return rows.toSpliced(index < 0 ? rows.length : index, 1, { ...change(rows[index]), primaryKey });
  });

/** Like `changeRecord`, but makes none: a late report or answer must not bring back what has been removed. */
export const updateRecord = <Name extends SchemaName>(
  name: Name,
  primaryKey: string,
  change: (stored: StoredRow<Name>) => StoredRow<Name>,
): Promise<void> => changeRows(name, (rows) => rows.map((row) => (row.primaryKey === primaryKey ? change(row) : row)));

export const removeRecord = (name: SchemaName, primaryKey: string): Promise<void> =>
  changeRows(name, (rows) => rows.filter((row) => row.primaryKey !== primaryKey));

/** The learner is not to be stopped by a failure of the local database; its makers hear of it. */
export const quietly = async <Result, Fallback>(
  run: () => Promise<Result>,
  fallback: Fallback,
): Promise<Result | Fallback> => {
  try {
    return await run();
  } catch (error) {
    CrashReports.recordError(error);
    return fallback;
  }
};
