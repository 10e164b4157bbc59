import { useEffect, useEffectEvent, useId, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { askBeforeLeaving } from 'App/Platform/shared/webLeaving';

import type { WebViewProps } from './types';
import { type Destination, getSandbox, isWebAddress, readDestination, toPage } from './webPage';

export type { WebViewHandle, WebViewNavigation, WebViewProps } from './types';

// Pages count on the white ground that a browser's window gives them.
const FRAME_STYLE = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  border: 0,
  background: 'white',
} as const;

/** The page inside, when it shares the client's origin; others refuse. */
const getOwnPage = (frame: HTMLIFrameElement | null) => {
  try {
    return frame?.contentWindow?.location.href ? frame.contentDocument : null;
  } catch {
    return null;
  }
};

const sendForm = ({ uri, form }: Destination, frameName: string) => {
  if (!form) return;
  const element = Object.assign(document.createElement('form'), {
    action: uri,
    method: form.method,
    target: frameName,
    hidden: true,
  });
  for (const [name, value] of form.fields)
    element.append(Object.assign(document.createElement('input'), { type: 'hidden', name, value }));
  document.body.append(element);
  element.submit();
  element.remove();
};

const doNothing = () => undefined;

const Frame = ({
  ref,
  source,
  style,
  accessibilityLabel,
  scriptBeforeContent: before = '',
  scriptAfterContent: after = '',
  isTrusted = false,
  isCourseContent = false,
  isScrollEnabled = true,
  allowsFullscreenVideo = true,
  shouldLoad,
  onMessage,
  onNavigationChange,
  onLoadStart,
  onLoadEnd,
}: WebViewProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const name = useId();
  // Each visit gets a new frame: what a frame may do is settled when it is made.
  const [visit, setVisit] = useState<{ count: number; destination?: Destination }>({ count: 0 });
  const { count, destination } = visit;
  const text = !destination && 'html' in source ? toPage(source, { before, after, isTrusted }) : undefined;

  useImperativeHandle(ref, () => ({
    runScript(script) {
      if (text !== undefined) frame.current?.contentWindow?.postMessage({ script }, '*');
      return text !== undefined;
    },
    postMessage: (message) => frame.current?.contentWindow?.postMessage(message, '*'),
    reload: () => setVisit({ ...visit, count: count + 1 }),
    goBack: doNothing,
    goForward: doNothing,
    // A frame is made only after `shouldLoad` has agreed.
    stopLoading: doNothing,
  }));

  const go = useEffectEvent((next: Destination) => {
    if (shouldLoad?.(next.uri) === false) return;
    // A page must not lead to addresses that run as the client, such as "javascript:".
    if ('uri' in source || isWebAddress(next.uri)) setVisit({ count: count + 1, destination: next });
  });
  const receive = useEffectEvent(({ source: sender, data }: MessageEvent<unknown>) => {
    if (!frame.current || sender !== frame.current.contentWindow) return;
    if (typeof data === 'string') onMessage?.(data);
    const next = text === undefined ? undefined : readDestination(data, isTrusted);
    if (next) go(next);
  });
  const firstUri = 'uri' in source ? source.uri : undefined;
  useEffect(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- `shouldLoad` may open the address elsewhere, so no render may ask it.
    if (firstUri !== undefined) go({ uri: firstUri });
    const listener = (event: MessageEvent<unknown>) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, [firstUri]);

  const announceStart = useEffectEvent((url: string) => onLoadStart?.(url));
  useEffect(() => {
    if (!frame.current) return;
    announceStart(visit.destination?.uri ?? 'about:blank');
    if (visit.destination) sendForm(visit.destination, name);
  }, [visit, name]);

  const sandbox = getSandbox(destination?.uri, location.origin, {
    isTrusted: isTrusted && 'uri' in source,
    isCourseContent,
  });
  const canLeave = sandbox === undefined;
  useEffect(() => (canLeave ? askBeforeLeaving() : undefined), [canLeave]);

  const handleLoad = () => {
    const page = getOwnPage(frame.current);
    onNavigationChange?.({
      url: page?.location.href ?? destination?.uri ?? 'about:blank',
      title: page?.title ?? '',
      isLoading: false,
      canGoBack: false,
      canGoForward: false,
    });
    onLoadEnd?.();
  };

  return (
    <View style={[styles.container, style]}>
      {(destination || text !== undefined) && (
        <iframe
          key={count}
          ref={frame}
          name={name}
          title={accessibilityLabel ?? ''}
          style={FRAME_STYLE}
          sandbox={sandbox}
          allow={allowsFullscreenVideo ? 'autoplay; encrypted-media; fullscreen' : 'autoplay; encrypted-media'}
          scrolling={isScrollEnabled ? undefined : 'no'}
          onLoad={handleLoad}
          src={destination?.form ? undefined : destination?.uri}
          srcDoc={text}
        />
      )}
    </View>
  );
};

export const WebView = (props: WebViewProps) => (
  <Frame key={'uri' in props.source ? props.source.uri : props.source.html} {...props} />
);

const styles = StyleSheet.create({ container: { flex: 1, overflow: 'hidden' } });
