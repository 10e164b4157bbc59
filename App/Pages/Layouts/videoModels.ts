import { VIMEO_REGEX, WISTIA_REGEX, YOUTUBE_REGEX } from 'App/Utils/Urls/Regexes';
import { getVimeoVideoId, getWistiaVideoId, getYoutubeVideoId } from 'App/Utils/Urls/UrlHelpers';

/** Who plays a video; "custom" is the browser's own player. */
export type VideoProvider = 'youtube' | 'wistia' | 'vimeo' | 'custom';

export interface VideoLayoutModel {
  id: string;
  provider: VideoProvider;
  /** The provider's name for the video, or its address for the browser's own player. */
  sourceVideoId: string;
  /** The video's own size, for its proportions. */
  width?: number | undefined;
  height?: number | undefined;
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

const readSource = (source: string): Pick<VideoLayoutModel, 'provider' | 'sourceVideoId'> | undefined => {
  if (YOUTUBE_REGEX.test(source)) return { provider: 'youtube', sourceVideoId: getYoutubeVideoId(source) ?? '' };
  if (WISTIA_REGEX.test(source)) return { provider: 'wistia', sourceVideoId: getWistiaVideoId(source) ?? '' };
  return VIMEO_REGEX.test(source) ? { provider: 'vimeo', sourceVideoId: getVimeoVideoId(source) ?? '' } : undefined;
};

export const generateVideoLayoutFromEmbedVideoWidgetModel = (
  id: string,
  { source, width, height }: Video,
  baseUrl: string,
): VideoLayoutModel => ({
  id,
  ...(readSource(source) ?? { provider: 'youtube', sourceVideoId: getYoutubeVideoId(source) ?? '' }),
  width,
  height,
  isActivityLayout: false,
  baseUrl,
});

export const generateVideoLayoutFromActivityLayoutWidgetModel = (
  id: string,
  { source, width, height }: Video,
  baseUrl: string,
): VideoLayoutModel => ({
  id,
  ...(readSource(source) ?? { provider: 'custom', sourceVideoId: source }),
  width,
  height,
  isActivityLayout: true,
  baseUrl,
});
