import type { Offer } from '../courses/catalogue';
import { coursesData } from '../courses/data';
import { type CourseKind, subjects } from '../courses/subjects';
import { defineData, type ReadData } from '../data';

export const catalogsData = defineData(() => ({
  /** Without catalogues of their own, learners see the general one. */
  areAssigned: true,
}));

const departments = [
  { id: 1, name: 'Machines and workshop', subjectIds: [1, 3, 7] },
  { id: 2, name: 'Coffee and customers', subjectIds: [2, 4, 9, 10] },
  { id: 3, name: 'Working at Tidewell', subjectIds: [5, 6, 8, 11, 12] },
];

/** A plan stands where its first course does. */
const getSubjectId = (data: ReadData, { subject, courseIds }: Offer) =>
  (subject ?? data(coursesData).catalogue.find(({ id }) => id === courseIds[0])?.subject)?.id ?? 11;

const holdsSubjects = (subjectIds: number[]) => (data: ReadData, offer: Offer) =>
  subjectIds.includes(getSubjectId(data, offer));

export interface Catalog {
  id: number;
  name: string;
  holds: (data: ReadData, offer: Offer) => boolean;
}

export const catalogs: readonly Catalog[] = [
  { id: 4, name: 'New this season', holds: (_, { start }) => start === 'unenrolled' },
  ...departments.map(({ id, name, subjectIds }): Catalog => ({
    id,
    name,
    holds: holdsSubjects(subjectIds),
  })),
];

/** What these catalogues offer, each thing once. */
export const getOffers = (data: ReadData, among: readonly Catalog[]): Offer[] =>
  data(coursesData).catalogue.filter(
    (offer) => !offer.isImported && !offer.terms.isConfidential && among.some(({ holds }) => holds(data, offer)),
  );

export interface Category {
  id: number;
  title: string;
  parentId?: number;
  holds: Catalog['holds'];
}

const ROOT_ID = 1;
const formats: [CourseKind, string][] = [
  ['elearning', 'At your own pace'],
  ['classroom', 'In the classroom'],
  ['webinar', 'Live online'],
];

const toSubjectCategories = (subjectId: number, parentId: number): Category[] => {
  const id = 100 + subjectId;
  const holds = holdsSubjects([subjectId]);
  return [
    { id, title: subjects.find((subject) => subject.id === subjectId)?.name ?? '', parentId, holds },
    ...formats.map(([kind, title], place): Category => ({
      id: id * 10 + place,
      title,
      parentId: id,
      holds: (data, offer) => offer.kind === kind && holds(data, offer),
    })),
  ];
};

export const rootCategory: Category = { id: ROOT_ID, title: 'All categories', holds: () => true };

/** Departments, their subjects, and the ways to learn each. */
export const categories: readonly Category[] = [
  rootCategory,
  ...departments.map(({ id, name, subjectIds }): Category => ({
    id: 10 + id,
    title: name,
    parentId: ROOT_ID,
    holds: holdsSubjects(subjectIds),
  })),
  ...departments.flatMap(({ id, subjectIds }) =>
    subjectIds.flatMap((subjectId) => toSubjectCategories(subjectId, 10 + id)),
  ),
];
