import { View } from 'react-native';

import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { Avatar } from 'App/Components/Media/Avatar';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { Badge, GamificationSummary } from 'App/Mappers/Gamification/records';
import { BadgeRow } from 'App/Pages/Gamification/BadgeRow';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import type { GlyphName } from 'App/Theme/Icons';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';
import { capitalize } from 'App/Utils/Basics/TextHelpers';

const BADGES_SHOWN = 3;

interface GamificationLayoutProps {
  summary: GamificationSummary;
  badges: readonly Badge[];
  onBadgePress: (badge: Badge) => void;
  onBadgeActionsPress: (badge: Badge) => void;
  // Each of these ways is there only with its handler.
  onSeeAllBadgesPress: (() => void) | undefined;
  onLeaderboardsPress: (() => void) | undefined;
  onContestsPress: (() => void) | undefined;
}

const Tile = ({ id, icon, label, value }: { id: string; icon: GlyphName; label: string; value: number }) => (
  <View testID={`gamification-${id}-${value}`} style={getStyles().tile}>
    <Avatar size="lg" icon={icon} isDark />
    <View style={getStyles().figure}>
      <TypographyText typography="title_02">{value}</TypographyText>
      <TypographyText typography="subtitle" color="secondary">
        {label}
      </TypographyText>
    </View>
  </View>
);

/** A row that opens another screen. Without `onPress` there is none. */
const LinkRow = ({ id, title, text, onPress }: { id: string; title: string; text?: string; onPress?: () => void }) =>
  onPress ? (
    <ListSimpleItem type="custom" title={title} description={text} onPress={onPress} testID={`gamification-${id}`} />
  ) : null;

export const GamificationLayout = ({ summary, badges, ...model }: GamificationLayoutProps) => {
  const styles = getStyles();
  const { onLeaderboardsPress, onContestsPress } = model;
  return (
    <View style={styles.content}>
      <View style={styles.tiles}>
        <Tile id="points" icon="star-circle" label={capitalize(t('standard.points'))} value={summary.points} />
        {summary.coins ? <Tile id="coins" icon="dollar" label={t('gamification.Coins')} value={summary.coins} /> : null}
      </View>
      <View style={styles.separator} />
      {badges.length > 0 && (
        <>
          <TypographyText typography="title_04" role="heading" aria-level={3} style={styles.heading}>
            {t('gamification.Recently Achieved Badges')}
          </TypographyText>
          {badges.slice(0, BADGES_SHOWN).map((badge) => (
            <BadgeRow
              key={badge.id}
              idPrefix="gamification-badge"
              badge={badge}
              onPress={() => model.onBadgePress(badge)}
              onPressMenu={() => model.onBadgeActionsPress(badge)}
            />
          ))}
          {badges.length > BADGES_SHOWN && (
            <LinkRow id="see-all-badges" title={t('mobile.See all badges')} onPress={model.onSeeAllBadgesPress} />
          )}
          {(onLeaderboardsPress || onContestsPress) && <View style={styles.separator} />}
        </>
      )}
      <LinkRow
        id="leaderboards"
        title={t('gamification.Leaderboards')}
        text={t('mobile.Discover how you are ranked')}
        onPress={onLeaderboardsPress}
      />
      <LinkRow
        id="contests"
        title={t('gamification.Contests')}
        text={t('mobile.Participate, win and get amazing prizes')}
        onPress={onContestsPress}
      />
    </View>
  );
};

const getStyles = themedStyles(() => ({
  content: { paddingBottom: Spacing.xs },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    gap: Spacing.md,
    padding: Spacing.md,
  },
  tile: { flexDirection: 'row', alignItems: 'center', gap: Spacing.sm },
  figure: { flexShrink: 1 },
  separator: { height: 1, marginVertical: Spacing.xs, backgroundColor: ColorsHelper.get('color_border_neutral') },
  heading: { paddingHorizontal: LayoutMetrics.MARGIN_HORIZONTAL, paddingTop: Spacing.md, paddingBottom: Spacing.xs },
}));
