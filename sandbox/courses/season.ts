import type { RawCourseAndLP } from 'App/Mappers/MyCourses/answer';

import { inDays } from '../answers';
import { type Terms, travelFields } from './showcase';
import type { CourseKind } from './subjects';

/** Where every learner stands at first. */
export type Start = 'unenrolled' | Partial<RawCourseAndLP>;

interface SeasonOffer {
  id: number;
  name: string;
  subjectId: number;
  start: Start;
  kind?: CourseKind;
  terms?: Terms;
}

const open: [name: string, subjectId: number, more?: Partial<SeasonOffer>][] = [
  ['Cold brew for warm days', 2],
  ['Milk from oats, peas and almonds', 2],
  ['A guided cupping at your desk', 2, { kind: 'webinar' }],
  ['Roast profiles for the curious', 2, { terms: { price: 89 } }],
  ['Remote diagnosis with the service app', 1],
  ['Soldering without tears', 1, { kind: 'classroom' }],
  ['Boilers that last twenty years', 1],
  ['Lifting heavy things lightly', 3],
  ['Winter driving for field staff', 3, { terms: { price: 39.5 } }],
  ['Selling to hotels', 4],
  ['Answering an angry review', 4],
  ['Hiring your first colleague', 5],
  ['Meetings that end early', 6],
  ['Packing without plastic', 11],
  ['Dashboards that people read', 8],
  ['de: Kaffeekunde für Neugierige', 2],
  ['it: Il caffè spiegato ai clienti', 4],
  ['Gifts, favours and where to stop', 12],
];

/** The newest courses. Most wait to be found in the catalogue; the others belong to the plans 401 and 402. */
export const seasonCourses = (): SeasonOffer[] => [
  { id: 501, name: 'Welcoming guests', subjectId: 4, start: { status: 'completed' } },
  { id: 502, name: 'A tour in twenty minutes', subjectId: 4, start: { status: 'in_progress' } },
  {
    id: 503,
    name: 'Hosting an evening event',
    subjectId: 4,
    start: { status: 'subscribed', can_enter: false, course_begin_date: inDays(5), course_end_date: inDays(12.5) },
  },
  {
    id: 504,
    name: 'Last summer’s tasting menu',
    subjectId: 2,
    start: { status: 'subscribed', can_enter: false, course_end_date: inDays(-3.5) },
  },
  { id: 505, name: 'What is in our water', subjectId: 1, start: { status: 'completed' } },
  { id: 506, name: 'Choosing and changing filters', subjectId: 1, start: { status: 'completed' } },
  ...open.map(([name, subjectId, more], index): SeasonOffer =>
    Object.assign({ id: 511 + index, name, subjectId, start: 'unenrolled' as const }, more),
  ),
];

const plan = (id: number, name: string, subjectId: number, courseIds: number[], more?: Partial<SeasonOffer>) => ({
  id,
  name,
  subjectId,
  courseIds,
  start: 'unenrolled' as Start,
  ...more,
});

/** Plans with a fixed id, each of which shows one thing: "mivora://lp/401" opens the first. */
export const seasonPlans = () => [
  plan(401, 'Showroom host', 4, [501, 502, 503, 504], { start: { status: 'in_progress' } }),
  plan(402, 'Water specialist', 1, [505, 506], { start: { status: 'completed' } }),
  plan(403, 'Summer menu', 2, [512, 526]),
  plan(404, 'Field service abroad', 1, [515, 517], { terms: { fields: travelFields } }),
  plan(405, 'Master roaster', 2, [514], { terms: { price: 420 } }),
  plan(406, 'Future leaders', 5, [522, 523], { terms: { policy: 'moderated' } }),
  plan(407, 'Internal auditors', 12, [528], { terms: { policy: 'admin' } }),
  plan(408, 'Hotel business: the pilot group', 4, [520, 521], {
    terms: { refusal: 'The pilot group is complete. The plan opens to everybody in spring.' },
  }),
  plan(409, 'Next year’s product line', 11, []),
  plan(410, 'Succession planning', 5, [], { terms: { isConfidential: true } }),
  plan(411, 'Workshop weeks', 1, [516], { terms: { policy: 'moderated', allowsOverbooking: true } }),
  plan(412, 'Packaging lab', 11, [524], { terms: { allowsOverbooking: true }, start: { status: 'waiting' } }),
];
