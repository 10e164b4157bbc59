import { useLayoutEffect, useState } from 'react';

import { toStoredUri } from 'App/Offline/Database/DbMappers';

import type { CoursePlayerProps } from '../shared/CoursePlayer';
import { getBookmark } from '../shared/mediaRules';
import { useFreshAddresses } from '../shared/useFreshAddresses';
import { getSeekModeOffline } from './playback';
import { VideoPlayer } from './VideoPlayer';
import { createVideoReports } from './videoReports';

const getMedia = ({ item, launchParams }: CoursePlayerProps) => {
  const stored = item.currentResourceItem?.metadata;
  if (stored) {
    return {
      source: stored.mp4Url && toStoredUri(stored.mp4Url),
      slideEnabled: getSeekModeOffline(stored.seekMode, item.status),
    };
  }
  const { hlsUrl, mp4Url, isSeekable, subtitles } = launchParams ?? {};
  return { source: hlsUrl || mp4Url, slideEnabled: isSeekable ?? true, captions: subtitles && { uri: subtitles.src } };
};

/** A course's video, from the platform or from the device. */
export const CourseVideo = (props: CoursePlayerProps) => {
  const { item, launchParams, title, onClose, headerActions } = props;
  const [{ onLeave, ...reports }] = useState(() => createVideoReports(props));
  // Before the host's own effects end, which forget the course's objects.
  useLayoutEffect(() => onLeave, [onLeave]);
  return (
    <VideoPlayer
      {...getMedia(props)}
      {...reports}
      title={title}
      onClose={onClose}
      headerActions={headerActions}
      bookmark={getBookmark(item, launchParams)}
      description={item.info}
      thumbnail={item.thumbnail}
      prepareTry={useFreshAddresses(item)}
    />
  );
};
