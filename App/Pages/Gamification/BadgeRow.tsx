import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { toTimeAgo } from 'App/I18n/DateHelper';
import { t } from 'App/I18n/i18n';
import type { Badge } from 'App/Mappers/Gamification/records';

/** "Awarded 3 days ago"; empty when the platform doesn't say when. */
export const getBadgeDescription = (issuedOn: string): string =>
  issuedOn && `${t('mobile.Awarded')} ${toTimeAgo(issuedOn)}`;

/** How often the badge was earned, where that is worth telling. */
const toCountMark = (count: number): string | undefined => {
  if (count < 2) return undefined;
  return count < 100 ? String(count) : '99+';
};

interface BadgeRowProps {
  badge: Badge;
  /** For tests: the page of the widget stays below the list of all badges. */
  idPrefix: string;
  onPress: () => void;
  onPressMenu: () => void;
}

export const BadgeRow = ({ badge, idPrefix, onPress, onPressMenu }: BadgeRowProps) => (
  <ListAvatarItem
    type="gamification-with-action"
    title={badge.name}
    description={getBadgeDescription(badge.issuedOn)}
    avatarSource={{ uri: badge.icon.original, fallback: badge.icon.small }}
    avatarIcon="cup"
    avatarSize="xl"
    avatarIsRounded={false}
    badgeText={toCountMark(badge.count)}
    totalScore={badge.score}
    onPressMain={onPress}
    onPressRightIcon={onPressMenu}
    testID={`${idPrefix}-${badge.name}`}
  />
);
