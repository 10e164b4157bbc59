import type { RawActivityOverview } from 'App/Mappers/ActivityOverview/answer';

import { Refusal } from '../answers';
import { getVisibleAssets } from '../assets/data';
import { getProgress } from '../courses/list';
import { getTakenCourses } from '../courses/progress';
import { signedIn } from '../routing';

const DAY = 86_400_000;

const readDay = (query: URLSearchParams, name: string): number => {
  const day = query.get(name) ?? '';
  const time = Date.parse(`${day}T00:00:00Z`);
  if (!/^\d{4}-\d\d-\d\d$/.test(day) || Number.isNaN(time)) throw new Refusal(400, `"${name}" takes a day`);
  return time;
};

export const overviewRoutes = [
  signedIn.get('/zeph/widget/v1/activity_overview/:userId', (call): RawActivityOverview => {
    const { params, query, data, person } = call;
    if (params.userId !== String(person.id)) throw new Refusal(403, 'This is the activity of somebody else');
    const [from, to] = [readDay(query, 'interval[from]'), readDay(query, 'interval[to]') + DAY];
    const courses = getTakenCourses({ data, person });
    const count = (progress: string) => String(courses.filter((one) => getProgress(one) === progress).length);
    const course_enrollments = {
      not_started: count('not_started'),
      in_progress: count('in_progress'),
      completed: count('completed'),
    };
    if (query.get('social') !== '1') return { data: { course_enrollments } };
    const assets = getVisibleAssets(call);
    const isOfInterval = ({ createdAt }: { createdAt: number }) => createdAt >= from && createdAt < to;
    return {
      data: {
        course_enrollments,
        invitations: assets.filter(({ invited }) => invited.has(person.id)).length,
        new_contributions: assets.filter((asset) => asset.ownerId === person.id && isOfInterval(asset)).length,
      },
    };
  }),
];
