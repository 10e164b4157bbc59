import type { LeaderboardPosition } from 'App/Mappers/Gamification/records';
import { toFullName } from 'App/Utils/Basics/TextHelpers';

type Named = Pick<NonNullable<LeaderboardPosition['user']>, 'firstname' | 'lastname' | 'username'>;

/** Rankings name people in full or by their user name. */
export const getDisplayName = (user: Named | undefined): string => {
  if (!user) return '';
  return user.firstname && user.lastname ? toFullName(user) : user.username;
};

/** Those whose shown name holds the text, whatever its capitals. */
export const getFilteredPositions = (
  positions: readonly LeaderboardPosition[],
  filter: string,
): readonly LeaderboardPosition[] => {
  const wanted = filter.toLowerCase();
  return wanted ? positions.filter(({ user }) => getDisplayName(user).toLowerCase().includes(wanted)) : positions;
};
