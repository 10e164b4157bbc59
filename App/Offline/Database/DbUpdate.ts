import { fromHttpToHttps } from 'App/Utils/Urls/UrlHelpers';

import { removeAllInteractions } from './DbDelete';
import * as DbKeys from './DbKeys';
import type { LearnerKeyFields, StoredRow } from './DbRecords.types';
import { changeRecord, changeRows, quietly } from './DbStore';

/** Of two rows with the same key the later one stays. */
const mergeByKey = <Row extends StoredRow>(rows: Row[]) => [
  ...new Map(rows.map((row) => [row.primaryKey, row])).values(),
];

/** Each list is rewritten at once, so that a failure leaves the old one whole. */
export const updateFromHttpToHttps = async (): Promise<void> => {
  await changeRows('Alias', (rows) =>
    mergeByKey(
      rows.map((row) => {
        const aliasDomain = fromHttpToHttps(row.aliasDomain);
        return { ...row, aliasDomain, primaryKey: DbKeys.getKeyForAlias(aliasDomain) };
      }),
    ),
  );
  await changeRows('TranslationList', (rows) =>
    mergeByKey(
      rows.map((row) => {
        const aliasDomain = fromHttpToHttps(row.aliasDomain);
        return { ...row, aliasDomain, primaryKey: DbKeys.getKeyForTranslationList(aliasDomain, row.languageCode) };
      }),
    ),
  );
};

/** Drops what older releases noted of offline sessions in a form that the platform no longer takes. */
export const removeInteractionsAndSessions = async (): Promise<void> => {
  await removeAllInteractions();
  await changeRows('CourseStatus', (rows) => rows.map((row) => ({ ...row, sessions: [] })));
};

const MAX_SEARCHES = 5;

/** Each text once, at its first place, and of these the newest. */
const toLatestSearches = (searches: readonly string[]) => [...new Set(searches)].slice(-MAX_SEARCHES);

export const addLastSearch = ({ originalDomain, userId, lastSearch }: LearnerKeyFields & { lastSearch: string }) =>
  quietly(
    () =>
      changeRecord('LatestSearch', DbKeys.getKeyForLatestSearch(originalDomain, userId), (stored) => ({
        originalDomain,
        userId,
        latestSearch: toLatestSearches([...(stored?.latestSearch ?? []), lastSearch]),
      })),
    undefined,
  );

export const addAccountDeletionRequestDate = ({
  originalDomain,
  userId,
  accountDeletionRequestDate,
}: LearnerKeyFields & { accountDeletionRequestDate: string }) =>
  quietly(
    () =>
      changeRecord(
        'AccountDeletionRequestDate',
        DbKeys.getKeyForAccountDeletionRequestDate(originalDomain, userId),
        (stored) => ({
          originalDomain,
          userId,
          deletionRequestDate: [...(stored?.deletionRequestDate ?? []), accountDeletionRequestDate],
        }),
      ),
    undefined,
  );
