import { getGamificationBadgeUrl } from 'App/Api/GamificationApi';
import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { Badge } from 'App/Mappers/Gamification/records';
import { useRequest } from 'App/Requests/useRequest';
import { platformCall } from 'App/Store/core/platformCall';
import { ShareHelper } from 'App/Utils/Device/SharingHelpers';
import { ActionType } from 'App/Utils/Overlays/ActionType';

import { getBadgeDescription } from './BadgeRow';

/** What a press on a badge opens, and on its menu. */
export const useBadgeActions = () => {
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  const { openActionSheet } = useActionSheetContext();
  const [getUrl] = useRequest(platformCall(getGamificationBadgeUrl));
  const tell = useTell();

  const shareUrl = async (url: string) => {
    if (await ShareHelper.shareUrl({ url })) tell(t('course.Copied to Clipboard!'));
  };
  const share = ({ id, issuedOn }: Badge) =>
    getUrl({ badgeId: id, issuedOn }, { onSuccess: (url) => void shareUrl(url) });

  const openBadgeModal = (badge: Badge) =>
    showModalDialog({
      type: 'gamification',
      imageSource: { uri: badge.icon.original, fallback: badge.icon.small },
      dismissable: true,
      title: badge.name,
      description: badge.description,
      points: badge.score,
      timestamp: getBadgeDescription(badge.issuedOn),
      onClose: hideModalDialog,
      button: badge.isShareable
        ? {
            text: t('mobile.Share Badge'),
            action: () => {
              hideModalDialog();
              share(badge);
            },
          }
        : undefined,
    });

  const openBadgeActionSheet = (badge: Badge) => {
    const about = {
      id: 'action::info',
      type: ActionType.SIMPLE_ACTION,
      icon: 'info',
      title: t('mobile.More about'),
      onPress: () => openBadgeModal(badge),
    } as const;
    const sharing = {
      id: 'action::share',
      type: ActionType.SIMPLE_ACTION,
      icon: 'share',
      title: t('mobile.Share Badge'),
      onPress: () => share(badge),
    } as const;
    openActionSheet(badge.isShareable ? [about, sharing] : [about]);
  };

  return { openBadgeModal, openBadgeActionSheet };
};
