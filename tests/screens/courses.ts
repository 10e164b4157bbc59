import { Screen } from 'App/Navigation/Screens';

import { increase, see, seeNo, type } from '../visits/client';
import { visit } from '../visits/visit';

const fromMarketplace = { courseId: '1000101', virtualProvider: 'GO1', isCourseImported: false };

visit([
  { link: 'mivora://course/12', see: 'Freya Nilsen', on: Screen.COURSE_SCREEN },
  { link: 'mivora://course/12', steps: [/^Content$/i, 'At the grinder'], see: 'Dialling in', on: Screen.COURSE_SCREEN },
  { link: 'mivora://course/15', see: 'Certificate of attendance', on: Screen.COURSE_SCREEN },
  {
    link: 'mivora://course/21',
    steps: [
      /^Enroll$/i,
      () => type(/^Cost centre/, '4711'),
      /^Your site/,
      'Milan',
      { on: Screen.ADDITIONAL_ENROLLMENT_FIELDS },
      { send: /^Enroll now$/i, to: 'POST /learn/v1/enrollments/:courseId/:userId', goesAgain: true },
    ],
    see: /enrolled successfully/,
    on: Screen.COURSE_SCREEN,
  },
  {
    link: 'mivora://course/21',
    steps: [
      {
        send: ['Rate this content', () => increase('Rating'), 'Rate now'],
        to: 'POST /learn/v1/courses/:id/rating',
      },
      () => seeNo('Rate this content'),
      'Options',
      'Unenroll',
      {
        send: 'Yes, I want to proceed',
        to: 'DELETE /learn/v1/enrollments/:courseId/:userId',
        goesAgain: true,
      },
    ],
    see: 'Home',
    on: Screen.PAGE_SCREEN,
  },
  {
    route: { name: Screen.COURSE_SCREEN, params: fromMarketplace },
    steps: [() => see('Time & budget'), /^Enroll$/i, () => see('Instructors'), /^Enroll$/i],
    see: /^Start learning now$/i,
  },
]);
