import { expect, test } from 'vitest';

import type { CourseExtended } from 'App/Mappers/Course/records';

import type { StoreAction } from '../core/action';
import * as Actions from './actions';
import { courseReducer, initialNodeState, type CourseState } from './slice';

const run = (...actions: StoreAction[]) =>
  actions.reduce<CourseState | undefined>(courseReducer, undefined) as CourseState;
const course = {} as CourseExtended;
const request = Actions.getCourse({ courseId: '1' });

test('an enrolment lasts until the course has been read again', () => {
  const enrolled = [
    Actions.enrollToCourse({ courseId: '1', enrollmentFields: {} }),
    Actions.enrollToCourseSuccess({ errors: [] }, '1'),
  ];
  expect(run(...enrolled)['1']?.activity).toBe('enrolling');
  expect(run(...enrolled, Actions.getCourseSuccess(course, '1'))['1']?.activity).toBe('none');
});

test('a rating needs a course, a course that is left is forgotten', () => {
  expect(run(Actions.getCourseFailure('1'))).toEqual({ '1': initialNodeState });
  expect(run(request, Actions.getNewRatingSuccess({ averageRating: 4 }, '1'))['1']?.course).toBeUndefined();
  expect(
    run(request, Actions.getCourseSuccess(course, '1'), Actions.getNewRatingSuccess({ averageRating: 4 }, '1'))['1']
      ?.course,
  ).toEqual({
    isRating: true,
    currentRating: 4,
  });

  const open = run(request, Actions.getCourse({ courseId: '2' }));
  expect(Object.keys(courseReducer(open, Actions.resetCourseReducer('1')))).toEqual(['2']);
});
