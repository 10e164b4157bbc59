import type { RawCatalogItem, RawVirtualPage } from 'App/Mappers/Catalogs/answer';

import { Refusal } from '../answers';
import { scatter } from '../courses/catalogue';
import { findEnrolment, type Learner } from '../courses/data';
import { getProviderOffers, type MarketplaceOffer, PROVIDERS } from '../courses/marketplace';
import type { SignedInCall } from '../routing';

/** Once imported, a course goes by the platform's own id. */
export const toProviderItemAnswer = (learner: Learner, offer: MarketplaceOffer): RawCatalogItem => {
  const { id, importedId, provider, title, tags, picture } = offer;
  return {
    course_id: importedId ?? (provider === 'GO1' ? Number(id) : id),
    title,
    description: `<p>${tags.join(', ')}</p>`,
    language: ['English'],
    thumbnail: picture,
    virtual: importedId === undefined,
    provider_id: PROVIDERS[provider],
    is_user_enrolled: importedId && findEnrolment(learner, importedId) ? 1 : 0,
  };
};

type Order = (one: MarketplaceOffer, other: MarketplaceOffer) => number;

const getNumber = ({ id }: MarketplaceOffer) => Number(id.replace(/\D/g, ''));
const byAge: Order = (one, other) => getNumber(one) - getNumber(other);
const byLearners: Order = (one, other) => scatter(getNumber(one)) - scatter(getNumber(other));
const byFit: Order = (one, other) => other.title.length - one.title.length;

/** Ascending. Each provider has words of its own. */
const orders: Record<number, Record<string, Order>> = {
  [PROVIDERS.GO1]: {
    popularity: byLearners,
    title: (one, other) => one.title.localeCompare(other.title),
    created: byAge,
    relevance: byFit,
  },
  [PROVIDERS.LIL]: { POPULARITY: byLearners, RECENCY: byAge, RELEVANCE: byFit },
};

export const searchProvider = (call: SignedInCall): RawVirtualPage => {
  const { query, data } = call;
  const providerId = Number(query.get('provider_id'));
  const order = orders[providerId]?.[query.get('additional_data[sort_by]') ?? ''];
  if (!order) throw new Refusal(400, 'The provider cannot sort its courses that way');
  const text = query.get('query')?.toLowerCase() ?? '';
  const found = getProviderOffers(data, providerId)
    .filter(({ title }) => title.toLowerCase().includes(text))
    .toSorted(order);
  if (query.get('additional_data[sort_direction]') !== 'asc') found.reverse();
  const start = Number(query.get('start_from'));
  const page = found.slice(start, start + Number(query.get('load_size')));
  return { data: { course_data: page.map((offer) => toProviderItemAnswer(call, offer)), total_count: found.length } };
};
