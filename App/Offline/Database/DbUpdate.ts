import { RecordStorage } from 'App/Platform/RecordStorage';
import { fromHttpToHttps } from 'App/Utils/UrlHelpers';

import { getKeyForAlias, getKeyForTranslationList } from './DbKeys';

interface StoredRow {
  primaryKey: string;
}

/** Rewrites a whole list at once: a failure leaves the old one. Of two rows that get the same key the later one stays. */
const updateRows = async <Row extends StoredRow>(name: string, update: (row: Row) => Row): Promise<void> => {
  const rows = await RecordStorage.read<Row>(name);
  if (!rows?.length) return;
  await RecordStorage.write(name, [...new Map(rows.map((row) => update(row)).map((row) => [row.primaryKey, row])).values()]);
};

export const updateFromHttpToHttps = async (): Promise<void> => {
  await updateRows<StoredRow & { aliasDomain: string }>('Alias', (row) => {
    const aliasDomain = fromHttpToHttps(row.aliasDomain);
    return { ...row, aliasDomain, primaryKey: getKeyForAlias(aliasDomain) };
  });
  await updateRows<StoredRow & { aliasDomain: string; languageCode: string }>('TranslationList', (row) => {
    const aliasDomain = fromHttpToHttps(row.aliasDomain);
    return { ...row, aliasDomain, primaryKey: getKeyForTranslationList(aliasDomain, row.languageCode) };
  });
};

/** Drops what older releases noted of offline sessions in a form that the platform no longer takes. */
export const removeInteractionsAndSessions = async (): Promise<void> => {
  if (await RecordStorage.read('Interactions')) await RecordStorage.write('Interactions', []);
  await updateRows<StoredRow & { sessions?: object[] }>('CourseStatus', (row) => ({ ...row, sessions: [] }));
};
