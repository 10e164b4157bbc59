import type { RawCourseAndLP } from 'App/Mappers/MyCourses/answer';

import { inDays } from '../answers';
import { type Offer, scatter } from './catalogue';
import { showcase } from './showcase';
import { firstWeeks } from './subjects';

/** What one learner has to do with an offer. */
export interface Enrolment {
  offer: Offer;
  /** Milliseconds. */
  enrolledAt: number;
  /** The card in the learner's list, which also holds the status and the dates. */
  item: RawCourseAndLP;
  /** The statuses of the course's objects by their ids; made when somebody first asks for them. */
  progress?: Map<string, string>;
  /** Milliseconds; see `getCompletionTime`. */
  completedAt?: number;
  isSigned?: boolean;
  /** To the questions of the enrolment. */
  answers?: Record<string, unknown>;
}

type Situation = Partial<RawCourseAndLP>;

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
/** What newcomers get beside their plan: a morning with the founders, and a course about coffee. */
const WELCOME = [40, 12];

const fresh = (): Situation => ({ status: 'subscribed', is_new: true });
const notStarted = (): Situation => ({ status: 'subscribed' });
const inProgress = (): Situation => ({ status: 'in_progress' });
const completed = (): Situation => ({ status: 'completed' });
const dueSoon = (): Situation => ({ status: 'in_progress', course_end_date: inDays(9) });
const dueThisYear = (): Situation => ({ status: 'subscribed', course_end_date: inDays(40) });
const overdue = (): Situation => ({ status: 'in_progress', course_end_date: inDays(-3) });
const expired = (): Situation => ({ status: 'subscribed', can_enter: false, course_end_date: inDays(-45) });
const later = (): Situation => ({ status: 'subscribed', can_enter: false, course_begin_date: inDays(12) });
const waiting = (): Situation => ({ status: 'waiting' });
const toConfirm = (): Situation => ({ status: 'subscription_to_confirm' });
const locked = (): Situation => ({ status: 'subscribed', can_enter: false, can_enter_reason: 'Other courses first' });
const full = (): Situation => ({ status: 'waiting', can_enter: false, can_enter_reason: 'All seats taken' });
const hidden = (): Situation => ({ status: 'completed', hidden: true });

/** In the order of enrolment, so that the newest ones show something of everything. */
const situations = [
  fresh,
  inProgress,
  dueSoon,
  completed,
  waiting,
  overdue,
  fresh,
  locked,
  notStarted,
  completed,
  later,
  toConfirm,
  inProgress,
  completed,
  expired,
  completed,
  notStarted,
  hidden,
  completed,
  full,
  completed,
  dueThisYear,
  completed,
  inProgress,
  completed,
  notStarted,
  completed,
] as const;

/** Nobody noted when the samples were completed: soon after the enrolment. */
export const getCompletionTime = ({ completedAt, enrolledAt }: Enrolment): number => completedAt ?? enrolledAt + HOUR;

/** Learning plans are few; they stand among the newest. */
const getPlace = ({ id, kind }: Offer, personId: number) =>
  scatter(id * 31 + personId) * (kind === 'learning_plan' ? 0.2 : 1);

const toItem = (offer: Offer, situation: Situation): RawCourseAndLP => {
  const isPlan = offer.kind === 'learning_plan';
  const canEdit = [
    { type: situation.hidden ? 'Unhide' : 'Hide' },
    { type: 'MarkAsOutdated' },
    { type: 'AddToPlaylist' },
  ];
  return {
    id: offer.id,
    type: offer.kind,
    type_id: isPlan ? 'learning_plan' : 'course',
    name: offer.name,
    url: isPlan ? `/learn/lp/${offer.id}` : `/learn/course/${offer.id}`,
    image_url: offer.picture ?? '',
    duration: offer.seconds,
    courses_count: offer.courseIds.length,
    level: 'learner',
    lang_code: offer.language,
    rating: offer.rating,
    actions: isPlan ? canEdit.slice(0, 1) : canEdit,
    ...situation,
  };
};

export const createEnrolment = (offer: Offer, situation: Situation, enrolledAt = Date.now()): Enrolment => ({
  offer,
  enrolledAt,
  item: toItem(offer, situation),
});

/** What everybody gets on the first day. Nothing has begun, and the plan is to be done in its four weeks. */
export const createFirstEnrolments = (catalogue: readonly Offer[]): Enrolment[] => {
  const plan = catalogue.find(({ name }) => name === firstWeeks.name);
  return [plan?.id, ...WELCOME, ...(plan?.courseIds ?? [])].flatMap((id, index) => {
    const offer = catalogue.find((candidate) => candidate.id === id);
    const deadline = offer === plan ? { course_end_date: inDays(28) } : {};
    return offer ? [createEnrolment(offer, { ...fresh(), ...deadline }, Date.now() - index * MINUTE)] : [];
  });
};

/** Everybody at Tidewell but its newcomers is a keen learner: nobody has left out anything, but for some of the showcase and of this season. */
export const createEnrolments = (catalogue: readonly Offer[], personId: number): Enrolment[] => {
  const shown = showcase.flatMap(({ id, status }, index) => {
    const offer = catalogue.find((candidate) => candidate.id === id);
    return offer && status ? [createEnrolment(offer, { status }, Date.now() - (index + 1) * 0.2 * DAY)] : [];
  });
  const others = catalogue
    .filter((offer) => !offer.isImported && !offer.start && !showcase.some(({ id }) => id === offer.id))
    .toSorted((one, other) => getPlace(one, personId) - getPlace(other, personId))
    .map((offer, index) =>
      createEnrolment(offer, situations[index % situations.length]?.() ?? {}, Date.now() - (index + 1) * 1.7 * DAY),
    );
  const ofSeason = catalogue.flatMap((offer) =>
    offer.start && offer.start !== 'unenrolled' ? [createEnrolment(offer, offer.start, Date.now() - 60 * DAY)] : [],
  );
  return [...shown, ...others, ...ofSeason];
};
