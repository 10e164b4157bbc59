/*
 * Covers the exchange around an enrolment: the questions to ask beforehand, the outcome, the
 * reason for a refusal, and the request that imports a marketplace course for a learner. The
 * mappers are pure and independent of one another. The outcome carries `errors` through untouched,
 * so that `getRefusalReason` can search them later.
 */
import { getOwn } from 'App/Utils/Basics/getOwn';
import { LIL_ID, VirtualCatalogId } from 'App/Utils/Constants/catalogs';

import { toFlag, toList, toNumber, toOptionalNumber, toText, toUnescapedText } from '../answerFields';
import type { RawEnrollment, RawEnrollmentFields, RawImportRequest } from './answer';
import type { AdditionalEnrollmentFields, EnrollCourseResponse } from './records';

export const toAdditionalEnrollmentFields = (raw: RawEnrollmentFields): AdditionalEnrollmentFields => ({
  items: toList(raw.items).map((field) => ({
    id: toText(field.id),
    type: toText(field.type),
    title: toUnescapedText(field.title),
    mandatory: toFlag(field.mandatory),
    options: Object.entries(field.options || {}).map(([key, value]) => ({ key, value: toUnescapedText(value) })),
    sequence: toNumber(field.sequence),
  })),
});

export const toEnrollCourseResponse = ({ enrolled, errors }: RawEnrollment): EnrollCourseResponse => {
  // An empty or absent list leaves `first` undefined, and with it `enrolled`, which callers read
  // as a refusal.
  const [first] = toList(enrolled);
  return {
    enrolled: first && {
      userId: toText(first.id_user),
      courseId: toText(first.id_course),
      waiting: toFlag(first.waiting),
    },
    errors,
  };
};

/** The platform's reason for a refusal: the first text of `errors`, which come as a list or by their codes. */
export const getRefusalReason = (errors: unknown): string | undefined => {
  // An empty text becomes undefined, so the search goes on to the next one.
  if (typeof errors === 'string') return errors || undefined;
  if (typeof errors !== 'object' || errors === null) return undefined;
  // Searches depth first, in the order of the values: { full: ['', 'Full'] } skips the empty text
  // and yields "Full". Numbers and booleans count as no reason.
  return Object.values(errors).map(getRefusalReason).find(Boolean);
};

export interface MarketplaceImport {
  courseId: string;
  userId: string;
  title: string;
  description: string;
  thumbnail: string;
  /** "GO1" or "LIL". */
  providerId: string;
}

/**
 * LIL course ids stay text, while others are sent as numbers: "123" becomes 123 for GO1.
 */
export const toVirtualEnrollRequest = ({
  courseId,
  userId,
  providerId,
  ...texts
}: MarketplaceImport): RawImportRequest => ({
  courses: [
    {
      course_id: providerId === LIL_ID ? courseId : Number.parseInt(courseId, 10),
      ...texts,
      user_ids: [Number.parseInt(userId, 10)],
      // The platform demands these two, and takes the real ones from the marketplace.
      url: 'nonEmptyString',
      language: 'English',
    },
  ],
  provider_id: toOptionalNumber(getOwn(VirtualCatalogId, providerId)) ?? '',
});
