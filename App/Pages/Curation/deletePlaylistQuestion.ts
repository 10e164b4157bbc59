import { t } from 'App/I18n/i18n';

export const toDeletePlaylistQuestion = (action: () => void) => ({
  title: t('app5813.Delete Playlist'),
  content: t(
    'mobile.If you delete the selected playlist, it will be removed from the platform and you will no longer be able to access it, Do you want to proceed?',
  ),
  label: t('standard.Delete'),
  isDestructive: true,
  action,
});
