import type { RawContest } from 'App/Mappers/Gamification/answer';

import { readClock } from '../courseSessions/clocks';
import { defineData } from '../data';
import type { SignedInCall } from '../routing';
import type { Award } from './badges';
import { rank, type Standings } from './ranking';

interface Contest {
  id: number;
  name: string;
  description: string;
  goal: string;
  subjectId: number;
  /** The badge for the winner. */
  badgeId: number;
  zone: string;
  begin: number;
  end: number;
}

const DAY = 86_400_000;

const inDays = (days: number) => Date.now() + days * DAY;

/** One that runs, two that are coming, and two that are over. */
export const contestsData = defineData((): { contests: Contest[] } => ({
  contests: [
    {
      id: 1,
      name: 'Winter of coffee',
      description:
        '<p>Who knows the most about <b>coffee</b> when the days get longer? Every badge for a course about coffee counts.</p>',
      goal: 'The most points with courses about coffee',
      subjectId: 2,
      badgeId: 102,
      zone: 'Europe/Rome',
      begin: inDays(-20),
      end: inDays(11),
    },
    {
      id: 2,
      name: 'Quiet machines',
      description: '<p>For all who hear a pump before it fails.</p>',
      goal: 'The most points with courses about our machines',
      subjectId: 1,
      badgeId: 101,
      zone: 'America/Toronto',
      begin: inDays(6),
      end: inDays(36),
    },
    {
      id: 3,
      name: 'A good word',
      description: '',
      goal: 'The most points with courses in another language',
      subjectId: 9,
      badgeId: 109,
      zone: 'Asia/Tokyo',
      begin: inDays(0.2),
      end: inDays(14),
    },
    {
      id: 4,
      name: 'Safe through the autumn',
      description:
        '<p>Wet leaves, early darkness, heavy boxes.<br>The best three had <i>breakfast with the board</i>.</p>',
      goal: 'The most points with courses about safety and health',
      subjectId: 3,
      badgeId: 103,
      zone: 'Europe/Rome',
      begin: inDays(-95),
      end: inDays(-25),
    },
    {
      id: 5,
      name: 'Plant a tree',
      description: '<p>Tidewell planted a tree for every badge: 412 in all.</p>',
      goal: 'The most points with courses about planet and product',
      subjectId: 11,
      badgeId: 111,
      zone: 'America/Toronto',
      begin: inDays(-180),
      end: inDays(-120),
    },
  ],
}));

const toClock = (time: number, zone: string): string => {
  const { day, hour } = readClock(time, zone);
  return `${day} ${hour}`;
};

export const getContests = (call: SignedInCall, standings: Standings): RawContest[] => {
  const limit = Number(call.query.get('tabs[contests][get_upcoming]'));
  const { contests } = call.data(contestsData);
  const tooFarAhead = new Set(contests.filter(({ begin }) => begin > Date.now()).slice(limit));
  return contests
    .filter((contest) => !tooFarAhead.has(contest))
    .map(({ id, name, description, goal, subjectId, badgeId, zone, begin, end }) => {
      const counts = ({ offer, time }: Award) => offer.subject?.id === subjectId && time >= begin && time <= end;
      // Who has earned nothing takes no part.
      const own = rank(call, standings, counts).find(({ is_me, points }) => is_me && points);
      return {
        id,
        id_badge: badgeId,
        name,
        description,
        goal,
        icon: '',
        from_date: toClock(begin, zone),
        to_date: toClock(end, zone),
        timezone: zone,
        rank: own?.position ?? 0,
        score: own?.points ?? 0,
      };
    });
};
