import { Screen } from 'App/Navigation/Screens';

import { see, type } from '../client';
import { visit } from '../visit';

const fromMarketplace = { courseId: '1000101', virtualProvider: 'GO1', isCourseImported: false };

visit([
  { link: 'mivora://course/12', see: 'Freya Nilsen' },
  { link: 'mivora://course/12', steps: [/^Content$/i, 'At the grinder'], see: 'Dialling in' },
  { link: 'mivora://course/15', see: 'Certificate of attendance' },
  {
    link: 'mivora://course/21',
    steps: [/^Enroll$/i, () => type(/^Cost centre/, '4711'), /^Your site/, 'Milan', /^Enroll now$/i],
    see: /enrolled successfully/,
  },
  {
    route: { name: Screen.COURSE_SCREEN, params: fromMarketplace },
    steps: [() => see('Time & budget'), /^Enroll$/i, () => see('Instructors'), /^Enroll$/i],
    see: /^Start learning now$/i,
  },
]);
