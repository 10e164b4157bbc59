import { t } from 'App/I18n/i18n';
import { SKILLS_LIMIT } from 'App/Utils/Constants/sizes';

export const getLimitNotice = () =>
  t(
    'mobile.You have reached the maximum number of selectable skills ({{count}}), Please remove some skills to continue',
    { count: SKILLS_LIMIT },
  );
