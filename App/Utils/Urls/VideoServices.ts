import { BuildSettings } from 'App/Platform/BuildSettings';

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
