import type { RawPosition } from 'App/Mappers/Gamification/answer';

import { accountData, getAvatar } from '../account/data';
import type { Person } from '../account/people';
import { toPlatformTime } from '../answers';
import type { ReadData } from '../data';
import type { SignedInCall } from '../routing';
import { addUp, type Award, getAwards } from './badges';

/** What each person has earned. */
export type Standings = readonly { person: Person; awards: readonly Award[] }[];

export const getStandings = (data: ReadData): Standings =>
  data(accountData).people.map((person) => ({ person, awards: getAwards(data, person.id) }));

/** Everybody who takes part, by the points that count; those with the same points share their place. */
export const rank = (
  { platform, person: learner }: SignedInCall,
  standings: Standings,
  counts: (award: Award) => boolean,
): RawPosition[] => {
  const rows = standings
    .map(({ person, awards }) => {
      const own = awards.filter(counts);
      return { person, points: addUp(own), last: own[0]?.time };
    })
    .toSorted((one, other) => other.points - one.points);
  const most = rows[0]?.points || 1;
  return rows.map(({ person, points, last }) => ({
    id_user: person.id,
    position: rows.findIndex((row) => row.points === points) + 1,
    points,
    percentage: Math.round((points / most) * 100),
    lastAssign: last ? toPlatformTime(last) : null,
    is_me: person.id === learner.id,
    user: {
      firstname: person.firstName,
      lastname: person.lastName,
      username: person.username,
      avatar: getAvatar(person, platform),
    },
  }));
};
