import { expect, test } from 'vitest';

import { getShownItems, toActivityStreamResponse } from 'App/Mappers/ActivityStream/mappers';
import { type EnrollmentActivity, getActivityKey } from 'App/Mappers/ActivityStream/records';

import { getAssetBody, toEnrollmentHeader } from './cardRules';

const enrolment = { type: 'enrollment', user_id: 7, name: 'Safety', email: 'omar@acme.example' } as const;
const { items } = toActivityStreamResponse({
  data: {
    items: [
      { ...enrolment, id: 1, course_id: 5 },
      { ...enrolment, id: 2 },
      { ...enrolment, id: 3, course_id: 5, course_type: 'learning_plan', courses_count: 0 },
      { ...enrolment, id: 4, course_id: 5, course_type: 'learning_plan' },
      { type: 'asset', id: 1, title: '' },
      { type: 'question', id: 1, title: '', owner: { id: 7 } },
      { type: 'question', id: 2, title: '', owner: { id: 7 } },
    ],
  },
  extra_data: { asset: {}, question: {}, enrollment: {} },
});

const getKeys = (isInChina: boolean) => getShownItems(items, isInChina).map(getActivityKey);

test('no card for an enrolment that leads nowhere; in China only enrolments', () => {
  expect(getKeys(false)).toEqual(['enrollment-1', 'enrollment-3', 'asset-1', 'question-1', 'question-2']);
  expect(getKeys(true)).toEqual(['enrollment-1', 'enrollment-3']);
});

test('only the learner’s own enrolment bears her face', () => {
  const user = { userId: '7', firstname: 'Mara', lastname: 'Lindqvist', avatar: { remote: 'mara.png' } };
  const item = items[0] as EnrollmentActivity;
  expect(toEnrollmentHeader(item, user)).toMatchObject({ avatarSource: { uri: 'mara.png' }, avatarFirstname: 'Mara' });
  expect(toEnrollmentHeader(item, { ...user, userId: '8' })).toEqual({
    title: 'omar@acme.example has been enrolled into',
    description: '',
    avatarFirstname: 'omar@acme.example',
  });
});

const video = { id: '1', type: 'video', videoType: 'custom', videoSrc: 'a.mp4' } as const;

test.each<[...Parameters<typeof getAssetBody>, string]>([
  ['', undefined, 'none'],
  ['youtube', { ...video, videoType: 'youtube' }, 'picture'],
  ['video', undefined, 'waiting'],
  ['video', null, 'picture'],
  ['video', video, 'video'],
  ['video', { ...video, videoSrc: '' }, 'picture'],
  ['pdf', video, 'picture'],
  ['pdf', { id: '1', type: 'slides', imagesSrc: [] }, 'picture'],
  ['pdf', { id: '1', type: 'slides', imagesSrc: ['1.png'] }, 'slides'],
  ['images', { id: '1', type: 'image', imageSrc: '1.png' }, 'image'],
])('an asset of kind "%s" with the player %j shows: %s', (contentType, player, type) => {
  expect(getAssetBody(contentType, player).type).toBe(type);
});
