import { call, delay, race, type SagaGenerator } from 'typed-redux-saga';

import * as TranslationsApi from 'App/Api/TranslationsApi';
import { i18n } from 'App/I18n/i18n';
import { fromTranslationRows, toTranslationRows, type TranslationRow } from 'App/Mappers/Translations/mappers';
import * as DbInsert from 'App/Offline/Database/DbInsert';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import { CrashReports } from 'App/Platform/CrashReports';

import { PATIENCE_MS } from './patience';

/** Lays the texts over the built-in ones that this device has kept of the platform. */
function* mergeStoredTranslations(aliasDomain: string): SagaGenerator<void> {
  const rows = yield* call(DbSelect.getTranslationList, aliasDomain, i18n.languageTagForAPI());
  i18n.merge(fromTranslationRows(rows ?? []));
}

const requestTranslations = async (aliasDomain: string) =>
  toTranslationRows(await TranslationsApi.getTranslations({ baseUrl: aliasDomain }));

/** On the device and over the built-in ones. */
const keepTranslations = (aliasDomain: string, translations: TranslationRow[]): void => {
  i18n.merge(fromTranslationRows(translations));
  const languageCode = i18n.languageTagForAPI();
  // A full storage costs the copy for the next start without a connection, not the texts.
  DbInsert.setTranslation({ aliasDomain, languageCode, translations }).catch(CrashReports.recordError);
};

/** The platform's own texts for a start, which goes on without them when they don't come in time. */
export function* requestTranslationsInTime(aliasDomain: string): SagaGenerator<TranslationRow[] | undefined> {
  try {
    const { rows } = yield* race({ rows: call(requestTranslations, aliasDomain), isLate: delay(PATIENCE_MS) });
    return rows;
  } catch {
    return undefined;
  }
}

/** Without new texts, those of the last start are better than none. */
export function* initTranslations(
  aliasDomain: string,
  translations: TranslationRow[] | undefined,
): SagaGenerator<void> {
  if (translations) keepTranslations(aliasDomain, translations);
  else yield* call(mergeStoredTranslations, aliasDomain);
}
