export interface GamificationSummary {
  points: number;
  /** Absent on a platform without coins. */
  coins?: number;
}

export interface LeaderboardPosition {
  points: number;
  lastAssign: string;
  idUser: string;
  isMe: boolean;
  percentage: number;
  position: number;
  user?: { firstname: string; lastname: string; username: string; avatar: string };
}

export interface Leaderboard {
  id: string;
  title: string;
  isActive: boolean;
  isVisible: boolean;
  isDefault: boolean;
  positions: LeaderboardPosition[];
  myPosition?: LeaderboardPosition;
}

export interface Badge {
  id: string;
  idUser: string;
  score: number;
  /** "YYYY-MM-DD HH:mm:ss" */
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
  fromDate: string;
  toDate: string;
  timezone: string;
  name: string;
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
