import type { Badge, GamificationSummary } from 'App/Mappers/Gamification/records';
import type { ActivityOverview } from 'App/Store/ActivityOverview/actions';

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

export interface ActivityOverviewLayoutModel {
  id: string;
  data: ActivityOverview | undefined;
  /** What the learner has done with others. */
  social: boolean;
  coursesStatus: boolean;
  invitationsChannelEnabled: boolean;
  navigateToMyChannel: () => void;
  navigateToInvitations: () => void;
}
