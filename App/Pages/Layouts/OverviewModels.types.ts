import type { Badge, GamificationSummary } from 'App/Mappers/Gamification/records';

export interface GamificationLayoutModel {
  summary: GamificationSummary;
  badges: readonly Badge[];
  showBadges: boolean;
  showSeeAllBadges: boolean;
  showLeaderboards: boolean;
  showContests: boolean;
  onBadgePress: (badge: Badge) => void;
  onBadgeActionsPress: (badge: Badge) => void;
  onLeaderboardsPress: () => void;
  onContestsPress: () => void;
  onSeeAllBadgesPress: () => void;
}
