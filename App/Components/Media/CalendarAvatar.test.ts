import { afterEach, expect, test } from 'vitest';

import { dayjs, loadDateLocale } from 'App/I18n/dates';

import { getTileMonths } from './CalendarAvatar';

afterEach(() => void dayjs.locale('en'));

test.each([
  ['de', 'Jun', 'Jul'],
  ['fr', 'juin', 'juil.'],
  ['vi', 'Th06', 'Th07'],
])('a tile in "%s" tells June from July', (language, ...months) => {
  dayjs.locale(loadDateLocale(language));
  expect(getTileMonths().slice(5, 7)).toEqual(months);
});
