import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton } from 'App/Components/Buttons/IconButton';
import { themedStyles } from 'App/Components/shared/themedStyles';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { AppLinks } from 'App/Platform/AppLinks';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import type { WebViewNavigation } from 'App/Platform/WebView';
import { PlayerURL } from 'App/Players/shared/PlayerURL';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';
import { DESKTOP_USER_AGENT } from 'App/Utils/Constants/links';
import { getHost } from 'App/Utils/Urls/UrlHelpers';
import { PATCH_POST_MESSAGE_SCRIPT } from 'App/Utils/Urls/WebViewScripts';

const BrowserBar = ({ site, onPress }: { site: string; onPress: () => void }) => {
  const { bottom } = useSafeAreaInsets();
  const styles = getStyles();
  return (
    <View style={[styles.ground, DeviceInfo.system === 'ios' && { paddingBottom: bottom }]}>
      <View style={styles.bar}>
        <IconButton
          name="globe"
          color={ColorsHelper.get('color_header_icon')}
          accessibilityLabel={site}
          onPress={onPress}
        />
      </View>
    </View>
  );
};

/** A web address or a piece of markup, inside the app. */
export const WebViewScreen = ({ navigation, route }: ScreenProps<typeof Screen.WEB_VIEW>) => {
  const { url, html, showFooter, onClose, onNavigationStateChange, closeScreenOnNavigationStateChange } = route.params;
  const [title, setTitle] = useState(route.params.title);
  const redirect = useRef<'none' | 'closesScreen' | 'hasClosed'>('none');
  const site = getHost(url ?? '');
  const close = () => (onClose ? onClose() : navigation.goBack());

  const followPage = (page: WebViewNavigation) => {
    if (redirect.current === 'closesScreen') {
      redirect.current = 'hasClosed';
      close();
    } else if (!closeScreenOnNavigationStateChange) onNavigationStateChange?.(page.url);
    else if (redirect.current === 'none' && closeScreenOnNavigationStateChange(page.url))
      redirect.current = 'closesScreen';
    if (title === '') setTitle(page.title);
  };
  // The screen stays when no browser takes the address.
  const openInBrowser = () => url && void AppLinks.open(url).then(close, () => undefined);

  return (
    <Skeleton type="Navigation" title={title} homeIcon="close" onHomePress={close}>
      <PlayerURL
        title={title.trim() || site}
        url={url}
        html={html}
        userAgent={DESKTOP_USER_AGENT}
        injectedJavaScript={PATCH_POST_MESSAGE_SCRIPT}
        onNavigationStateChange={followPage}
      />
      {showFooter && <BrowserBar site={site} onPress={openInBrowser} />}
    </Skeleton>
  );
};

const getStyles = themedStyles(() => ({
  ground: {
    backgroundColor: ColorsHelper.get('color_header_background_default'),
    borderTopWidth: 1,
    borderTopColor: ColorsHelper.get('color_chip_background_light'),
  },
  bar: { height: 52, alignItems: 'flex-end', justifyContent: 'center', paddingHorizontal: Spacing.xs },
}));
