import { useEffect, useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { announce } from 'App/Components/Accessibility/announce';
import { NothingHere } from 'App/Components/Feedback/LoadState';
import { FilterInput } from 'App/Components/Inputs/FilterInput';
import { FlowList } from 'App/Components/Lists/FlowList';
import { minHeightListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { countItems } from 'App/I18n/counts';
import { t } from 'App/I18n/i18n';
import type { LeaderboardPosition } from 'App/Mappers/Gamification/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { Spacing } from 'App/Theme/Metrics';

import { GamificationFrame, gamificationStyles } from '../shared/GamificationFrame';
import { LeaderboardHead } from '../shared/LeaderboardHead';
import { PositionHeading, PositionRow } from '../shared/PositionRow';
import { getFilteredPositions } from '../shared/positions';

const onePage = ['page'];

const getKey = ({ idUser, position }: LeaderboardPosition) => `${position} ${idUser}`;

const renderPosition = (position: LeaderboardPosition) => (
  <PositionRow position={position} idPrefix="gamification-user-position" />
);

export const GamificationAllParticipantsScreen = ({
  route,
}: ScreenProps<typeof Screen.GAMIFICATION_ALL_PARTICIPANTS>) => {
  const { leaderboard } = route.params;
  const { positions } = leaderboard;
  const [filter, setFilter] = useState('');
  const shown = useMemo(() => getFilteredPositions(positions, filter), [positions, filter]);
  useEffect(() => {
    if (filter) announce(countItems(shown.length));
  }, [filter, shown]);

  return (
    <GamificationFrame title={t('gamification.Leaderboard')}>
      <FlatList
        testID="gamification-all-partecipants"
        data={onePage}
        keyExtractor={String}
        renderItem={() => (
          <>
            <LeaderboardHead {...leaderboard} />
            <PositionHeading text={t('mobile.All Participants')} />
            <View style={styles.search}>
              <FilterInput placeholder={t('mobile.Search for')} onChangeFilter={setFilter} />
            </View>
            {shown.length > 0 ? (
              <FlowList
                data={shown}
                keyExtractor={getKey}
                renderItem={renderPosition}
                estimatedRowHeight={minHeightListAvatarItem()}
              />
            ) : (
              <View style={styles.slate}>
                <NothingHere />
              </View>
            )}
          </>
        )}
        tabIndex={0}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[gamificationStyles.column, styles.content]}
      />
    </GamificationFrame>
  );
};

const styles = StyleSheet.create({
  content: { paddingTop: Spacing.md },
  search: { paddingHorizontal: Spacing.md, paddingBottom: Spacing.xs },
  slate: { alignItems: 'center', paddingTop: Spacing.xl },
});
