import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { WebViewProps, WebViewSource } from './types';
import { toBridge, toPage } from './webPage';

export type { WebViewHandle, WebViewNavigation, WebViewProps, WebViewSource } from './types';

const FRAME_STYLE = { position: 'absolute', inset: 0, width: '100%', height: '100%', border: 0 } as const;

/** A page given as text gets an origin of its own; one with an address needs its cookies and storage. */
const PERMISSIONS = 'allow-scripts allow-forms allow-popups allow-modals allow-downloads allow-presentation';
const getSandbox = (source: WebViewSource) => ('uri' in source ? `${PERMISSIONS} allow-same-origin` : PERMISSIONS);

/** The page inside, when it is of the client's own address; others refuse. */
const getOwnPage = (frame: HTMLIFrameElement | null) => {
  try {
    return frame?.contentWindow?.location.href ? frame.contentDocument : null;
  } catch {
    return null;
  }
};

const runInOwnPage = (page: Document, script: string) => {
  const element = page.createElement('script');
  element.textContent = script;
  (page.head ?? page.documentElement).append(element);
  element.remove();
};

export const WebView = ({
  ref,
  source,
  style,
  accessibilityLabel,
  scriptBeforeContent = '',
  scriptAfterContent = '',
  isScrollEnabled = true,
  allowsFullscreenVideo = true,
  shouldLoad,
  onMessage,
  onNavigationChange,
  onLoadStart,
  onLoadEnd,
}: WebViewProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const uri = 'uri' in source ? source.uri : 'about:blank';
  const isAllowed = !('uri' in source) || !shouldLoad || shouldLoad(uri);

  const runScript = (script: string) => {
    const page = getOwnPage(frame.current);
    if (page) runInOwnPage(page, script);
    else if ('html' in source) frame.current?.contentWindow?.postMessage({ script }, '*');
  };
  useImperativeHandle(ref, () => ({
    runScript,
    goBack: () => getOwnPage(frame.current)?.defaultView?.history.back(),
    goForward: () => getOwnPage(frame.current)?.defaultView?.history.forward(),
    reload: () => {
      const page = getOwnPage(frame.current);
      if (page) page.defaultView?.location.reload();
      else if (frame.current) frame.current.src = uri;
    },
    stopLoading: () => frame.current?.contentWindow?.stop(),
  }));

  useEffect(() => {
    if (!onMessage) return undefined;
    const receive = ({ source: sender, data }: MessageEvent<unknown>) => {
      if (sender === frame.current?.contentWindow && typeof data === 'string') onMessage(data);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [onMessage]);

  const announceStart = useEffectEvent((url: string) => onLoadStart?.(url));
  useEffect(() => {
    announceStart(uri);
  }, [uri]);

  const handleLoad = () => {
    const page = getOwnPage(frame.current);
    if (page && 'uri' in source) runInOwnPage(page, toBridge(scriptBeforeContent, scriptAfterContent));
    onNavigationChange?.({
      url: page?.location.href ?? uri,
      title: page?.title ?? '',
      isLoading: false,
      canGoBack: false,
      canGoForward: false,
    });
    onLoadEnd?.();
  };

  return (
    <View style={[styles.container, style]}>
      {isAllowed && (
        <iframe
          key={'uri' in source ? 'address' : 'text'}
          ref={frame}
          title={accessibilityLabel ?? ''}
          style={FRAME_STYLE}
          sandbox={getSandbox(source)}
          allow="autoplay; fullscreen; encrypted-media"
          allowFullScreen={allowsFullscreenVideo}
          scrolling={isScrollEnabled ? undefined : 'no'}
          onLoad={handleLoad}
          {...('uri' in source ? { src: uri } : { srcDoc: toPage(source, scriptBeforeContent, scriptAfterContent) })}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ container: { flex: 1, overflow: 'hidden' } });
