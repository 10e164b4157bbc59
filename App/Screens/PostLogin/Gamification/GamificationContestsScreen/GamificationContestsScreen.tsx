import { FlatList } from 'react-native';

import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { none } from 'App/Store/core/none';
import { GamificationReducerSelectors } from 'App/Store/Gamification/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';

import { GamificationFrame, gamificationStyles } from '../shared/GamificationFrame';
import { ContestLayout } from './ContestLayout';

/** The contests of the widget that opened it, as they are now: a refresh shows at once. */
export const GamificationContestsScreen = ({ route }: ScreenProps<typeof Screen.GAMIFICATION_CONTESTS>) => {
  const { uidWidget } = route.params;
  const contests = useAppSelector(
    (state) => GamificationReducerSelectors.getEntry(state, uidWidget)?.data?.contests ?? none,
  );
  const learner = useAppSelector(SessionReducerSelectors.getLoggedUser);
  const user = learner && { ...learner, avatar: learner.avatar?.remote ?? '' };
  return (
    <GamificationFrame title={t('gamification.Contests')} hasCards>
      <FlatList
        testID="gamification-contests-list"
        data={contests}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <ContestLayout contest={item} user={user} />}
        tabIndex={0}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[gamificationStyles.column, gamificationStyles.cards]}
      />
    </GamificationFrame>
  );
};
