import { LayoutMetrics } from 'App/Theme/Metrics';
import { findVideoService, readServiceVideo, type VideoService } from 'App/Utils/Urls/VideoServices';

/** Who plays a video; "custom" is the browser's own player. */
export type VideoProvider = VideoService | 'custom';

export interface VideoLayoutModel {
  provider: VideoProvider;
  /** The provider's name for the video, or its address for the browser's own player. */
  sourceVideoId: string;
  /** The video's own size, for its proportions. */
  width?: number | undefined;
  height?: number | undefined;
  /** Shows before a plain file plays. */
  previewUrl?: string | undefined;
  /** Inside an activity card, which is narrower. */
  isActivityLayout: boolean;
  /** The site that the player's page is loaded for. */
  baseUrl: string;
}

interface Video {
  source: string;
  width?: number | undefined;
  height?: number | undefined;
}

const readSource = (source: string) => {
  const { itemType, videoId = '' } = readServiceVideo(findVideoService(source), source);
  return { provider: itemType, sourceVideoId: videoId };
};

/** The room that a video takes in a window this wide: 4:3 when its size could not be had, none before it is known. */
export const getVideoBox = ({ width, height, isActivityLayout }: VideoLayoutModel, windowWidth: number) => {
  if (width === undefined && height === undefined) return undefined;
  const margins = isActivityLayout ? 2 * LayoutMetrics.MARGIN_HORIZONTAL : 0;
  const boxWidth = Math.min(LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH, windowWidth) - margins;
  return { width: boxWidth, height: width && height ? (height * boxWidth) / width : 0.75 * boxWidth };
};

export const generateVideoLayoutFromEmbedVideoWidgetModel = (
  { source, width, height }: Video,
  baseUrl: string,
): VideoLayoutModel & { provider: VideoService } => ({
  ...readSource(source),
  width,
  height,
  isActivityLayout: false,
  baseUrl,
});

export const generateVideoLayoutFromActivityLayoutWidgetModel = (
  { source, width, height, previewUrl }: Video & Pick<VideoLayoutModel, 'previewUrl'>,
  baseUrl: string,
): VideoLayoutModel => ({
  ...(findVideoService(source) ? readSource(source) : { provider: 'custom', sourceVideoId: source }),
  previewUrl,
  width,
  height,
  isActivityLayout: true,
  baseUrl,
});
