import type { RawCoursesAndLP } from 'App/Mappers/MyCourses/answer';

import { getChoices } from '../queries';
import type { Enrolment } from './enrolments';

type Test = (enrolment: Enrolment) => boolean;

const progress: Record<string, string> = { completed: 'completed', in_progress: 'in_progress' };
export const getProgress = ({ item }: Enrolment) => progress[item.status ?? ''] ?? 'not_started';
const getChannel = ({ offer }: Enrolment) => String(offer.subject?.id ?? 0);

const isDue = ({ item }: Enrolment, deadline: string) =>
  deadline === 'no_deadline' ? !item.course_end_date : !!item.course_end_date && item.course_end_date <= deadline;

const getTests = (query: URLSearchParams, all: readonly Enrolment[]): Test[] => {
  const tests: Test[] = [];
  const addChoice = (name: string, read: (enrolment: Enrolment) => string) => {
    const choices = getChoices(query, name);
    if (choices.length) tests.push((enrolment) => choices.includes(read(enrolment)));
  };
  const add = (name: string, makeTest: (value: string) => Test) => {
    const value = query.get(name);
    if (value) tests.push(makeTest(value));
  };
  addChoice('type', ({ offer }) => offer.kind);
  addChoice('status', getProgress);
  addChoice('channel', getChannel);
  addChoice('language', ({ offer }) => offer.language);
  add(
    'is_paid',
    (isPaid) =>
      ({ offer }) =>
        Boolean(offer.terms.price) === (isPaid === '1'),
  );
  add('status[]', (status) => (enrolment) => getProgress(enrolment) === status);
  add('deadline', (deadline) => (enrolment) => isDue(enrolment, deadline));
  add(
    'rating',
    (rating) =>
      ({ offer }) =>
        offer.rating >= Number(rating),
  );
  add(
    'search_text',
    (text) =>
      ({ offer }) =>
        `${offer.name} ${offer.code}`.toLowerCase().includes(text.toLowerCase()),
  );
  add(
    'with_visibility',
    (word) =>
      ({ item }) =>
        word === 'both' || !!item.hidden === (word === 'hidden'),
  );
  add('exclude_courses_in_lp', () => {
    const planned = new Set(all.flatMap(({ offer }) => offer.courseIds));
    return ({ offer }) => !planned.has(offer.id);
  });
  return tests;
};

const orders: Record<string, (one: Enrolment, other: Enrolment) => number> = {
  alpha: (one, other) => one.offer.name.localeCompare(other.offer.name),
  code: (one, other) => one.offer.code.localeCompare(other.offer.code),
  enrolled_date: (one, other) => one.enrolledAt - other.enrolledAt,
};

/** What the platform shows a learner of her courses. It leaves their duration to the client. */
export const listEnrolments = (all: readonly Enrolment[], query: URLSearchParams): RawCoursesAndLP => {
  const tests = getTests(query, all);
  const [, attribute = '', direction] = /^(.*)_(asc|desc)$/.exec(query.get('sort_by') ?? '') ?? [];
  const found = all
    .filter((enrolment) => tests.every((test) => test(enrolment)))
    .toSorted(orders[attribute] ?? orders.enrolled_date);
  if (direction !== 'asc') found.reverse();
  const pageSize = Number(query.get('page_size')) || 20;
  return {
    data: {
      items: found.slice(0, pageSize).map(({ item }) => item),
      total_count: found.length,
      has_more_data: found.length > pageSize,
    },
  };
};
