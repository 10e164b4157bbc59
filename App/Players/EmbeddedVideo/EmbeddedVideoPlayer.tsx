import { useRef, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';

import { ScreenMetrics } from 'App/Theme/Metrics';
import type { VideoService } from 'App/Utils/Urls/VideoServices';

import { type MediaChrome, MediaFrame } from '../shared/MediaFrame';
import { PlayerFailure } from '../shared/PlayerNotice';
import { type PageMessage, VideoPage, type VideoPageHandle } from './VideoPage';

interface EmbeddedVideoPlayerProps extends MediaChrome {
  itemType: VideoService;
  videoId: string | undefined;
  /** Seconds; read once. */
  initialBookmarks?: number;
  currentDomain?: string;
  onPlayback?: (message: PageMessage) => void;
}

/** In a high frame YouTube would spread its controls far from the picture. */
const getPlayerSize = (service: VideoService, { width, height }: LayoutRectangle) => ({
  width,
  height: service === 'youtube' && height > width ? (width * 3) / 4 - 60 : height,
});

/** A video of YouTube, Vimeo or Wistia on a screen of its own. The toolbar shows while it doesn't play. */
export const EmbeddedVideoPlayer = ({
  itemType,
  videoId,
  initialBookmarks = 0,
  currentDomain,
  onPlayback,
  ...chrome
}: EmbeddedVideoPlayerProps) => {
  const page = useRef<VideoPageHandle>(null);
  const room = useRef<LayoutRectangle>(undefined);
  const reached = useRef(initialBookmarks);
  // A page loads anew when its text changes, so what goes into it stays as it was until another try.
  const [visit, setVisit] = useState({ title: chrome.title, start: initialBookmarks, hasFailed: false });
  const [paused, setPaused] = useState(true);

  const tellSize = () =>
    room.current &&
    page.current?.postWebViewMessage({ type: 'SET_SIZE', payload: getPlayerSize(itemType, room.current) });
  const follow = (message: PageMessage) => {
    if (message.type === 'PLAYING') setPaused(false);
    else if (message.type === 'PAUSED' || message.type === 'ENDED') setPaused(true);
    else if (message.type === 'MOVED') reached.current = message.seconds;
    onPlayback?.(message);
  };
  const fail = () => {
    setPaused(true);
    setVisit({ ...visit, start: reached.current, hasFailed: true });
  };

  return (
    <MediaFrame {...chrome} showsToolbar={paused}>
      <View
        style={styles.room}
        onLayout={({ nativeEvent }) => {
          room.current = nativeEvent.layout;
          tellSize();
        }}
      >
        {videoId && !visit.hasFailed ? (
          <VideoPage
            ref={page}
            provider={itemType}
            videoId={videoId}
            title={visit.title}
            initialBookmarks={visit.start}
            currentDomain={currentDomain}
            inlinePlay={false}
            onLoad={tellSize}
            onMessage={follow}
            onFail={fail}
          />
        ) : (
          <PlayerFailure onTryAgain={videoId ? () => setVisit({ ...visit, hasFailed: false }) : undefined} />
        )}
      </View>
    </MediaFrame>
  );
};

// The services have controls along their upper edge, which the toolbar must not cover.
const styles = StyleSheet.create({ room: { flex: 1, marginTop: ScreenMetrics.NAVIGATION_BAR_HEIGHT } });
