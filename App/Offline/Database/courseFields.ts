import type { CourseExtended } from 'App/Mappers/Course/records';

/** What the platform tells all its learners of a course alike. */
export const sharedCourseFields = [
  '_type',
  'courseId',
  'marketplaceId',
  'type',
  'name',
  'description',
  'descriptionHTML',
  'language',
  'backgroundImage',
  'tags',
  'instructors',
  'additionalFields',
  'learningPlans',
  'ratingOption',
  'currentRating',
  'enrollmentPolicy',
  'price',
  'affiliatePrice',
  'onSale',
  'hasESignatureEnabled',
  'esignatureTitle',
  'esignatureDescription',
  'sessions',
  'availableSeats',
  'allowOverbooking',
  'canSessionSelfUnenroll',
  'canSessionChange',
] as const satisfies (keyof CourseExtended)[];

/** What it tells each of them. */
export const ownCourseFields = [
  'status',
  'completionDate',
  'isRating',
  'lpEnterStatus',
  'canEnter',
  'canEnterReason',
  'enrolled',
  'canSelfUnenroll',
  'inSoftDeadline',
  'courseDateStart',
  'courseDateEnd',
  'enrollmentDateStart',
  'enrollmentDateEnd',
  'deadline',
  'esignatureStatus',
] as const satisfies (keyof CourseExtended)[];

export type SharedCourseFields = Pick<CourseExtended, (typeof sharedCourseFields)[number]>;
export type OwnCourseFields = Pick<CourseExtended, (typeof ownCourseFields)[number]>;

export const pickFields = <Name extends keyof CourseExtended>(
  course: Pick<CourseExtended, Name>,
  names: readonly Name[],
): Pick<CourseExtended, Name> =>
  Object.fromEntries(names.map((name) => [name, course[name]])) as Pick<CourseExtended, Name>;
