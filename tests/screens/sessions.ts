import { Screen } from 'App/Navigation/Screens';
import type { RouteRequest } from 'App/Navigation/StartupNavigatorHelper';

import { see } from '../visits/client';
import { open, visit } from '../visits/visit';

const masterclass = 'mivora://course/33';

/** There a course opens its sessions by routes of their own. */
const inClassicDesign = (courseId: number, route: RouteRequest, words: string) => ({
  link: `mivora://course/${courseId}`,
  steps: [{ on: Screen.COURSE_SCREEN }, () => open(route)],
  see: words,
  on: route.name,
});

visit([
  {
    link: 'mivora://course/30',
    steps: [
      'Enroll',
      { on: Screen.ILT_CHOOSE_SESSION },
      'Workshop in New York',
      () => see('The basics'),
      { on: Screen.ILT_SESSION_DETAIL },
      { send: 'Enroll into this session', to: 'POST /learn/v1/enrollments/:courseId/:userId', goesAgain: true },
      'Change Session',
      'Workshop in Bengaluru',
      { send: 'Switch to this session', to: 'PUT /learn/v1/courses/switch_sessions', goesAgain: true },
      () => see(/changed successfully/),
      'Unenroll from this session',
      {
        send: 'Yes, unenroll',
        to: 'DELETE /learn/v1/enrollments/:courseId/:userId/session/:sessionId',
        goesAgain: true,
      },
    ],
    see: 'You have not selected a session yet',
    on: Screen.COURSE_SCREEN,
  },
  {
    link: masterclass,
    steps: ['Session', 'Change Session'],
    see: 'You are changing this session',
    on: Screen.ILT_SWITCH_SESSION,
  },
  {
    link: masterclass,
    steps: ['Session', 'View all Instructors'],
    see: 'All Instructors',
    on: Screen.ILT_INSTRUCTORS_SCREEN,
  },
  {
    link: masterclass,
    steps: ['Session', 'Dialling in', { on: Screen.ILT_EVENT_DETAILS }, 'Sala Arabica'],
    see: '16 people',
    on: Screen.ILT_LOCATION_INFORMATION,
  },
  { link: masterclass, steps: [/join the webinar/i], see: /Open Zoom/i, on: Screen.ILT_WEBINAR_TOOL },
  { link: 'mivora://course/34', steps: ['Session', /join the webinar/i], see: /Open Teams/i, on: Screen.WEBINAR_TOOL },
  { link: 'mivora://course/37', steps: ['Session'], see: 'Multiple Sessions Enrollment', on: Screen.COURSE_SCREEN },
  {
    route: {
      name: Screen.ILT_EVENT_NOT_YET_STARTED,
      params: { courseId: '33', sessionId: '331', eventId: '3314' },
    },
    see: 'Event not yet started',
  },
  inClassicDesign(30, { name: Screen.CHOOSE_SESSION, params: { courseId: '30' } }, 'Workshop in Milan'),
  inClassicDesign(
    33,
    { name: Screen.SWITCH_SESSION, params: { courseId: '33', oldSessionId: '331' } },
    'Workshop in Gothenburg',
  ),
  inClassicDesign(
    30,
    { name: Screen.CLASSROOM_SESSION_DETAIL, params: { courseId: '30', sessionId: '303' } },
    'The basics',
  ),
  inClassicDesign(
    34,
    { name: Screen.WEBINAR_SESSION_DETAIL, params: { courseId: '34', sessionId: '341' } },
    'What is new',
  ),
]);
