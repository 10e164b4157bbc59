export interface GamificationSummary {
  points: number;
  /** Absent on a platform without coins. */
  coins?: number | undefined;
}

export interface LeaderboardPosition {
  points: number;
  lastAssign: string;
  idUser: string;
  isMe: boolean;
  percentage: number;
  position: number;
  user?: { firstname: string; lastname: string; username: string; avatar: string } | undefined;
}

export interface Leaderboard {
  id: string;
  title: string;
  isActive: boolean;
  isVisible: boolean;
  isDefault: boolean;
  /** By rank, the learner's own among them. */
  positions: LeaderboardPosition[];
  myPosition?: LeaderboardPosition | undefined;
}

/** One that the learner has earned, perhaps several times. */
export interface Badge {
  id: string;
  idUser: string;
  score: number;
  /** "YYYY-MM-DD HH:mm:ss", in UTC; may be empty. */
  issuedOn: string;
  icon: { small: string; original: string };
  name: string;
  description: string;
  count: number;
  isShareable: boolean;
}

export interface Contest {
  id: string;
  idBadge: string;
  /** "YYYY-MM-DD HH:mm:ss" on the clocks of `timezone`; may be empty. */
  fromDate: string;
  toDate: string;
  timezone: string;
  name: string;
  /** May hold HTML. */
  description: string;
  goal: string;
  icon: string;
  rank: number;
  score: number;
}

export interface GamificationData {
  leaderboards: Leaderboard[];
  badges: Badge[];
  contests: Contest[];
}
