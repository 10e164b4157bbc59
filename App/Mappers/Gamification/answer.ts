// What the platform sends, as it spells it.

type Maybe<Value> = Value | null | undefined;
type Listed<Item> = Maybe<{ items?: Maybe<readonly Item[]> }>;

export interface RawGamificationSummary {
  points?: Maybe<number | string>;
  coins?: Maybe<number | string>;
}

export interface RawPosition {
  id_user?: Maybe<number | string>;
  position?: Maybe<number>;
  points?: Maybe<number>;
  percentage?: Maybe<number>;
  lastAssign?: Maybe<string>;
  is_me?: Maybe<boolean>;
  user?: Maybe<{
    firstname?: Maybe<string>;
    lastname?: Maybe<string>;
    username?: Maybe<string>;
    avatar?: Maybe<string>;
  }>;
}

export interface RawLeaderboard {
  id_board: number | string;
  name?: Maybe<string>;
  is_active?: Maybe<boolean>;
  is_visible?: Maybe<boolean>;
  default?: Maybe<boolean>;
  positions?: Maybe<readonly RawPosition[]>;
  my_position?: Maybe<RawPosition>;
}

export interface RawBadge {
  id_badge: number | string;
  id_user?: Maybe<number | string>;
  badge_name?: Maybe<string>;
  bdage_description?: Maybe<string>;
  badge_icon?: Maybe<string>;
  badge_icon_original?: Maybe<string>;
  issued_on?: Maybe<string>;
  total_score?: Maybe<number>;
  total_badges_count?: Maybe<number>;
  is_shareable?: Maybe<boolean>;
}

export interface RawContest {
  id: number | string;
  id_badge?: Maybe<number | string>;
  name?: Maybe<string>;
  description?: Maybe<string>;
  goal?: Maybe<string>;
  icon?: Maybe<string>;
  /** On the clocks of `timezone`, as `to_date` is. */
  from_date?: Maybe<string>;
  to_date?: Maybe<string>;
  timezone?: Maybe<string>;
  rank?: Maybe<number>;
  score?: Maybe<number>;
}

export interface RawGamificationData {
  leaderboards?: Listed<RawLeaderboard>;
  badges?: Listed<RawBadge>;
  contests?: Listed<RawContest>;
}
