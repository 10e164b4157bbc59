import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spinner } from 'App/Components/Feedback/Spinner';
import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';
import { AppActivity } from 'App/Platform/AppActivity';
import type { ActivityState } from 'App/Platform/AppActivity/types';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { WebView, type WebViewHandle, type WebViewNavigation, type WebViewProps } from 'App/Platform/WebView';
import { onOpenExternalLinkFromWebView, openNewWindow } from 'App/Utils/Urls/WebViewLinks';
import { OPEN_EXTERNAL_LINK_SCRIPT, UNLOAD_SCORM_INJJS } from 'App/Utils/Urls/WebViewScripts';

import { type CdnCookies, getCookieScript, mayReceiveCookies, readNewWindowLink } from './pageRules';
import { PlayerFailure } from './PlayerNotice';

export interface PlayerURLHandle {
  /** The page gets the JSON text of `message`. */
  postWebViewMessage: (message: object) => void;
  /** Ends a course package's page, which then sends its last state. */
  unloadScorm: () => void;
}

export interface PlayerURLProps extends Pick<WebViewProps, 'userAgent' | 'isTrusted' | 'isCourseContent'> {
  ref?: Ref<PlayerURLHandle>;
  /** Names the page for screen readers. */
  title: string;
  /** Wins over `html`. The page loads anew only when one of these three texts changes. */
  url?: string;
  html?: string;
  baseUrl?: string;
  cdnCookies?: CdnCookies;
  /** Links and windows with the target "_blank" open in the system's browser. */
  openExternalLinkOnBrowser?: boolean;
  /** Takes the addresses that want a window of their own, in place of the system. */
  onNewWindow?: (url: string) => unknown;
  /** Runs after each page has loaded. */
  injectedJavaScript?: string;
  allowsInlineMediaPlayback?: boolean;
  disableVerticalScroll?: boolean;
  /** The page loads anew whenever the app returns to the front. */
  reloadsInForeground?: boolean;
  onMessage?: (text: string, reply: PlayerURLHandle['postWebViewMessage']) => void;
  onNavigationStateChange?: (navigation: WebViewNavigation) => void;
  /** Takes the page's links to documents; without it they load in place. */
  downloadFile?: (url: string) => void;
  /** Answers false for an address that the caller opens elsewhere. */
  shouldLoad?: (url: string) => boolean;
  /**
   * A page's server could not be reached, or has answered with an error; a browser tells neither. Without
   * `onUnreachable` the learner is told here, and can go back to the first page.
   */
  onUnreachable?: () => void;
  onRefused?: () => void;
}

/** The web view around every page that a player shows: cookies, links, messages and the app's comings and goings. */
export const PlayerURL = ({
  ref,
  title,
  url,
  html,
  baseUrl,
  cdnCookies,
  openExternalLinkOnBrowser,
  onNewWindow = openNewWindow,
  injectedJavaScript,
  allowsInlineMediaPlayback,
  disableVerticalScroll,
  reloadsInForeground,
  onMessage,
  onNavigationStateChange,
  downloadFile,
  shouldLoad,
  onUnreachable,
  onRefused,
  ...settings
}: PlayerURLProps) => {
  const view = useRef<WebViewHandle>(null);
  const shownUrl = useRef(url ?? '');
  const hasSetCookies = useRef(false);
  const [loads, setLoads] = useState(0);
  const [isUnloaded, setIsUnloaded] = useState(false);
  const [hasLoaded, setHasLoaded] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const showNotice = useNotice();
  const showCrashDialog = () =>
    showNotice({
      title: t('standard.Error!'),
      content: t('app5813.Something went wrong!'),
      button: t('app5813.Ok,Got it'),
    });

  const postWebViewMessage = (message: object) => view.current?.postMessage(JSON.stringify(message));
  useImperativeHandle(ref, () => ({
    postWebViewMessage,
    unloadScorm() {
      // Where no script reaches the package's frame, taking the whole page away ends it as well.
      if (view.current && !view.current.runScript(UNLOAD_SCORM_INJJS)) setIsUnloaded(true);
    },
  }));

  const tellActivity = useEffectEvent((state: ActivityState) => {
    postWebViewMessage({ type: state === 'active' ? 'FOREGROUND' : 'BACKGROUND' });
    if (state === 'active' && reloadsInForeground) setLoads(loads + 1);
  });
  useEffect(() => AppActivity.addListener((state) => tellActivity(state)), []);

  const getDueCookies = () =>
    !hasSetCookies.current && cdnCookies && mayReceiveCookies(shownUrl.current, cdnCookies) ? cdnCookies : undefined;
  const setCookiesOnce = () => {
    const cookies = getDueCookies();
    if (!cookies) return;
    hasSetCookies.current = true;
    view.current?.runScript(`${getCookieScript(cookies)}location.reload()`);
  };
  const filterRequest = (address: string) => {
    const loadsInPlace =
      onOpenExternalLinkFromWebView({ request: { url: address }, callback: downloadFile }) &&
      shouldLoad?.(address) !== false;
    if (!loadsInPlace) {
      view.current?.stopLoading();
      setHasLoaded(true);
    }
    return loadsInPlace;
  };
  const receive = (text: string) => {
    try {
      onMessage?.(text, postWebViewMessage);
    } catch {
      // A page may send anything, also what the caller cannot read.
      return;
    }
    const link = readNewWindowLink(text);
    if (link) onNewWindow(link);
  };
  // A page behind the content servers' lock is refused until it is loaded again with the cookies.
  const reportRefusal = () => {
    if (!getDueCookies()) onRefused?.();
  };

  const source = url ? { uri: url } : html && { html, baseUrl };
  if (!source) return <PlayerFailure />;
  if (hasFailed) return <PlayerFailure onTryAgain={() => setHasFailed(false)} />;
  return (
    <View style={styles.fill}>
      {!isUnloaded && (
        <WebView
          {...settings}
          key={loads}
          ref={view}
          source={source}
          accessibilityLabel={title}
          style={styles.fill}
          scriptBeforeContent={cdnCookies && DeviceInfo.system === 'ios' ? getCookieScript(cdnCookies) : undefined}
          scriptAfterContent={`${openExternalLinkOnBrowser ? OPEN_EXTERNAL_LINK_SCRIPT : ''}${injectedJavaScript ?? ''}`}
          allowsInlineMedia={allowsInlineMediaPlayback}
          isScrollEnabled={!disableVerticalScroll}
          shouldLoad={filterRequest}
          onMessage={receive}
          onNavigationChange={(navigation) => {
            shownUrl.current = navigation.url;
            onNavigationStateChange?.(navigation);
          }}
          onLoadEnd={() => {
            setHasLoaded(true);
            setCookiesOnce();
          }}
          onError={onUnreachable ?? (() => setHasFailed(true))}
          onHttpError={reportRefusal}
          onProcessEnd={showCrashDialog}
        />
      )}
      {/* What of the page is there already can be read and pressed. */}
      {url && (
        <View style={styles.waiting}>
          <Spinner visible={!hasLoaded} backgroundColor="transparent" />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  waiting: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
