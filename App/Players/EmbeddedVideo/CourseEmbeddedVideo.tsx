import { useLayoutEffect, useState } from 'react';

import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { readServiceVideo } from 'App/Utils/Urls/VideoServices';

import type { CoursePlayerProps } from '../shared/CoursePlayer';
import { createEmbeddedReports } from './embeddedReports';
import { EmbeddedVideoPlayer } from './EmbeddedVideoPlayer';

/** A course's video that one of the three services keeps. */
export const CourseEmbeddedVideo = ({
  item,
  launchParams,
  trackLo,
  title,
  onClose,
  headerActions,
}: CoursePlayerProps) => {
  const currentDomain = useAppSelector((state) => AppConfigReducerSelectors.getSlice(state).aliasDomain);
  const [{ onPlayback, onLeave }] = useState(() => createEmbeddedReports(trackLo));
  useLayoutEffect(() => onLeave, [onLeave]);
  return (
    <EmbeddedVideoPlayer
      {...readServiceVideo(item.type, launchParams?.originalUrl)}
      title={title}
      onClose={onClose}
      headerActions={headerActions}
      initialBookmarks={launchParams?.bookmark}
      currentDomain={currentDomain ?? undefined}
      onPlayback={onPlayback}
    />
  );
};
