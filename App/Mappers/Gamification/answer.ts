// What the platform sends, as it spells it.

import type { Figure, Flag, Id } from '../answerFields';

type Maybe<Value> = Value | null | undefined;
type Listed<Item> = Maybe<{ items?: Maybe<readonly Item[]> }>;

export interface RawGamificationSummary {
  points?: Figure;
  coins?: Figure;
}

export interface RawPosition {
  id_user?: Id | null;
  position?: Figure;
  points?: Figure;
  percentage?: Figure;
  lastAssign?: Maybe<string>;
  is_me?: Flag;
  user?: Maybe<{
    firstname?: Maybe<string>;
    lastname?: Maybe<string>;
    username?: Maybe<string>;
    avatar?: Maybe<string>;
  }>;
}

export interface RawLeaderboard {
  id_board: Id;
  name?: Maybe<string>;
  is_active?: Flag;
  is_visible?: Flag;
  default?: Flag;
  positions?: Maybe<readonly RawPosition[]>;
  my_position?: Maybe<RawPosition>;
}

export interface RawBadge {
  id_badge: Id;
  id_user?: Id | null;
  badge_name?: Maybe<string>;
  bdage_description?: Maybe<string>;
  badge_icon?: Maybe<string>;
  badge_icon_original?: Maybe<string>;
  issued_on?: Maybe<string>;
  total_score?: Figure;
  total_badges_count?: Figure;
  is_shareable?: Flag;
}

export interface RawContest {
  id: Id;
  id_badge?: Id | null;
  name?: Maybe<string>;
  description?: Maybe<string>;
  goal?: Maybe<string>;
  icon?: Maybe<string>;
  /** On the clocks of `timezone`, as `to_date` is. */
  from_date?: Maybe<string>;
  to_date?: Maybe<string>;
  timezone?: Maybe<string>;
  rank?: Figure;
  score?: Figure;
}

export interface RawGamificationData {
  leaderboards?: Listed<RawLeaderboard>;
  badges?: Listed<RawBadge>;
  contests?: Listed<RawContest>;
}
