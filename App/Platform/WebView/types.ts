import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebViewSource = { uri: string; headers?: Record<string, string> } | { html: string; baseUrl?: string };

export interface WebViewNavigation {
  url: string;
  title: string;
  isLoading: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
}

export interface WebViewHandle {
  runScript: (script: string) => void;
  goBack: () => void;
  goForward: () => void;
  reload: () => void;
  stopLoading: () => void;
}

/**
 * Pages post messages with `window.ReactNativeWebView.postMessage(text)`.
 * In the browser scripts reach only pages given as `html` or served from the client's own address.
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
  /** Origins that may open inside the view; all by default. */
  allowedOrigins?: string[];
  isScrollEnabled?: boolean;
  allowsFullscreenVideo?: boolean;
  /** Answers false to refuse a navigation. The browser asks only for the first page. */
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

export type WebView = (props: WebViewProps) => ReactElement;
