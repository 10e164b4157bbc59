import { addMonths, PLATFORM_FORMAT } from 'App/I18n/DateHelper';
import { dayjs } from 'App/I18n/dates';
import { getOwn } from 'App/Utils/Basics/getOwn';

import type { TaskListTabs } from '../Pages/widgetSettings';

type TabParams = Record<string, string | number | boolean>;
type TabParamsBuilder = (page: number, pageSize: number) => TabParams;

/** What the platform is asked about one kind of task: "tabs[in_progress][page]" ... */
const tab =
  (name: string, toOwnParams?: () => TabParams): TabParamsBuilder =>
  (page, pageSize) => {
    const params = { ...toOwnParams?.(), '[page]': page, '[page_size]': pageSize, '[counter]': true };
    return Object.fromEntries(Object.entries(params).map(([key, value]) => [`tabs[${name}]${key}`, value]));
  };

const upcomingIltWebinars = (level: 'student' | 'instructor') =>
  tab('upcoming_ilt_webinars', () => ({
    '[sort_by]': 'session_start_asc',
    '[status]': '',
    '[type][0]': 'webinar',
    '[type][1]': 'classroom',
    '[show_upcoming_sessions]': true,
    '[level]': level,
  }));

const toEnrolmentParams = () => ({ '[level][0]': 'student', '[sort_by]': 'enrolled_date_asc', '[type][0]': '' });

/** Deadlines within a month, by the device's clock. */
const toDeadlineParams = () => ({
  '[deadline]': dayjs(addMonths(new Date(), 1)).format(PLATFORM_FORMAT),
  '[level][0]': 'student',
  '[type][0]': '',
  '[status][0]': 'not_started',
  '[status][1]': 'in_progress',
  '[sort_by]': 'deadline_asc',
});

const assignmentsToEvaluate = tab('assignments_to_evaluate');

/** By the level that a task belongs to, and its kind. */
const tabParamsMap: Record<keyof TaskListTabs, Record<string, TabParamsBuilder>> = {
  learner: {
    upcoming_ilt_webinars: upcomingIltWebinars('student'),
    upcoming_deadline: tab('upcoming_deadline', toDeadlineParams),
    assignments_to_check: tab('assignments_to_check', () => ({ '[level]': 'learner' })),
    not_started: tab('not_started', toEnrolmentParams),
    in_progress: tab('in_progress', toEnrolmentParams),
    checklist_requiring_action: tab('checklist_requiring_action'),
  },
  admin: {
    // The platform's own spelling.
    pending_users: tab('pending_user'),
    reward_shop_requests: tab('reward_shop_requests'),
    pending_enrollment_approvals: tab('pending_enrollment_approvals'),
    assignments_to_evaluate: assignmentsToEvaluate,
    overdue_courses: tab('overdue_courses'),
  },
  expert: {
    review_assets: tab('review_assets'),
    questions_to_answer: tab('questions_to_answer'),
  },
  instructor: {
    test_to_evaluate: tab('test_to_evaluate'),
    assignments_to_evaluate: assignmentsToEvaluate,
    upcoming_ilt_webinars: upcomingIltWebinars('instructor'),
  },
  superadmin: {
    ecommerce_transactions: tab('ecommerce_transactions'),
  },
};

const levels = Object.keys(tabParamsMap) as (keyof TaskListTabs)[];

/** Asks for the counts of all these kinds at once. Kinds that a level doesn't know are left out. */
export const toTabParams = (tabs: TaskListTabs): TabParams =>
  Object.assign(
    {},
    ...levels.flatMap((level) => tabs[level].map((name) => getOwn(tabParamsMap[level], name)?.(1, 1))),
  ) as TabParams;

/** Asks for a page of a learner's tasks of one kind. */
export const toDetailsParams = (kind: string, page: number, pageSize: number): TabParams => {
  const build = getOwn(tabParamsMap.learner, kind);
  if (!build) throw new Error(`There is no list of "${kind}"`);
  return build(page, pageSize);
};
