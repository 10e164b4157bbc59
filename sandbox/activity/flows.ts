import type { RawActivity, RawEnrollmentActivity } from 'App/Mappers/ActivityStream/answer';

import { accountData, toOwner } from '../account/data';
import type { Person } from '../account/people';
import { toPlatformTime } from '../answers';
import { getVisibleAssets } from '../assets/data';
import { withEntities } from '../assets/wire';
import { type Offer, pick, scatter } from '../courses/catalogue';
import { coursesData, getEnrolments } from '../courses/data';
import { getBookedEvents } from '../courseSessions/data';
import { defineData } from '../data';
import { getVisibleThreads } from '../discussions/data';
import { toRawThread } from '../discussions/wire';
import { withoutScheme } from '../media/library';
import type { SignedInCall } from '../routing';

const HOUR = 3_600_000;
const COLLEAGUES_ENROLMENTS = 40;

/** One thing that has happened. Only those of the page that is asked for are written out. */
export interface Activity {
  flow: RawActivity['type'];
  id: number;
  time: number;
  toRaw: () => RawActivity;
}

export const activityData = defineData(() => ({
  startedAt: Date.now(),
  /** The last item that a flow has handed out, by flow and id: a cursor holds also when its item is deleted. */
  places: new Map<string, Pick<Activity, 'id' | 'time'>>(),
}));

const getAssets = (call: SignedInCall): Activity[] =>
  getVisibleAssets(call)
    .filter(({ isPrivate }) => !isPrivate)
    .map(({ id, title, kind, ownerId, thumbnail, createdAt }) => ({
      flow: 'asset',
      id,
      // The samples were published well after they were made, so that the first page shows something of everything.
      time: Math.max(createdAt, call.data(activityData).startedAt - (id * 5 - 4) * HOUR),
      toRaw: () => ({
        type: 'asset',
        id,
        title: withEntities(title),
        kind: { type: kind },
        owner: toOwner(call, ownerId),
        thumbnail: { rectangular: thumbnail && withoutScheme(thumbnail) },
      }),
    }));

const getQuestions = (call: SignedInCall): Activity[] =>
  getVisibleThreads(call)
    .filter(({ kind }) => kind === 'question')
    .map((thread) => ({
      flow: 'question',
      id: thread.id,
      time: thread.createdAt,
      toRaw: () => ({ ...toRawThread(call, thread, { withAnswers: true }), type: 'question' }),
    }));

const toEnrolment = (call: SignedInCall, person: Person, offer: Offer, time: number): Activity => {
  const id = person.id * 100_000 + offer.id;
  const toRaw = (): RawEnrollmentActivity => {
    const hasSessions = person.id === call.person.id && (offer.kind === 'classroom' || offer.kind === 'webinar');
    const booked = hasSessions ? getBookedEvents(call).find(({ course }) => course.id === offer.id) : undefined;
    return {
      type: 'enrollment',
      id,
      user_id: person.id,
      username: person.username,
      email: person.email,
      name: offer.name,
      image_url: offer.picture && withoutScheme(offer.picture),
      course_type: offer.kind,
      course_id: offer.id,
      courses_count: offer.kind === 'learning_plan' ? offer.courseIds.length : undefined,
      session_date_begin: booked && toPlatformTime(booked.event.begin),
    };
  };
  return { flow: 'enrollment', id, time, toRaw };
};

const getEnrolmentActivities = (call: SignedInCall): Activity[] => {
  const { data, person } = call;
  const colleagues = data(accountData).people.filter(({ id }) => id !== person.id);
  const { catalogue } = data(coursesData);
  const plans = catalogue.filter(({ kind }) => kind === 'learning_plan');
  const ofColleagues = Array.from({ length: COLLEAGUES_ENROLMENTS }, (_, index) => {
    const offer = pick(index % 4 ? catalogue : plans, scatter(index));
    return toEnrolment(
      call,
      pick(colleagues, index + 3),
      offer,
      data(activityData).startedAt - (index * 17 + 8) * HOUR,
    );
  });
  const own = getEnrolments(data, person.id).map(({ offer, enrolledAt }) =>
    toEnrolment(call, person, offer, enrolledAt),
  );
  return [...own, ...ofColleagues];
};

export const getActivities = (call: SignedInCall): Activity[] => [
  ...getAssets(call),
  ...getQuestions(call),
  ...getEnrolmentActivities(call),
];
