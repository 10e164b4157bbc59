import { useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton } from 'App/Components/Buttons/IconButton';
import { NothingHere } from 'App/Components/Feedback/LoadState';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { t } from 'App/I18n/i18n';
import { WebView, type WebViewHandle } from 'App/Platform/WebView';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Icons } from 'App/Theme/Icons';
import { Borders, Spacing } from 'App/Theme/Metrics';
import { openExternalLink } from 'App/Utils/Device/SharingHelpers';
import { toHarmlessUrl } from 'App/Utils/Urls/foreignLinks';
import { getHost } from 'App/Utils/Urls/UrlHelpers';
import { onOpenExternalLinkFromWebView } from 'App/Utils/Urls/WebViewLinks';

import type { WidgetProps } from '../shared/Widget.types';

/** Leaves room to scroll the page around it. */
const SHARE_OF_WINDOW = 0.7;

/**
 * An outside page, with a bar to step through it or to take it to the browser. It fills a page of the platform, or
 * stands below the page's other widgets.
 */
export const ExternalLinkWidget = ({ url, canShowLoadMore: hasOthers }: WidgetProps<'external-link'>) => {
  const view = useRef<WebViewHandle>(null);
  const [shown, setShown] = useState({ url, canGoBack: false, canGoForward: false });
  const [hasError, setHasError] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const styles = getStyles();

  const firstUrl = toHarmlessUrl(url);
  if (hasError || !firstUrl) {
    return (
      <View style={styles.empty}>
        <NothingHere />
      </View>
    );
  }
  const shownUrl = toHarmlessUrl(shown.url) ?? firstUrl;
  const filterRequest = (address: string) => {
    const loadsInPlace = onOpenExternalLinkFromWebView({ request: { url: address } });
    if (!loadsInPlace) view.current?.stopLoading();
    return loadsInPlace;
  };
  return (
    <View style={hasOthers ? { height: height * SHARE_OF_WINDOW } : styles.fill}>
      <WebView
        ref={view}
        // Never the shown address: a new source would load that page a second time.
        source={{ uri: firstUrl }}
        accessibilityLabel={getHost(firstUrl)}
        style={styles.fill}
        scrollsInList={hasOthers}
        shouldLoad={filterRequest}
        onNavigationChange={setShown}
        onError={() => setHasError(true)}
      />
      <View style={[styles.bar, { paddingBottom: hasOthers ? Spacing.xxs : Math.max(bottom, Spacing.xxs) }]}>
        <View style={styles.steps}>
          <IconButton
            name={Icons.get('chevron-left')}
            accessibilityLabel={t('standard.Prev page')}
            disabled={!shown.canGoBack}
            onPress={() => view.current?.goBack()}
          />
          <IconButton
            name={Icons.get('chevron-right')}
            accessibilityLabel={t('standard.Next page')}
            disabled={!shown.canGoForward}
            onPress={() => view.current?.goForward()}
          />
        </View>
        <IconButton
          name="blank"
          accessibilityLabel={getHost(shownUrl)}
          onPress={() => void openExternalLink(shownUrl)}
        />
      </View>
    </View>
  );
};

const getStyles = themedStyles(() => ({
  fill: { flex: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.xs,
    paddingTop: Spacing.xxs,
    borderTopWidth: Borders.size_border_sm,
    borderColor: ColorsHelper.get('color_border_neutral'),
    backgroundColor: ColorsHelper.get('color_layout_surface'),
  },
  steps: { flexDirection: 'row', gap: Spacing.xs },
}));
