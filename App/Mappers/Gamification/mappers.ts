import {
  toAddress,
  toDate,
  toFlag,
  toList,
  toNumber,
  toOptionalFlag,
  toOptionalNumber,
  toOptionalRecord,
  toText,
  toUnescapedText,
} from '../answerFields';
import type * as Raw from './answer';
import type * as Records from './records';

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
  lastAssign: toDate(raw.lastAssign),
  idUser: toText(raw.id_user),
  isMe: toFlag(raw.is_me),
  percentage: toNumber(raw.percentage),
  position: toNumber(raw.position),
  user: toOptionalRecord(raw.user, toUser),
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
  const myPosition = toOptionalRecord(raw.my_position, toPosition);
  return {
    id: toText(raw.id_board),
    title: toUnescapedText(raw.name),
    isActive: toFlag(raw.is_active),
    isVisible: toFlag(raw.is_visible),
    isDefault: toFlag(raw.default),
    positions: withOwnPosition(toList(raw.positions).map(toPosition), myPosition),
    myPosition,
  };
};

const toBadge = (raw: Raw.RawBadge): Records.Badge => ({
  id: toText(raw.id_badge),
  idUser: toText(raw.id_user),
  score: toNumber(raw.total_score),
  issuedOn: toDate(raw.issued_on),
  icon: { small: toAddress(raw.badge_icon) ?? '', original: toAddress(raw.badge_icon_original) ?? '' },
  name: toUnescapedText(raw.badge_name),
  // The platform spells it so.
  description: toUnescapedText(raw.bdage_description),
  count: toNumber(raw.total_badges_count),
  isShareable: toOptionalFlag(raw.is_shareable) ?? true,
});

const toContest = (raw: Raw.RawContest): Records.Contest => ({
  id: toText(raw.id),
  idBadge: toText(raw.id_badge),
  fromDate: toDate(raw.from_date),
  toDate: toDate(raw.to_date),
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
