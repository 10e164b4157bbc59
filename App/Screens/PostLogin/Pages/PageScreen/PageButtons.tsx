import { FabGroup, FabItem, withOverlay } from 'App/Components/Buttons/Fab';
import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { t } from 'App/I18n/i18n';
import { getFabMenu } from 'App/Navigation/MenuHelper';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { Camera } from 'App/Platform/Camera';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import type { PickedFile } from 'App/Platform/Documents/types';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { Spacing } from 'App/Theme/Metrics';
import { COACH_AND_SHARE_PLUGIN } from 'App/Utils/Constants/catalogs';
import { CAMERA, checkMultiplePermissions, checkPermission, PHOTO, VIDEO } from 'App/Utils/Device/PermissionHelpers';
import { ActionType } from 'App/Utils/Overlays/ActionType';

interface PageButtonsProps {
  navigation: ScreenNavigation;
  canContribute: boolean;
  canAskTheExpert: boolean;
  isFullScreenWebView: boolean;
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
}

/** Opens the sheet that asks where a photo or video comes from, and then the screen that shares it. */
const useMediaSheet = (navigation: ScreenNavigation) => {
  const { openActionSheet } = useActionSheetContext();
  const dialog = useModalDialogContext();

  const share = async (source: 'camera' | 'gallery', pick: () => Promise<PickedFile | undefined>) => {
    // A pick that fails is one that gave nothing.
    const file = await pick().catch(() => undefined);
    if (file) {
      navigation.navigate(Screen.CONTRIBUTE_MEDIA_NEW, {
        transition: MODAL_TRANSITION,
        filePath: file.uri,
        fileName: file.name,
        mimeType: file.mimeType,
        source,
      });
    }
  };
  const withCamera = (take: () => Promise<PickedFile | undefined>) => () =>
    void checkPermission({ ...dialog, permissionRequested: CAMERA, onGranted: () => void share('camera', take) });

  return () =>
    openActionSheet([
      {
        id: 'action::gallery',
        type: ActionType.SIMPLE_ACTION,
        icon: 'gallery',
        title: t('mobile.Gallery'),
        onPress: () =>
          void checkMultiplePermissions({
            ...dialog,
            permissionsRequested: [PHOTO, VIDEO],
            onGranted: () => void share('gallery', () => Camera.pickFromGallery()),
          }),
      },
      {
        id: 'action::take_photo',
        type: ActionType.SIMPLE_ACTION,
        icon: 'camera',
        title: t('mobile.Take a photo'),
        onPress: withCamera(() => Camera.take('photo', { quality: 0.5 })),
      },
      {
        id: 'action::take_video',
        type: ActionType.SIMPLE_ACTION,
        icon: 'videocam',
        title: t('mobile.Take a video'),
        onPress: withCamera(() => Camera.take('video')),
      },
    ]);
};

/** The floating buttons with which learners share something or ask a question. */
export const PageButtons = ({
  navigation,
  canContribute,
  canAskTheExpert,
  isFullScreenWebView,
  isOpen,
  setIsOpen,
}: PageButtonsProps) => {
  const openMediaSheet = useMediaSheet(navigation);
  const hasPlugin = useAppSelector((state) =>
    AppConfigReducerSelectors.getActivePlugins(state).includes(COACH_AND_SHARE_PLUGIN),
  );
  const mayShare = useAppSelector(AppConfigReducerSelectors.isInformalShareEnabled);
  const mayAsk = useAppSelector(AppConfigReducerSelectors.isInformalQuestionsAndCommentsEnabled);
  if (!hasPlugin || RemoteConfig.get('APP_IN_CHINA_ENABLED')) return null;

  const closeAnd = (open: () => void) => () => {
    setIsOpen(false);
    open();
  };
  const buttons = getFabMenu(
    {
      isEnabled: canContribute && mayShare,
      onPressLink: closeAnd(() => navigation.navigate(Screen.CONTRIBUTE_LINK_NEW, { transition: MODAL_TRANSITION })),
      onPressMedia: closeAnd(openMediaSheet),
    },
    {
      isEnabled: canAskTheExpert && mayAsk,
      onPress: closeAnd(() =>
        navigation.navigate(Screen.COMMENT_CONTENT_SELECTOR, { transition: MODAL_TRANSITION, type: 'ASK_THE_EXPERT' }),
      ),
    },
  );
  const [only] = buttons;
  if (!only) return null;

  const toggle = () => setIsOpen(!isOpen);
  // The outside page's own bar lies at the bottom.
  const barHeight = DeviceInfo.hasNotch ? 46 : 30;
  return withOverlay({
    active: isOpen,
    onPressOverlay: toggle,
    fabGroupPosition: { bottom: Spacing.md + (isFullScreenWebView ? barHeight : 0), end: Spacing.md },
    fabGroup:
      buttons.length > 1 ? (
        <FabGroup active={isOpen} fabButtonsData={buttons} icon="plus" onPress={toggle} />
      ) : (
        <FabItem icon={only.icon} onPress={only.onPress} accessibilityLabel={only.label} />
      ),
  });
};
