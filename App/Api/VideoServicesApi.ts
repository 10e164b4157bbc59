import { toOptionalNumber } from 'App/Mappers/answerFields';
import { getVideoService, type VideoService } from 'App/Utils/Urls/VideoServices';

import { getHttpClient } from './HttpClient';

/** 0 for what the service doesn't tell. */
export interface VideoDimensions {
  width: number;
  height: number;
}

/** Company networks often swallow these requests, and the video waits for no more than its proportions. */
const TIMEOUT_MS = 7000;

const lookups: Record<VideoService, { path: string; toPage: (idVideo: string) => string }> = {
  youtube: { path: '/embed', toPage: (id) => `https://www.youtube.com/watch?v=${id}` },
  // The page of an unlisted video has its hash in the path.
  vimeo: { path: '/oembed.json', toPage: (id) => `https://vimeo.com/${id.replace('?h=', '/')}` },
  wistia: { path: '/oembed', toPage: (id) => `https://home.wistia.com/medias/${id}` },
};

export const getVideoDimensions = async ({
  videoType,
  idVideo,
}: {
  videoType: VideoService;
  idVideo: string;
}): Promise<VideoDimensions> => {
  const { path, toPage } = lookups[videoType];
  const { data } = await getHttpClient({ baseUrl: getVideoService(videoType).oEmbed }).get(path, {
    params: { url: toPage(idVideo) },
    timeout: TIMEOUT_MS,
  });
  return { width: toOptionalNumber(data?.width) ?? 0, height: toOptionalNumber(data?.height) ?? 0 };
};
