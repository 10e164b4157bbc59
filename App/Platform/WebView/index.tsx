import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

import type { WebViewProps } from './types';

export type { WebViewHandle, WebViewNavigation, WebViewProps } from './types';

/** The package hands every other origin to the system, which starts whatever app knows the address. */
const ANY_ORIGIN = ['*'];

/** Ends with a value: iOS complains about scripts that answer nothing it knows. */
const finish = (script: string | undefined) => script && `${script};true;`;

/** Whatever else a link names is meant for another app; the view would put an error in the page's place. */
const PAGE = /^(?:https?|about|blob|data|file|javascript):/i;

/** iOS asks about every frame, Android about the page alone, and without saying so. */
const loadsByItself = ({ isTopFrame, navigationType }: { isTopFrame?: boolean; navigationType?: string }) =>
  isTopFrame === false && navigationType !== 'click';

export const WebView = ({
  ref,
  source,
  style,
  accessibilityLabel,
  scriptBeforeContent,
  scriptAfterContent,
  userAgent,
  isPrivate = false,
  isScrollEnabled = true,
  scrollsInList = false,
  allowsFullscreenVideo = true,
  allowsInlineMedia = true,
  shouldLoad,
  onMessage,
  onNavigationChange,
  onLoadStart,
  onLoadEnd,
  onError,
  onHttpError,
  onProcessEnd,
}: WebViewProps) => {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({
    runScript(script) {
      view.current?.injectJavaScript(`${script};true;`);
      return view.current !== null;
    },
    // The package's own way reaches the window on iOS but the document on Android.
    postMessage: (text) =>
      view.current?.injectJavaScript(
        `window.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} }));true;`,
      ),
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
    stopLoading: () => view.current?.stopLoading(),
  }));

  return (
    <NativeWebView
      ref={view}
      source={source}
      style={style}
      accessibilityLabel={accessibilityLabel}
      injectedJavaScriptBeforeContentLoaded={finish(scriptBeforeContent)}
      injectedJavaScript={finish(scriptAfterContent)}
      userAgent={userAgent}
      incognito={isPrivate}
      originWhitelist={ANY_ORIGIN}
      scrollEnabled={isScrollEnabled}
      nestedScrollEnabled={scrollsInList}
      allowsFullscreenVideo={allowsFullscreenVideo}
      allowsInlineMediaPlayback={allowsInlineMedia}
      mediaPlaybackRequiresUserAction
      // iOS would copy the app's cookies into a private page, and that page's back into the app.
      sharedCookiesEnabled={!isPrivate}
      // Else iOS keeps the pages' cookies a second time, where a logout doesn't reach them.
      cacheEnabled={Platform.OS !== 'ios'}
      thirdPartyCookiesEnabled
      onShouldStartLoadWithRequest={(request) =>
        loadsByItself(request) || (shouldLoad?.(request.url) !== false && PAGE.test(request.url))
      }
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onNavigationStateChange={
        onNavigationChange &&
        (({ url, title, loading, canGoBack, canGoForward }) =>
          onNavigationChange({ url, title, isLoading: loading, canGoBack, canGoForward }))
      }
      onLoadStart={onLoadStart && (({ nativeEvent }) => onLoadStart(nativeEvent.url))}
      onLoadEnd={onLoadEnd && (() => onLoadEnd())}
      onError={onError && (({ nativeEvent }) => onError(nativeEvent.description))}
      onHttpError={onHttpError && (({ nativeEvent }) => onHttpError(nativeEvent.statusCode))}
      onContentProcessDidTerminate={onProcessEnd && (() => onProcessEnd())}
      onRenderProcessGone={onProcessEnd && (() => onProcessEnd())}
    />
  );
};
