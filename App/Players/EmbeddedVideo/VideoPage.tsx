import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';

import type { VideoProvider } from 'App/Pages/Layouts/videoModels';
import { AppActivity } from 'App/Platform/AppActivity';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { Orientation } from 'App/Platform/Orientation';

import { PlayerURL, type PlayerURLHandle, type PlayerURLProps } from '../shared/PlayerURL';
import { getBaseUrl, type VideoPageOptions, videoPages } from './videoPages';

/** What a page tells the app, with 0 for a time that it doesn't give. */
export interface PageMessage {
  type: unknown;
  seconds: number;
  duration: number;
}

export type VideoPageHandle = Pick<PlayerURLHandle, 'postWebViewMessage'>;

interface VideoPageProps extends VideoPageOptions, Pick<PlayerURLProps, 'reloadsInForeground'> {
  ref?: Ref<VideoPageHandle>;
  provider: VideoProvider;
  currentDomain?: string;
  /** Otherwise iOS plays the video in its own full screen. */
  inlinePlay: boolean;
  onMessage?: (message: PageMessage, reply: VideoPageHandle['postWebViewMessage']) => void;
  onLoad?: () => void;
  onFail: () => void;
}

const toTime = (value: unknown) => (typeof value === 'number' && value > 0 ? value : 0);

const readMessage = (text: string): PageMessage => {
  const { type, payload } = JSON.parse(text) as { type?: unknown; payload?: Record<string, unknown> };
  return { type, seconds: toTime(payload?.seconds), duration: toTime(payload?.duration) };
};

const lockPhoneUpright = () => {
  if (!DeviceInfo.isTablet) Orientation.lockToPortrait();
};

/** One video's page in a web view. The screen may turn while the page is in full screen, which ends when the app is left. */
export const VideoPage = ({
  ref,
  provider,
  currentDomain,
  inlinePlay,
  reloadsInForeground,
  onMessage,
  onLoad,
  onFail,
  ...options
}: VideoPageProps) => {
  const view = useRef<PlayerURLHandle>(null);
  useImperativeHandle(ref, () => ({ postWebViewMessage: (message) => view.current?.postWebViewMessage(message) }));
  useEffect(() => {
    let wasActive = AppActivity.getCurrent() === 'active';
    return AppActivity.addListener((state) => {
      if (wasActive && state !== 'active') {
        view.current?.postWebViewMessage({ type: 'EXIT_FULLSCREEN' });
        lockPhoneUpright();
      }
      wasActive = state === 'active';
    });
  }, []);

  const receive: PlayerURLProps['onMessage'] = (text, reply) => {
    const message = readMessage(text);
    const isAndroid = DeviceInfo.system === 'android';
    if (message.type === 'FAILED') onFail();
    else if (message.type === 'UNLOCK_ORIENTATION' && isAndroid) Orientation.unlockAll();
    else if (message.type === 'LOCK_ORIENTATION' && isAndroid) lockPhoneUpright();
    else onMessage?.(message, reply);
  };

  return (
    <PlayerURL
      ref={view}
      title={options.title}
      html={videoPages[provider](options)}
      baseUrl={getBaseUrl(provider, currentDomain)}
      allowsInlineMediaPlayback={inlinePlay}
      disableVerticalScroll
      reloadsInForeground={reloadsInForeground}
      onMessage={receive}
      onNavigationStateChange={({ isLoading }) => !isLoading && onLoad?.()}
    />
  );
};
