import { i18n } from 'App/I18n/i18n';
import { toServerTranslations, type ServerTranslations } from 'App/Mappers/Translations/mappers';

import { getHttpClient, type Host } from './HttpClient';

export const getTranslations = async (host: Host): Promise<ServerTranslations> => {
  const { data: body } = await getHttpClient(host).get<{ data: ServerTranslations }>(
    `/manage/v1/site/translations?lang_code=${i18n.languageTagForAPI()}`,
  );
  return toServerTranslations(body.data);
};
