import type { RawLeaderboard } from 'App/Mappers/Gamification/answer';

import type { SignedInCall } from '../routing';
import { rank, type Standings } from './ranking';

interface Board {
  id: number;
  name: string;
  department?: string;
  /** Only what was earned in the last so many days. */
  days?: number;
  isHidden?: boolean;
  /** The learner's own place is not among the others. */
  isOwnPlaceApart?: boolean;
}

const DAY = 86_400_000;

const boards: readonly Board[] = [
  { id: 1, name: 'Everybody at Tidewell' },
  { id: 2, name: 'The last 30 days', days: 30, isOwnPlaceApart: true },
  { id: 3, name: 'Customer Care', department: 'Customer Care' },
  { id: 4, name: 'Guest match: Sales this quarter', department: 'Sales', days: 90 },
  { id: 5, name: 'Trial run', days: 7, isHidden: true },
];

export const getLeaderboards = (call: SignedInCall, standings: Standings): RawLeaderboard[] =>
  boards.map(({ id, name, department, days = Infinity, isHidden, isOwnPlaceApart }) => {
    const members = standings.filter(({ person }) => !department || person.department === department);
    const positions = rank(call, members, ({ time }) => time > Date.now() - days * DAY);
    return {
      id_board: id,
      name,
      is_active: true,
      is_visible: !isHidden,
      default: id === 1,
      positions: positions.filter(({ is_me }) => !is_me || !isOwnPlaceApart),
      my_position: positions.find(({ is_me }) => is_me) ?? null,
    };
  });
