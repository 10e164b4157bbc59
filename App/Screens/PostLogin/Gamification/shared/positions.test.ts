import { expect, test } from 'vitest';

import type { LeaderboardPosition } from 'App/Mappers/Gamification/records';

import { getDisplayName, getFilteredPositions } from './positions';

const people = [
  { firstname: 'Zoë', lastname: 'Ek', username: 'zoe.ek' },
  { firstname: 'Ravi', lastname: '', username: 'r(a)vi*' },
  undefined,
];
const positions = people.map((user, index): LeaderboardPosition => ({
  position: index + 1,
  points: 0,
  percentage: 0,
  lastAssign: '',
  idUser: String(index),
  isMe: false,
  user: user && { ...user, avatar: '' },
}));

test.each([
  ['', ['Zoë Ek', 'r(a)vi*', '']],
  ['ZOË E', ['Zoë Ek']],
  ['(a)', ['r(a)vi*']],
  ['*', ['r(a)vi*']],
  ['zoe.ek', []],
])('"%s" finds those who are shown by such a name', (filter, names) => {
  expect(getFilteredPositions(positions, filter).map(({ user }) => getDisplayName(user))).toEqual(names);
});
