import { t } from 'App/I18n/i18n';

export const toRemoveDownloadQuestion = (item: string, action: () => void) => ({
  title: t('mobile.Remove from offline content'),
  content: t(
    'mobile.If you remove {{item}} from the Offline Content area, you will no longer be able to view it while you are in offline mode, Do you want to proceed?',
    { item },
  ),
  label: t('skill.Remove'),
  action,
});
