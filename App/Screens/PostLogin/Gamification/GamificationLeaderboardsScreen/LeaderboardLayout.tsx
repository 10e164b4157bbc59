import { View } from 'react-native';

import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { t } from 'App/I18n/i18n';
import type { Leaderboard } from 'App/Mappers/Gamification/records';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

import { GamificationCard } from '../shared/GamificationCard';
import { LeaderboardHead } from '../shared/LeaderboardHead';
import { PositionHeading, PositionRow } from '../shared/PositionRow';

const PLACES_SHOWN = 3;

interface LeaderboardLayoutProps {
  leaderboard: Leaderboard;
  onPressAll: () => void;
}

/** The learner's place and the first three. */
export const LeaderboardLayout = ({ leaderboard, onPressAll }: LeaderboardLayoutProps) => {
  const { positions } = leaderboard;
  const styles = getStyles();
  return (
    <GamificationCard>
      <LeaderboardHead {...leaderboard} />
      {positions.length > 0 && <PositionHeading text={t('mobile.Top 3')} />}
      {positions.slice(0, PLACES_SHOWN).map((position) => (
        <PositionRow key={position.idUser} position={position} idPrefix="gamification-user-position" />
      ))}
      {positions.length > PLACES_SHOWN && (
        <>
          <View style={styles.line} />
          <ListSimpleItem type="custom" title={t('mobile.View all participants')} onPress={onPressAll} />
        </>
      )}
    </GamificationCard>
  );
};

const getStyles = themedStyles(() => ({
  line: { height: 1, marginTop: Spacing.xs, backgroundColor: ColorsHelper.get('color_border_neutral') },
}));
