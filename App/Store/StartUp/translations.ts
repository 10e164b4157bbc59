import { call, delay, race, type SagaGenerator } from 'typed-redux-saga';

import * as TranslationsApi from 'App/Api/TranslationsApi';
import { i18n } from 'App/I18n/i18n';
import { fromTranslationRows, toTranslationRows } from 'App/Mappers/Translations/mappers';
import * as DbInsert from 'App/Offline/Database/DbInsert';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import { CrashReports } from 'App/Platform/CrashReports';

import { PATIENCE_MS } from './patience';

/** Lays the texts over the built-in ones that this device has kept of the platform. */
export function* mergeStoredTranslations(
  aliasDomain: string,
  languageCode = i18n.languageTagForAPI(),
): SagaGenerator<void> {
  const rows = yield* call(DbSelect.getTranslationList, aliasDomain, languageCode);
  i18n.merge(fromTranslationRows(rows ?? []));
}

/** Asks the platform for its own texts, keeps them on the device and lays them over the built-in ones. */
export function* fetchTranslations(aliasDomain: string, languageCode = i18n.languageTagForAPI()): SagaGenerator<void> {
  const translations = toTranslationRows(yield* call(TranslationsApi.getTranslations, { baseUrl: aliasDomain }));
  i18n.merge(fromTranslationRows(translations));
  // A full storage costs the copy for the next start without a connection, not the texts.
  yield* call(() =>
    DbInsert.setTranslation({ aliasDomain, languageCode, translations }).catch(CrashReports.recordError),
  );
}

/** The start goes on with the texts of the last one when the platform doesn't send them in time. */
export function* initTranslations(aliasDomain: string): SagaGenerator<void> {
  try {
    const { isLate } = yield* race({ isDone: call(fetchTranslations, aliasDomain), isLate: delay(PATIENCE_MS) });
    if (!isLate) return;
  } catch {
    // The texts of the last start are better than none.
  }
  yield* call(mergeStoredTranslations, aliasDomain);
}
