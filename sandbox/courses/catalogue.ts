import type { Platform } from '../data';
import { seasonCourses, seasonPlans, type Start } from './season';
import { showcase, type Terms } from './showcase';
import { type CourseKind, type Plan, plans, type Subject, subjects } from './subjects';

/** A course or a learning plan that the company offers. */
export interface Offer {
  id: number;
  code: string;
  name: string;
  kind: CourseKind | 'learning_plan';
  /** None for learning plans. */
  subject?: Subject;
  language: keyof typeof languageNames;
  seconds: number;
  /** From 1 to 5; 0 while nobody has rated it. */
  rating: number;
  /** Some offers have none. */
  picture?: string;
  /** Of a learning plan. */
  courseIds: number[];
  terms: Terms;
  /** It came from a marketplace. */
  isImported?: boolean;
  /** Of this season's offers. */
  start?: Start;
}

/** As the platform calls them where it gives no codes. */
export const languageNames = { en: 'English', de: 'German', it: 'Italian' };

const FIRST_COURSE = 1001;
const FIRST_PLAN = 301;
const MINUTES: Record<CourseKind, readonly number[]> = {
  elearning: [4, 12, 25, 8, 40, 5, 18, 55],
  classroom: [180, 420, 840],
  webinar: [30, 45, 60],
};
const LONG: Partial<Record<number, string>> = { 180: 'half a day', 420: 'a day', 840: 'two days' };

/** "25 minutes", "half a day" */
export const toTimeNeeded = ({ seconds }: Offer): string => LONG[seconds / 60] ?? `${seconds / 60} minutes`;

const RATINGS = [4.6, 0, 3.9, 4.8, 4.2, 3.4, 4.4, 0, 5, 2.8, 4.1];

/** The same for the same number, and without a pattern that anybody would see. */
export const scatter = (number: number): number => (Math.imul(number + 7, 2654435761) >>> 8) % 65521;

const readTitle = (title: string): Pick<Offer, 'name' | 'language'> => {
  const [, language, name = title] = /^(de|it): (.*)$/.exec(title) ?? [];
  return { name, language: language === 'de' || language === 'it' ? language : 'en' };
};

export const pick = <Item>(items: readonly Item[], number: number): Item => items[number % items.length] as Item;

export const createCourse = (
  id: number,
  title: string,
  kind: CourseKind,
  subject: Subject,
  { address }: Platform,
): Offer => {
  const chance = scatter(id);
  return {
    id,
    code: `${subject.name.slice(0, 3).toUpperCase()}-${id}`,
    ...readTitle(title),
    kind,
    subject,
    seconds: pick(MINUTES[kind], chance) * 60,
    rating: pick(RATINGS, chance),
    picture: chance % 13 === 0 ? undefined : `${address}/pictures/covers/${subject.motif}-${chance % 40}.svg`,
    courseIds: [],
    terms: {},
  };
};

const createPlan = (
  id: number,
  { name, subjects: wanted, courses: titles }: Plan,
  courses: readonly Offer[],
  { address }: Platform,
): Offer => {
  const members = titles
    ? courses.filter((course) => titles.includes(course.name))
    : courses
        .filter((course) => course.subject && wanted.includes(course.subject.id) && scatter(course.id + id) % 9 === 0)
        .slice(0, 3 + (id % 9));
  const motif = subjects.find((subject) => subject.id === wanted[0])?.motif ?? 'cup';
  return {
    id,
    code: `LP-${id}`,
    ...readTitle(name),
    kind: 'learning_plan',
    seconds: members.reduce((sum, { seconds }) => sum + seconds, 0),
    rating: 0,
    picture: `${address}/pictures/covers/${motif}-${id % 40}.svg`,
    courseIds: members.map((course) => course.id),
    terms: {},
  };
};

const kinds: readonly CourseKind[] = ['elearning', 'classroom', 'webinar'];

const createShowcase = (platform: Platform): Offer[] =>
  showcase.map(({ id, name, subjectId, kind = 'elearning', terms }) => {
    const subject = pick(subjects, subjectId - 1);
    const picture = `${platform.address}/pictures/covers/${subject.motif}-${id}.svg`;
    return Object.assign(createCourse(id, name, kind, subject, platform), {
      picture,
      terms: structuredClone(terms ?? {}),
    });
  });

const createSeason = (platform: Platform): Offer[] => [
  ...seasonCourses().map(({ id, name, subjectId, kind = 'elearning', terms = {}, start }) =>
    Object.assign(createCourse(id, name, kind, pick(subjects, subjectId - 1), platform), { terms, start }),
  ),
  ...seasonPlans().map(({ id, name, subjectId, courseIds, terms = {}, start }) =>
    Object.assign(createPlan(id, { name, subjects: [subjectId] }, [], platform), { courseIds, terms, start }),
  ),
];

export const createCatalogue = (platform: Platform): Offer[] => {
  const titles = subjects.flatMap((subject) =>
    kinds.flatMap((kind) => (subject.courses[kind] ?? []).map((title) => ({ subject, kind, title }))),
  );
  const courses = titles.map(({ subject, kind, title }, index) =>
    createCourse(FIRST_COURSE + index, title, kind, subject, platform),
  );
  return [
    ...plans.map((plan, index) => createPlan(FIRST_PLAN + index, plan, courses, platform)),
    ...courses,
    ...createShowcase(platform),
    ...createSeason(platform),
  ];
};
