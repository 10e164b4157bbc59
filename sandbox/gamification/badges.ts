import type { Offer } from '../courses/catalogue';
import { getEnrolments } from '../courses/data';
import { getCompletionTime } from '../courses/enrolments';
import type { ReadData } from '../data';
import type { Motif } from '../pictures/cover';

export interface BadgeKind {
  id: number;
  name: string;
  description: string;
  motif: Motif;
  /** What it is worth each time. */
  score: number;
  isConfidential?: boolean;
  /** Which completed courses and plans count for it. */
  counts: (offer: Offer) => boolean;
  /** It is earned by each so-manieth of them. */
  every: number;
  isOnce?: boolean;
}

const COURSES_OF_A_SUBJECT = 5;

const ofSubject = (subjectId: number, name: string, about: string, motif: Motif): BadgeKind => ({
  id: 100 + subjectId,
  name,
  description: `You have completed ${COURSES_OF_A_SUBJECT} courses ${about}.`,
  motif,
  score: 50,
  counts: ({ subject }) => subject?.id === subjectId,
  every: COURSES_OF_A_SUBJECT,
  isOnce: true,
});

const isCourse = ({ kind }: Offer) => kind !== 'learning_plan';

const badgeKinds: readonly BadgeKind[] = [
  {
    id: 1,
    name: 'Sip by sip',
    description: 'One for every course that you complete.',
    motif: 'cup',
    score: 10,
    counts: isCourse,
    every: 1,
  },
  {
    id: 2,
    name: 'Ten more',
    description: 'Another ten courses are behind you. Time for a break?',
    motif: 'chart',
    score: 40,
    counts: isCourse,
    every: 10,
  },
  {
    id: 3,
    name: 'Front row',
    description: 'You were there in person: one for every day in the classroom.',
    motif: 'people',
    score: 20,
    counts: ({ kind }) => kind === 'classroom',
    every: 1,
  },
  {
    id: 4,
    name: 'The whole pot',
    description: 'You have completed a learning plan, from the first course to the last.',
    motif: 'box',
    score: 100,
    counts: ({ kind }) => kind === 'learning_plan',
    every: 1,
  },
  ofSubject(1, 'Machine whisperer', 'about our machines', 'wrench'),
  ofSubject(2, 'Barista at heart', 'about coffee', 'cup'),
  ofSubject(3, 'Safe hands', 'about safety and health', 'shield'),
  ofSubject(4, 'All ears', 'about customers', 'speech'),
  ofSubject(5, 'Calm captain', 'about leading people', 'people'),
  ofSubject(9, 'Polyglot', 'in other languages', 'globe'),
  ofSubject(11, 'Green fingers', 'about planet and product', 'leaf'),
  { ...ofSubject(12, 'By the book', 'about the rules we keep', 'lock'), isConfidential: true },
];

/** A badge, at the moment when somebody earned it. */
export interface Award {
  badge: BadgeKind;
  /** What completed it. */
  offer: Offer;
  time: number;
}

/** What a person has earned by the courses and plans that they have completed, newest first. */
export const getAwards = (data: ReadData, personId: number): Award[] => {
  const done = getEnrolments(data, personId)
    .filter(({ item }) => item.status === 'completed')
    .map((enrolment) => ({ offer: enrolment.offer, time: getCompletionTime(enrolment) }))
    .toSorted((one, other) => one.time - other.time);
  return badgeKinds
    .flatMap((badge) => {
      const steps = done
        .filter(({ offer }) => badge.counts(offer))
        .filter((_, index) => (index + 1) % badge.every === 0);
      return (badge.isOnce ? steps.slice(0, 1) : steps).map(({ offer, time }): Award => ({ badge, offer, time }));
    })
    .toSorted((one, other) => other.time - one.time);
};

export const addUp = (awards: readonly Award[]): number => awards.reduce((sum, { badge }) => sum + badge.score, 0);
