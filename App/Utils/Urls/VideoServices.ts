import { BuildSettings } from 'App/Platform/BuildSettings';

import { VIMEO_REGEX, WISTIA_REGEX, YOUTUBE_REGEX } from './Regexes';
import { getUrlParamValue } from './UrlHelpers';

export type VideoService = 'youtube' | 'vimeo' | 'wistia';

interface Addresses {
  /** Of the embedded player and of the script that steers it. */
  player: string;
  /** Of the oEmbed answers, which tell a video's size. */
  oEmbed: string;
}

const publicAddresses: Record<VideoService, Addresses> = {
  youtube: { player: 'https://www.youtube.com', oEmbed: 'https://noembed.com' },
  vimeo: { player: 'https://player.vimeo.com', oEmbed: 'https://vimeo.com/api' },
  wistia: { player: 'https://fast.wistia.net', oEmbed: 'https://fast.wistia.com' },
};

/** Where a service answers, without a slash at the end. An edition may name one server that stands in for all three. */
export const getVideoService = (service: VideoService): Addresses => {
  const standIn = BuildSettings.VIDEO_SERVICES_URL && `${BuildSettings.VIDEO_SERVICES_URL}/${service}`;
  return standIn ? { player: standIn, oEmbed: standIn } : publicAddresses[service];
};

// Links to videos

const getYoutubeVideoId = (url: string): string | undefined =>
  /youtu\.be\/([\w-]+)/i.exec(url)?.[1] ??
  /youtube(?:-nocookie)?\.com\/(?:embed|v|shorts|live|watch)\/([\w-]+)/i.exec(url)?.[1] ??
  /youtube\.com\/[^#]*[?&]v=([\w-]+)/i.exec(url)?.[1];

/** An unlisted video needs the hash in its link too: "123?h=abc". */
const getVimeoVideoId = (url: string): string | undefined => {
  const match = /vimeo\.com\/(?:[^?#]*\/)?(\d+)(?:\/([\da-f]+))?(?=[/?#]|$)/i.exec(url);
  if (!match?.[1]) return undefined;
  const hash = getUrlParamValue(url, 'h') || match[2];
  return hash ? `${match[1]}?h=${hash}` : match[1];
};

const getWistiaVideoId = (url: string): string | undefined =>
  /(?:wistia\.(?:com|net)|wi\.st)\/(?:medias|embed(?:\/(?:iframe|medias))?)\/(\w+)/i.exec(url)?.[1];

const idReaders = { youtube: getYoutubeVideoId, wistia: getWistiaVideoId, vimeo: getVimeoVideoId };

export const findVideoService = (link: string): VideoService | undefined => {
  if (YOUTUBE_REGEX.test(link)) return 'youtube';
  if (WISTIA_REGEX.test(link)) return 'wistia';
  return VIMEO_REGEX.test(link) ? 'vimeo' : undefined;
};

/** The video that a link names at the service of this type; every other type counts as YouTube. */
export const readServiceVideo = (type: string | undefined, link = '') => {
  const itemType: VideoService = type === 'vimeo' || type === 'wistia' ? type : 'youtube';
  return { itemType, videoId: idReaders[itemType](link) };
};
