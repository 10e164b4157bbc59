import { i18n } from 'App/I18n/i18n';
import { toServerTranslations, type ServerTranslations } from 'App/Mappers/Translations/mappers';

import { getHttpClient } from './HttpClient';

export const getTranslations = async (baseUrl: string): Promise<ServerTranslations> => {
  const { data: body } = await getHttpClient({ baseUrl }).get<{ data: ServerTranslations }>(
    `/manage/v1/site/translations?lang_code=${i18n.languageTagForAPI()}`,
  );
  return toServerTranslations(body.data);
};
