import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RaisedButton } from 'App/Components/Buttons/Button';
import { IconButton } from 'App/Components/Buttons/IconButton';
import { LoadFailure } from 'App/Components/Feedback/LoadState';
import { useDelayedCall } from 'App/Components/hooks/useDelayedCall';
import { useBottomBar } from 'App/Components/Overlays/Snackbar/useBottomBar';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { WebView, type WebViewHandle } from 'App/Platform/WebView';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Icons } from 'App/Theme/Icons';
import { Spacing } from 'App/Theme/Metrics';
import { openExternalLink } from 'App/Utils/Device/SharingHelpers';
import { getHost } from 'App/Utils/Urls/UrlHelpers';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { useNotInteresting } from './useNotInteresting';

const PRESS_PAUSE_MS = 300;
const noHistory = { canGoBack: false, canGoForward: false };

/** An outside page that the platform suggests for the learner's skills, to be shared or turned down. */
export const KestruneScreen = ({ navigation, route }: ScreenProps<typeof Screen.WEB_VIEW_PLUS>) => {
  const { item, enableFooter } = route.params;
  const { uri, title, imageUrl = '', description = '' } = item;
  const page = useRef<WebViewHandle>(null);
  const [history, setHistory] = useState(noHistory);
  const [hasFailed, setHasFailed] = useState(false);
  const fail = () => {
    setHistory(noHistory);
    setHasFailed(true);
  };
  const [markNotInteresting, isMarking] = useNotInteresting(item);
  const back = useDelayedCall(() => navigation.isFocused() && navigation.goBack(), PRESS_PAUSE_MS);
  const share = useDelayedCall(() => {
    const kestrune = { url: uri, image: imageUrl, title, description };
    navigation.navigate(Screen.CONTRIBUTE_LINK_NEW, { transition: MODAL_TRANSITION, kestrune });
    trackUserActivity('VD_KR_OPEN_SHARE_CONTENT');
  }, PRESS_PAUSE_MS);

  const onFooterLayout = useBottomBar(useSafeAreaInsets().bottom);
  const styles = getStyles();
  return (
    <Skeleton
      type="Navigation"
      title={title}
      homeIcon="arrow-left"
      onHomePress={back.call}
      safeAreaEnabledEdges={enableFooter ? ['bottom'] : undefined}
    >
      {hasFailed ? (
        <View style={styles.fill}>
          <LoadFailure onTryAgain={() => setHasFailed(false)} />
        </View>
      ) : (
        <WebView
          ref={page}
          source={{ uri }}
          accessibilityLabel={title}
          allowsInlineMedia={false}
          allowsFullscreenVideo={false}
          onNavigationChange={setHistory}
          onError={fail}
          style={styles.fill}
        />
      )}
      {enableFooter && (
        <View style={styles.footer} onLayout={onFooterLayout}>
          <View style={styles.steps}>
            <IconButton
              name={Icons.get('chevron-left')}
              accessibilityLabel={t('standard.Prev page')}
              disabled={!history.canGoBack}
              onPress={() => page.current?.goBack()}
            />
            <IconButton
              name={Icons.get('chevron-right')}
              accessibilityLabel={t('standard.Next page')}
              disabled={!history.canGoForward}
              onPress={() => page.current?.goForward()}
            />
            <View style={styles.fill} />
            <IconButton name="blank" accessibilityLabel={getHost(uri)} onPress={() => void openExternalLink(uri)} />
          </View>
          <View style={styles.actions}>
            <View style={styles.action}>
              <RaisedButton
                label={t('standard.Not Interesting')}
                theme="secondary"
                textStyle="uppercase"
                fullWidth
                loading={isMarking}
                onPress={markNotInteresting}
              />
            </View>
            <View style={styles.action}>
              <RaisedButton label={t('app5813.Share Content')} textStyle="uppercase" fullWidth onPress={share.call} />
            </View>
          </View>
        </View>
      )}
    </Skeleton>
  );
};

const getStyles = themedStyles(() => ({
  fill: { flex: 1 },
  footer: { backgroundColor: ColorsHelper.get('color_layout_surface') },
  steps: {
    flexDirection: 'row',
    gap: Spacing.xs,
    paddingVertical: Spacing.xxs,
    paddingHorizontal: Spacing.xs,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: ColorsHelper.get('color_border_neutral'),
  },
  // One below the other where their words would break.
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Spacing.sm,
    paddingVertical: Spacing.sm,
    paddingHorizontal: Spacing.md,
  },
  action: { flexGrow: 1 },
}));
