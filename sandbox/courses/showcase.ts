import type { RawEnrollmentField } from 'App/Mappers/Course/answer';

import { everyType, examinations, forTheRoad, handbook, type Outline, stepByStep, unrulyPackages } from './outlines';
import type { CourseKind } from './subjects';

/** How a course differs from the usual one, which is free and open to everybody. */
export interface Terms {
  /** Who decides on an enrolment: an administrator who approves it, or one who alone can make it. */
  policy?: 'moderated' | 'admin';
  price?: number;
  /** Asked on enrolment. */
  fields?: RawEnrollmentField[];
  /** The platform's reason for turning every enrolment down. */
  refusal?: string;
  isCompulsory?: boolean;
  needsSignature?: boolean;
  hasVirtualLab?: boolean;
  /** A plan that the learner may not even look at. */
  isConfidential?: boolean;
  /** A full session has a waiting list. */
  allowsOverbooking?: boolean;
  outline?: Outline[];
}

interface ShowcaseCourse {
  id: number;
  name: string;
  subjectId: number;
  kind?: CourseKind;
  /** Where every learner stands at first; without one, nobody is enrolled. */
  status?: 'subscribed' | 'in_progress' | 'completed';
  terms?: Terms;
}

export const travelFields: RawEnrollmentField[] = [
  { id: 3, type: '1', title: 'First day in the new role', mandatory: '0', sequence: 3 },
  { id: 1, type: '3', title: 'Cost centre', mandatory: '1', sequence: 1 },
  {
    id: 2,
    type: '2',
    title: 'Your site',
    mandatory: '1',
    options: { 11: 'Gothenburg', 12: 'Hamburg', 13: 'Milan', 14: 'Porto' },
    sequence: 2,
  },
  { id: 4, type: '4', title: 'Hopes &amp; worries', mandatory: '0', sequence: 4 },
];

/** Courses with a fixed id, each of which shows one thing: "mivora://course/12" opens the first. */
export const showcase: readonly ShowcaseCourse[] = [
  { id: 12, name: 'Espresso from bean to cup', subjectId: 2, status: 'subscribed', terms: { outline: everyType } },
  {
    id: 13,
    name: 'Your first repair, step by step',
    subjectId: 1,
    status: 'subscribed',
    terms: { outline: stepByStep },
  },
  {
    id: 14,
    name: 'The service handbook: every error code',
    subjectId: 1,
    status: 'in_progress',
    terms: { outline: handbook, isCompulsory: true, hasVirtualLab: true },
  },
  { id: 15, name: 'Hygiene behind the counter', subjectId: 3, status: 'completed' },
  {
    id: 16,
    name: 'Pressure vessels: the rules you sign for',
    subjectId: 12,
    status: 'in_progress',
    terms: { outline: stepByStep, needsSignature: true, isCompulsory: true },
  },
  {
    id: 17,
    name: 'Lessons from other studios',
    subjectId: 2,
    status: 'subscribed',
    terms: { outline: unrulyPackages },
  },
  { id: 18, name: 'Service on the road', subjectId: 1, status: 'subscribed', terms: { outline: forTheRoad } },
  { id: 19, name: 'The barista exams', subjectId: 2, status: 'subscribed', terms: { outline: examinations } },
  { id: 20, name: 'Tea, for a change', subjectId: 10 },
  { id: 21, name: 'Becoming a mentor', subjectId: 5, terms: { fields: travelFields } },
  { id: 22, name: 'Budgets for first-time owners', subjectId: 5, terms: { policy: 'moderated' } },
  { id: 23, name: 'Certified sensory taster', subjectId: 2, terms: { price: 149 } },
  { id: 24, name: 'Board papers: a confidential briefing', subjectId: 12, terms: { policy: 'admin' } },
  {
    id: 25,
    name: 'Roasting at home: the pilot group',
    subjectId: 2,
    terms: { refusal: 'The pilot group is complete. The course opens to everybody in spring.' },
  },
  { id: 30, name: 'Repair café for beginners', subjectId: 1, kind: 'classroom' },
  {
    id: 31,
    name: 'Leading a workshop',
    subjectId: 6,
    kind: 'classroom',
    terms: { policy: 'moderated', fields: travelFields },
  },
  { id: 32, name: 'Meet the new product line', subjectId: 4, kind: 'webinar' },
  { id: 33, name: 'Barista masterclass', subjectId: 2, kind: 'classroom', status: 'in_progress' },
  { id: 34, name: 'Ask the engineers', subjectId: 1, kind: 'webinar', status: 'subscribed' },
  { id: 35, name: 'Latte art for everybody', subjectId: 2, kind: 'classroom', terms: { allowsOverbooking: true } },
  { id: 36, name: 'A week on a coffee farm', subjectId: 10, kind: 'classroom' },
  { id: 37, name: 'Service across borders', subjectId: 1, kind: 'classroom', status: 'subscribed' },
  { id: 38, name: 'A night at the roastery', subjectId: 2, kind: 'classroom', status: 'subscribed' },
  { id: 39, name: 'Coffee at ten: tasting with colleagues', subjectId: 2, kind: 'webinar', status: 'in_progress' },
  { id: 40, name: 'Welcome to Tidewell: meet the founders', subjectId: 6, kind: 'webinar' },
];
