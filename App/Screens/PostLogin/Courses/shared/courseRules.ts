import { TYPE_CLASSROOM, TYPE_ELEARNING, TYPE_WEBINAR } from 'App/Utils/Constants/content';
import type { UsageEvent } from 'App/Utils/Usage/UsageEvents.types';

type CourseKind = typeof TYPE_ELEARNING | typeof TYPE_CLASSROOM | typeof TYPE_WEBINAR;

/** Platforms without virtual classrooms keep the classic behaviour of the course screen. */
export type CourseDesign = 'current' | 'classic';

/** All in which the course screen differs by its design and by the kind of course. */
export interface CourseRules {
  design: CourseDesign;
  usageEvent: UsageEvent;
  /** Asks for the course's widgets: its comments, questions, files and virtual lab. */
  readsWidgets: boolean;
  discussion: 'none' | 'comments' | 'commentsAndQuestions';
  discussionNeedsEnrolment: boolean;
  /** Where the course's own download looks for something worth downloading. */
  downloads: 'none' | 'topLevel' | 'wholeTree';
  /** The menu needs the platform's own "play"; a soft deadline isn't enough. */
  menuNeedsPlay: boolean;
  /** The learner can leave the course already while waiting for a place. */
  menuOnWaitingList: boolean;
  powerUserOpensAnyRow: boolean;
  /** A course that admits only to its waiting list is announced as closed to self-enrolment. */
  warnsOfWaitingList: boolean;
  /** Tells the waiting list of the course from that of a session, and turns to the session's tab. */
  tellsOfSessionEnrolment: boolean;
  /** Links of the platform in the description open inside the app. */
  followsPlatformLinks: boolean;
}

const current = {
  design: 'current',
  readsWidgets: true,
  discussion: 'none',
  discussionNeedsEnrolment: true,
  downloads: 'none',
  menuNeedsPlay: true,
  menuOnWaitingList: false,
  powerUserOpensAnyRow: true,
  warnsOfWaitingList: true,
  tellsOfSessionEnrolment: false,
  followsPlatformLinks: true,
} as const;

const classic = {
  ...current,
  design: 'classic',
  discussionNeedsEnrolment: false,
  menuNeedsPlay: false,
  powerUserOpensAnyRow: false,
  followsPlatformLinks: false,
} as const;

const elearning = { usageEvent: 'BF_4_0_Course_viewer', discussion: 'commentsAndQuestions' } as const;
const classroom = { usageEvent: 'BF_6_0_Classroom_viewer' } as const;
const webinar = { usageEvent: 'BF_7_0_webinar_viewer' } as const;

export const courseRules: Record<CourseDesign, Record<CourseKind, CourseRules>> = {
  current: {
    [TYPE_ELEARNING]: { ...current, ...elearning, downloads: 'wholeTree', menuOnWaitingList: true },
    [TYPE_CLASSROOM]: {
      ...current,
      ...classroom,
      discussion: 'comments',
      warnsOfWaitingList: false,
      tellsOfSessionEnrolment: true,
    },
    [TYPE_WEBINAR]: { ...current, ...webinar, readsWidgets: false },
  },
  classic: {
    [TYPE_ELEARNING]: { ...classic, ...elearning, downloads: 'topLevel' },
    [TYPE_CLASSROOM]: { ...classic, ...classroom },
    [TYPE_WEBINAR]: { ...classic, ...webinar },
  },
};
