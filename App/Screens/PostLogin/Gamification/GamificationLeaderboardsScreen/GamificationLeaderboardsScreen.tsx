import { FlatList } from 'react-native';

import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';

import { GamificationFrame, gamificationStyles } from '../shared/GamificationFrame';
import { LeaderboardLayout } from './LeaderboardLayout';

export const GamificationLeaderboardsScreen = ({
  navigation,
  route,
}: ScreenProps<typeof Screen.GAMIFICATION_LEADERBOARDS>) => (
  <GamificationFrame title={t('gamification.Leaderboards')} hasCards>
    <FlatList
      data={route.params.leaderboards}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <LeaderboardLayout
          leaderboard={item}
          onPressAll={() => navigation.navigate(Screen.GAMIFICATION_ALL_PARTICIPANTS, { leaderboard: item })}
        />
      )}
      tabIndex={0}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[gamificationStyles.column, gamificationStyles.cards]}
    />
  </GamificationFrame>
);
