import type { RawCatalogItem } from 'App/Mappers/Catalogs/answer';

import { languageNames, type Offer } from '../courses/catalogue';
import { findEnrolment, type Learner } from '../courses/data';
import { isWaiting } from '../courses/progress';
import { getChoices } from '../queries';
import type { SignedInCall } from '../routing';
import { categories } from './data';

const POLICIES = { admin: '0', moderated: '1', free: '2' };

export const toCatalogItemAnswer = (learner: Learner, offer: Offer): RawCatalogItem => {
  const { id, kind, terms } = offer;
  const enrolment = findEnrolment(learner, id);
  const waits = enrolment !== undefined && isWaiting(enrolment);
  return {
    item_id: id,
    item_type: kind === 'learning_plan' ? 'learning_plan' : 'learning_course_type',
    item_name: offer.name,
    item_description: `<p>${offer.subject?.name ?? `${offer.courseIds.length} courses`}</p>`,
    item_language: offer.language,
    item_language_label: languageNames[offer.language],
    item_rating: offer.rating,
    item_rating_option: 'only_enrolled',
    item_can_enroll: POLICIES[terms.policy ?? 'free'],
    item_thumbnail: offer.picture ?? '',
    item_price: String(terms.price ?? 0),
    course_type: kind,
    is_new: offer.start === 'unenrolled' && id % 3 === 1,
    is_user_enrolled: enrolment && !waits ? '1' : '0',
    waiting: waits ? '1' : '0',
    access_status: terms.policy === 'admin' && !enrolment ? 2 : 1,
    price_status: terms.price ? 2 : 1,
  };
};

const orders: Record<string, (one: Offer, other: Offer) => number> = {
  id: (one, other) => one.id - other.id,
  code: (one, other) => one.code.localeCompare(other.code),
  name: (one, other) => one.name.localeCompare(other.name) || one.id - other.id,
};

const allows = (choices: string[], value: string) => choices.length === 0 || choices.includes(value);

/** The offers that the query asks for, in its order. */
export const findOffers = ({ query, data }: SignedInCall, all: readonly Offer[]): Offer[] => {
  const [types, languages] = [getChoices(query, 'type'), getChoices(query, 'language')];
  const text = query.get('search_text')?.toLowerCase() ?? '';
  const categoryId = query.get('category_id');
  const category = categories.find(({ id }) => String(id) === categoryId);
  const found = all
    .filter(
      (offer) =>
        allows(types, offer.kind) &&
        allows(query.getAll('type[]'), offer.kind) &&
        allows(languages, offer.language) &&
        allows(query.getAll('is_paid'), offer.terms.price ? '1' : '0') &&
        `${offer.name} ${offer.code}`.toLowerCase().includes(text) &&
        (categoryId === null || category?.holds(data, offer)),
    )
    .toSorted(orders[query.get('sort_attr')?.replace(/^item_/, '') ?? ''] ?? orders.name);
  return query.get('sort_dir') === 'desc' ? found.toReversed() : found;
};
