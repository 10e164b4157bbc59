import { expect, test } from 'vitest';

import type { MyCalendarResponse } from 'App/Mappers/MyCalendar/records';
import { openSignedInStore } from 'sandbox/signedInStore';

import { unenrollToClassroomSession } from '../Course/actions';
import { courseTaskRows } from '../Course/sagas';
import { myCalendarActions } from './actions';
import { myCalendarTaskRows } from './sagas';
import { MyCalendarWidgetSelectors } from './selectors';

const EVENTS = 'GET /manage/v1/user/events';
const question = {
  uidPage: 'page',
  uidWidget: 'calendar',
  reason: 'load',
  query: { displayMode: 'month' },
} as const;

const open = async () => {
  const opened = await openSignedInStore([...myCalendarTaskRows, ...courseTaskRows]);
  return {
    ...opened,
    load: () => opened.ask<MyCalendarResponse>((callbacks) => myCalendarActions.request(question, callbacks)),
  };
};

test('all events of the period come, those of a session for as long as the learner has a seat', async () => {
  const { ask, sandbox, load } = await open();
  const { events, hasMoreData } = await load();
  expect(events.length).toBeGreaterThan(100);
  expect(hasMoreData).toBe(false);
  expect(sandbox.received(EVENTS).length).toBeGreaterThan(3);
  expect(events.map(({ start }) => start)).toEqual(events.map(({ start }) => start).sort());
  expect(events.map(({ sessionName }) => sessionName)).not.toContain('Day off after the night');

  const masterclass = events.filter(({ courseId }) => courseId === '33');
  expect(masterclass).toHaveLength(5);
  await ask((callbacks) => unenrollToClassroomSession('33', '331', callbacks));
  expect((await load()).events).toHaveLength(events.length - masterclass.length);
});

test('a page that fails takes no event away', async () => {
  const { store, sandbox, load } = await open();
  const { events } = await load();
  sandbox.disturb(EVENTS, { status: 500, when: ({ query }) => query.get('page') === '2' });
  await expect(load()).rejects.toMatchObject({ code: 500 });
  const entry = MyCalendarWidgetSelectors.getEntry(store.getState(), question.uidWidget);
  expect([entry?.status, entry?.data?.events.length]).toEqual(['failed', events.length]);
});

test('a platform that always promises more is asked for thirty pages', async () => {
  const { sandbox, load } = await open();
  const data = { items: [{ start: '2026/03/05 09:00:00' }], has_more_data: true };
  sandbox.disturb(EVENTS, { status: 200, body: { data } });
  expect((await load()).events).toHaveLength(30);
  expect(sandbox.received(EVENTS)).toHaveLength(30);
});
