import { FlatList } from 'react-native';

import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { BadgeRow } from 'App/Pages/Gamification/BadgeRow';
import { useBadgeActions } from 'App/Pages/Gamification/useBadgeActions';

import { GamificationFrame, gamificationStyles } from '../shared/GamificationFrame';

export const GamificationAllBadgesScreen = ({ route }: ScreenProps<typeof Screen.GAMIFICATION_ALL_BADGES>) => {
  const { openBadgeModal, openBadgeActionSheet } = useBadgeActions();
  return (
    <GamificationFrame title={t('gamification.My Badges')}>
      <FlatList
        testID="gamification-badges-list"
        data={route.params.badges}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <BadgeRow
            idPrefix="gamification-all-badge"
            badge={item}
            onPress={() => openBadgeModal(item)}
            onPressMenu={() => openBadgeActionSheet(item)}
          />
        )}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[gamificationStyles.column, gamificationStyles.rows]}
      />
    </GamificationFrame>
  );
};
