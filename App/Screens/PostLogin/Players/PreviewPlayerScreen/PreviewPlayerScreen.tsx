import type { ComponentType } from 'react';

import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { EmbeddedVideoPlayer } from 'App/Players/EmbeddedVideo/EmbeddedVideoPlayer';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { findVideoService, readServiceVideo } from 'App/Utils/Urls/VideoServices';

import { usePlayerScreen } from '../usePlayerScreen';
import { VideoFileView } from '../VideoFileView';
import { ImagePreview, PdfPreview, PreviewFrame, TextPreview } from './documentPreviews';
import { type Preview, useShareActions } from './useShareActions';

const VideoPreview = (preview: Preview) => (
  <VideoFileView uri={preview.url} homeIcon="arrow-left" actions={useShareActions(preview)} />
);

const EmbeddedVideoPreview = ({ url, title }: Preview) => {
  const close = usePlayerScreen();
  const video = readServiceVideo(findVideoService(url), url);
  if (!video.videoId) return <PreviewFrame title={title} status="failed" />;
  return (
    <Skeleton type="Hidden" safeAreaDisable disableLockOrientation onHomePress={close}>
      <EmbeddedVideoPlayer {...video} title={title} isArrowBack onClose={close} />
    </Skeleton>
  );
};

const previews: Partial<Record<string, ComponentType<Preview>>> = {
  pdf: PdfPreview,
  text: TextPreview,
  image: ImagePreview,
  video: VideoPreview,
  embedded_video: EmbeddedVideoPreview,
};

/** One file or one link to a video, outside any course. Nothing here counts as progress. */
export const PreviewPlayerScreen = ({ route: { params } }: ScreenProps<typeof Screen.PREVIEW_PLAYER>) => {
  const { [params.playerType]: Player = PdfPreview } = previews;
  return <Player key={params.url} {...params} />;
};
