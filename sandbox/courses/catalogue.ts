import type { Platform } from '../data';
import { type CourseKind, plans, type Subject, subjects } from './subjects';

/** A course or a learning plan that the company offers. */
export interface Offer {
  id: number;
  code: string;
  name: string;
  kind: CourseKind | 'learning_plan';
  /** None for learning plans. */
  subject?: Subject;
  language: 'en' | 'de' | 'it';
  seconds: number;
  /** From 1 to 5; 0 while nobody has rated it. */
  rating: number;
  /** Some offers have none. */
  picture?: string;
  /** Of a learning plan. */
  courseIds: number[];
}

const FIRST_COURSE = 1001;
const FIRST_PLAN = 301;
const MINUTES: Record<CourseKind, readonly number[]> = { elearning: [4, 12, 25, 8, 40, 5, 18, 55], classroom: [180, 420, 840], webinar: [30, 45, 60] };
const RATINGS = [4.6, 0, 3.9, 4.8, 4.2, 3.4, 4.4, 0, 5, 2.8, 4.1];

/** The same for the same number, and without a pattern that anybody would see. */
export const scatter = (number: number): number => (Math.imul(number + 7, 2654435761) >>> 8) % 65521;

const readTitle = (title: string): Pick<Offer, 'name' | 'language'> => {
  const [, language, name = title] = /^(de|it): (.*)$/.exec(title) ?? [];
  return { name, language: language === 'de' || language === 'it' ? language : 'en' };
};

const pick = <Item>(items: readonly Item[], number: number): Item => items[number % items.length] as Item;

const createCourses = ({ address }: Platform): Offer[] =>
  subjects
    .flatMap((subject) =>
      Object.entries(subject.courses).flatMap(([kind, titles]) => titles.map((title) => ({ subject, kind: kind as CourseKind, title }))),
    )
    .map(({ subject, kind, title }, index) => {
      const id = FIRST_COURSE + index;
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
      };
    });

export const createCatalogue = (platform: Platform): Offer[] => {
  const courses = createCourses(platform);
  const learningPlans = plans.map(({ name, subjects: wanted }, index): Offer => {
    const id = FIRST_PLAN + index;
    const members = courses.filter(({ subject, id: courseId }) => subject && wanted.includes(subject.id) && scatter(courseId + id) % 9 === 0).slice(0, 3 + (index % 9));
    const motif = subjects.find((subject) => subject.id === wanted[0])?.motif ?? 'cup';
    return {
      id,
      code: `LP-${id}`,
      ...readTitle(name),
      kind: 'learning_plan',
      seconds: members.reduce((sum, { seconds }) => sum + seconds, 0),
      rating: 0,
      picture: `${platform.address}/pictures/covers/${motif}-${40 + index}.svg`,
      courseIds: members.map((course) => course.id),
    };
  });
  return [...learningPlans, ...courses];
};
