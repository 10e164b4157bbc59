import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAnnouncement } from 'App/Components/hooks/useAnnouncement';
import { usePresence } from 'App/Components/hooks/usePresence';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import { Screen } from 'App/Navigation/Screens';
import { goOffline } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Icons } from 'App/Theme/Icons';
import { Spacing } from 'App/Theme/Metrics';

import type { SkeletonProps } from './Skeleton.types';

const OFFER_DELAY = 5000;
const preLoginRoutes = new Set<string>([Screen.LOGIN, Screen.PRE_LOGIN, Screen.SSO_LMS, Screen.APP_INTRO]);

/** Offers offline mode once the connection has been lost for a while. */
const useOfflineOffer = (isWanted: boolean) => {
  const dispatch = useAppDispatch();
  const { showSnackbar, hideSnackbar } = useSnackbarContext();
  const tell = useTell();

  const offer = useEffectEvent((onClose: () => void) =>
    showSnackbar({
      label: t('mobile.Problems with connection?'),
      duration: 'LONG',
      mode: 'EVENT',
      actionType: 'TEXT',
      actionLabel: t('mobile.GO OFFLINE'),
      onConfirm: () =>
        dispatch(goOffline({ onSuccess: () => tell(t('mobile.You have been switched to offline mode')) })),
      onClose,
    }),
  );
  const withdraw = useEffectEvent(() => hideSnackbar());

  useEffect(() => {
    if (!isWanted) return undefined;
    let isOffered = false;
    const timer = setTimeout(() => {
      isOffered = true;
      offer(() => {
        isOffered = false;
      });
    }, OFFER_DELAY);
    return () => {
      clearTimeout(timer);
      if (isOffered) withdraw();
    };
  }, [isWanted]);
};

interface OfflineStripProps {
  visible: boolean;
  isOfflineMode: boolean;
  reachesBottom: boolean;
}

const OfflineStrip = ({ visible, isOfflineMode, reachesBottom }: OfflineStripProps) => {
  const { progress, present } = usePresence(visible, 300, 300);
  const { bottom } = useSafeAreaInsets();
  const text = isOfflineMode ? t('mobile.Offline mode active') : t('mobile.No internet connection');
  useAnnouncement(visible ? text : undefined);
  if (!present) return null;
  const color = ColorsHelper.get('color_typography_negative');
  return (
    <Animated.View
      testID="snackbar-container"
      style={[
        styles.strip,
        {
          paddingBottom: Math.max(Spacing.md, reachesBottom ? bottom : 0),
          backgroundColor: ColorsHelper.get('color_dialog_background_dark'),
          opacity: progress,
          transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [24, 0] }) }],
        },
      ]}
    >
      {isOfflineMode && <FontIcon name={Icons.get('no-signal')} size={20} color={color} />}
      <TypographyText testID={`snackbar-label-${text}`} style={{ color }}>
        {text}
      </TypographyText>
    </Animated.View>
  );
};

interface OfflineNoticeProps {
  type: NonNullable<SkeletonProps['offlineBannerType']>;
  /** It lies at the edge of the window, where the system has a bar of its own. */
  reachesBottom: boolean;
}

/** Tells, at the bottom of a screen, that the connection is lost. A leaf of its own, so that the screen isn't redrawn. */
export const OfflineNotice = ({ type, reachesBottom }: OfflineNoticeProps) => {
  const isPreLogin = preLoginRoutes.has(useRoute().name);
  const isFocused = useIsFocused();
  const isOfflineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const isConnected = useAppSelector(AppConfigReducerSelectors.isConnectionAvailable);
  const canLearnOffline = useAppSelector(AppConfigReducerSelectors.canLearnOffline);
  const isOfflineModeWorthTelling = isOfflineMode && isPreLogin;

  useOfflineOffer(type === 'Interactable' && isFocused && !isConnected && canLearnOffline);
  if (type !== 'BottomBanner') return null;
  return (
    <OfflineStrip
      visible={isOfflineModeWorthTelling || !isConnected}
      isOfflineMode={isOfflineModeWorthTelling}
      reachesBottom={reachesBottom}
    />
  );
};

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.xxs,
    padding: Spacing.md,
  },
});
