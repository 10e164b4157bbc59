import type { RawOpenGraphTag } from 'App/Mappers/Contribute/answer';

import { Refusal } from '../answers';
import type { Platform } from '../data';
import { media } from '../media/library';
import { signedIn } from '../routing';

const INVALID_LINK = 1009;

/** The sandbox asks no outside page: it knows a link by its host. */
const describe = ({ hostname }: URL, platform: Platform): RawOpenGraphTag => {
  const { poster, pictures } = media(platform);
  if (/youtube\.com$|youtu\.be$|vimeo\.com$|wistia\.com$|wi\.st$/.test(hostname)) {
    return {
      title: 'Dose &amp; yield: one espresso from the grinder to the cup, in real time',
      description: '18 grams in, 36 grams out, 27 seconds. Filmed at the showroom bar before we opened.',
      image: poster,
    };
  }
  if (hostname === 'docs.google.com') return { title: 'Tasting notes', description: null, image: null };
  return {
    title: 'Why the water matters more than the beans',
    description: 'Hardness, filters and taste: what ten cafés found when they changed nothing but their water.',
    image: pictures.beans,
  };
};

export const linkPreviewRoutes = [
  signedIn.get('/share/v1/link/meta', ({ query, platform }): { data: RawOpenGraphTag } => {
    const link = query.get('url') ?? '';
    const address = /^https?:\/\//.test(link) ? link : `https://${link}`;
    const url = URL.canParse(address) ? new URL(address) : undefined;
    if (!url?.hostname.includes('.')) throw new Refusal(400, 'Link is not a valid url!', INVALID_LINK);
    return { data: describe(url, platform) };
  }),
];
