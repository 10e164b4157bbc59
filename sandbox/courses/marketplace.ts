import type { RawImportRequest, RawMarketplaceCourse } from 'App/Mappers/Course/answer';

import { Refusal } from '../answers';
import { defineData, type ReadData } from '../data';
import { type SignedInCall, signedIn } from '../routing';
import { createCourse, pick } from './catalogue';
import { coursesData } from './data';
import { subjects } from './subjects';

export const PROVIDERS = { GO1: 6, LIL: 5 };
const FIRST_IMPORTED_COURSE = 2001;

/** A course of an outside provider. */
export interface MarketplaceOffer {
  provider: keyof typeof PROVIDERS;
  id: string;
  title: string;
  subjectId: number;
  tags: string[];
  picture: string;
  /** The platform's own course, once somebody has imported it. */
  importedId?: number;
}

type Line = [provider: MarketplaceOffer['provider'], id: string, title: string, subjectId: number, tags: string[]];

// oxfmt-ignore
const topics: [name: string, subjectId: number][] = [
  ['Negotiating', 4], ['Giving feedback', 5], ['Public speaking', 6], ['Stock keeping', 7], ['Data analysis', 8],
  ['Business English', 9], ['Saving energy', 11], ['Risk management', 12], ['Coaching', 5], ['Cold calling', 4],
  ['Remote work', 6], ['First aid', 3], ['Food safety', 3], ['Photography', 10], ['Electronics', 1],
];
const series = {
  GO1: ['*: the essentials', '* in ten minutes a day', '* for team leads', '*: cases from real life'],
  LIL: ['* for beginners', '*: the next step', '*: tips from the experts', '* on a small budget'],
};

const createSeries = (provider: Line[0], toId: (place: number) => string): Line[] =>
  series[provider].flatMap((pattern, row) =>
    topics.map(([topic, subjectId], column): Line => {
      return [provider, toId(row * topics.length + column), pattern.replace('*', topic), subjectId, [topic]];
    }),
  );

const offers: Line[] = [
  ['GO1', '1000101', 'Project management in a week', 5, ['Planning', 'Time &amp; budget']],
  ['GO1', '1000102', 'Customer service that people talk about', 4, ['Service', 'Communication']],
  ['GO1', '1000103', 'Lean thinking on the shop floor', 7, ['Production', 'Quality']],
  ['LIL', 'lynda-201', 'Spreadsheets beyond the basics', 8, ['Data', 'Office']],
  ['LIL', 'lynda-202', 'Writing for busy readers', 6, ['Writing']],
  ...createSeries('GO1', (place) => String(1000201 + place)),
  ...createSeries('LIL', (place) => `lynda-${301 + place}`),
];

const marketplaceData = defineData(({ address }) => ({
  offers: offers.map(([provider, id, title, subjectId, tags], index): MarketplaceOffer => ({
    provider,
    id,
    title,
    subjectId,
    tags,
    picture: `${address}/pictures/covers/${pick(subjects, subjectId - 1).motif}-${(index + 3) % 40}.svg`,
  })),
}));

export const getProviderOffers = (data: ReadData, providerId: unknown): MarketplaceOffer[] =>
  data(marketplaceData).offers.filter(({ provider }) => PROVIDERS[provider] === Number(providerId));

const findOffer = (data: ReadData, providerId: unknown, id: unknown): MarketplaceOffer => {
  const found = getProviderOffers(data, providerId).find((offer) => offer.id === String(id));
  if (!found) throw new Refusal(404, 'The marketplace does not offer this course');
  return found;
};

const toAnswer = ({ provider, id, title, tags, picture }: MarketplaceOffer): RawMarketplaceCourse => ({
  ...(provider === 'GO1' ? { id: Number(id), image: picture } : { course_id: id, thumbnail: picture }),
  uidCourse: id,
  title,
  description: `<p><strong>${title}</strong> comes from one of our content partners: short lessons, with an exercise after each.</p>`,
  language: ['English'],
  pricing: { price: 0 },
  tags,
});

/** Its endpoint also searches, and so stands with the catalogues' routes. */
export const getProviderCourse = ({ data, query }: SignedInCall) => ({
  data: { course_data: [toAnswer(findOffer(data, query.get('provider_id'), query.get('course_id')))] },
});

export const marketplaceRoutes = [
  signedIn.get('/marketplace/v1/go1/course/:id', ({ data, params }) => ({
    data: toAnswer(findOffer(data, PROVIDERS.GO1, params.id)),
  })),
  signedIn.post<Partial<RawImportRequest>>('/marketplace/v1/providers/course', ({ body, data, platform }) => {
    const { catalogue } = data(coursesData);
    const coursesIds = (body.courses ?? []).map(({ course_id: id, title, thumbnail }) => {
      const offer = findOffer(data, body.provider_id, id);
      if (!offer.importedId) {
        offer.importedId = FIRST_IMPORTED_COURSE + catalogue.filter(({ isImported }) => isImported).length;
        const course = createCourse(
          offer.importedId,
          title,
          'elearning',
          pick(subjects, offer.subjectId - 1),
          platform,
        );
        catalogue.push({ ...course, picture: thumbnail, rating: 0, isImported: true });
      }
      return offer.importedId;
    });
    return { data: { coursesIds } };
  }),
];
