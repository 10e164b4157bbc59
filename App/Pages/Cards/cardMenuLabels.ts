import { t } from 'App/I18n/i18n';
import { Icons } from 'App/Theme/Icons';

/** Titles and icons of what the menus of cards offer. */
export const getHideLabelAndIcon = () => ({ title: t('standard.Hide'), icon: Icons.get('eye-off') });
export const getUnhideLabelAndIcon = () => ({ title: t('forum.Unhide'), icon: Icons.get('eye') });
export const getMarkOutdatedLabelAndIcon = () => ({ title: t('app5813.Mark as outdated'), icon: Icons.get('flag') });
export const getEditPlaylistLabelAndIcon = () => ({ title: t('standard.Edit'), icon: Icons.get('edit') });
export const getDeletePlaylistLabelAndIcon = () => ({ title: t('standard.Delete'), icon: Icons.get('delete') });
export const getAddToPlaylistLabelAndIcon = () => ({
  title: t('standard.Add to playlist'),
  icon: Icons.get('add-playlist'),
});
export const getSelectPlaylistLabelAndIcon = () => ({
  title: t('app5813.Select playlist'),
  icon: Icons.get('choose-playlist'),
});
export const getCreatePlaylistLabelAndIcon = () => ({
  title: t('app5813.Create new playlist'),
  icon: Icons.get('add-playlist'),
});
export const getDownloadLabelAndIcon = () => ({ title: t('standard._DOWNLOAD'), icon: Icons.get('download') });
export const getNoDownloadLabelAndIcon = () => ({
  title: t('mobile.Download not available'),
  icon: Icons.get('alert'),
});
export const getRemoveDownloadLabelAndIcon = () => ({
  title: t('mobile.Remove from offline content'),
  icon: Icons.get('delete'),
});
