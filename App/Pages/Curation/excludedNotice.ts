import { t } from 'App/I18n/i18n';
import type { SnackbarData } from 'App/Utils/Overlays/Overlays.types';

/** Tells that an article won't come again, and offers to undo that. */
export const toExcludedNotice = (undo: () => void): SnackbarData => ({
  label: t('mobile.The content has been removed since not interesting'),
  duration: 'LONG',
  mode: 'EVENT',
  actionType: 'TEXT',
  actionLabel: t('standard.UNDO'),
  onConfirm: undo,
});
