import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type WebViewSource = { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string };

export interface WebViewNavigation {
  url: string;
  title: string;
  isLoading: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface WebViewHandle {
  /** Answers false when the page is out of the reach of scripts. */
  runScript: (script: string) => boolean;
  /** The page gets the text as a "message" event on its window. */
  postMessage: (text: string) => void;
  goBack: () => void;
  goForward: () => void;
  reload: () => void;
  stopLoading: () => void;
}

/**
 * Pages post messages with `window.ReactNativeWebView.postMessage(text)`.
 * In the browser only a page given as `html` takes scripts and tells of its links; one with an address is closed to
 * the client, cannot be stepped through, and posts with `parent.postMessage(text, '*')`.
 */
export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: WebViewSource;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  scriptBeforeContent?: string;
  scriptAfterContent?: string;
  userAgent?: string;
  /** Starts without the cookies of earlier pages, and keeps none for later ones. A browser has them all in common. */
  isPrivate?: boolean;
  /**
   * The page is no foreign content. In the browser only such a page may share the client's origin, which tells its
   * address, and only its forms open their answer with the cookies of the site that answers.
   */
  isTrusted?: boolean;
  /**
   * The page is a course's package or its player, whose frames may lead each other. As it could also lead the browser's
   * window away, the learner is asked before that one is left.
   */
  isCourseContent?: boolean;
  isScrollEnabled?: boolean;
  /** The page scrolls inside a list, which Android has to be told. */
  scrollsInList?: boolean;
  allowsFullscreenVideo?: boolean;
  /** Otherwise iOS plays videos in its own full-screen player. */
  allowsInlineMedia?: boolean;
  /**
   * Answers false to refuse a navigation: of the page itself, or by a link that was pressed in one of its frames, which
   * only iOS tells. What a frame loads by itself is never asked about.
   */
  shouldLoad?: (url: string) => boolean;
  onMessage?: (text: string) => void;
  onNavigationChange?: (navigation: WebViewNavigation) => void;
  onLoadStart?: (url: string) => void;
  onLoadEnd?: () => void;
  onError?: (description: string) => void;
  onHttpError?: (status: number) => void;
  /** The page's process ended; reload to go on. */
  onProcessEnd?: () => void;
}
