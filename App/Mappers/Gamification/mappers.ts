import { toAddress, toList, toOptionalNumber, toText, toUnescapedText } from '../answerFields';
import type * as Raw from './answer';
import type * as Records from './records';

const toNumber = (value: unknown): number => toOptionalNumber(value) ?? 0;

export const toSummary = ({ points, coins }: Raw.RawGamificationSummary): Records.GamificationSummary => ({
  points: toNumber(points),
  coins: toOptionalNumber(coins) || undefined,
});

const toUser = (user: NonNullable<Raw.RawPosition['user']>): Records.LeaderboardPosition['user'] => ({
  firstname: toUnescapedText(user.firstname),
  lastname: toUnescapedText(user.lastname),
  username: toUnescapedText(user.username),
  avatar: toAddress(user.avatar) ?? '',
});

const toPosition = (raw: Raw.RawPosition): Records.LeaderboardPosition => ({
  points: toNumber(raw.points),
  lastAssign: toText(raw.lastAssign),
  idUser: toText(raw.id_user),
  isMe: raw.is_me ?? false,
  percentage: toNumber(raw.percentage),
  position: toNumber(raw.position),
  user: raw.user ? toUser(raw.user) : undefined,
});

/** The platform may list the learner among the others, or only apart from them. */
const withOwnPosition = (
  positions: Records.LeaderboardPosition[],
  own: Records.LeaderboardPosition | undefined,
): Records.LeaderboardPosition[] =>
  own && own.position > 0 && !positions.some(({ idUser }) => idUser === own.idUser)
    ? [...positions, own].sort((one, other) => one.position - other.position)
    : positions;

const toLeaderboard = (raw: Raw.RawLeaderboard): Records.Leaderboard => {
  const myPosition = raw.my_position ? toPosition(raw.my_position) : undefined;
  return {
    id: String(raw.id_board),
    title: toUnescapedText(raw.name),
    isActive: raw.is_active ?? false,
    isVisible: raw.is_visible ?? false,
    isDefault: raw.default ?? false,
    positions: withOwnPosition(toList(raw.positions).map(toPosition), myPosition),
    myPosition,
  };
};

const toBadge = (raw: Raw.RawBadge): Records.Badge => ({
  id: String(raw.id_badge),
  idUser: toText(raw.id_user),
  score: toNumber(raw.total_score),
  issuedOn: toText(raw.issued_on),
  icon: { small: toAddress(raw.badge_icon) ?? '', original: toAddress(raw.badge_icon_original) ?? '' },
  name: toUnescapedText(raw.badge_name),
  // The platform spells it so.
  description: toUnescapedText(raw.bdage_description),
  count: toNumber(raw.total_badges_count),
  isShareable: raw.is_shareable ?? true,
});

const toContest = (raw: Raw.RawContest): Records.Contest => ({
  id: String(raw.id),
  idBadge: toText(raw.id_badge),
  fromDate: toText(raw.from_date),
  toDate: toText(raw.to_date),
  timezone: toText(raw.timezone),
  name: toUnescapedText(raw.name),
  description: toText(raw.description),
  goal: toUnescapedText(raw.goal),
  icon: toText(raw.icon),
  rank: toNumber(raw.rank),
  score: toNumber(raw.score),
});

export const toGamificationData = (raw: Raw.RawGamificationData): Records.GamificationData => ({
  leaderboards: toList(raw.leaderboards?.items).map(toLeaderboard),
  badges: toList(raw.badges?.items).map(toBadge),
  contests: toList(raw.contests?.items).map(toContest),
});
