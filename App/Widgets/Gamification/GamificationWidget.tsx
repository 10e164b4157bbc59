import { ListLoader } from 'App/Components/Lists/ListLoader';
import { Screen } from 'App/Navigation/Screens';
import { useBadgeActions } from 'App/Pages/Gamification/useBadgeActions';
import { LayoutColumn } from 'App/Pages/Layouts/LayoutColumn';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { gamificationActions } from 'App/Store/Gamification/actions';
import { GamificationReducerSelectors } from 'App/Store/Gamification/selectors';
import { useAppSelector } from 'App/Store/hooks';

import { useWidgetData } from '../shared/useWidgetData';
import type { WidgetProps } from '../shared/Widget.types';
import { WidgetFrame } from '../shared/WidgetFrame';
import { WidgetState } from '../shared/WidgetState';
import { GamificationLayout } from './GamificationLayout';

const ROW_HEIGHT = 72;

/** Points, badges and the ways to the leaderboards and contests. */
export const GamificationWidget = (props: WidgetProps<'gamification'>) => {
  const { navigation, uidWidget, widgetTitle, viewAllLink, displayItems } = props;
  const areContestsEnabled = useAppSelector(AppConfigReducerSelectors.isGamificationContestsEnabled);
  const { openBadgeModal, openBadgeActionSheet } = useBadgeActions();
  const source = useWidgetData(props, {
    actions: gamificationActions,
    select: GamificationReducerSelectors.getEntry,
    query: {},
  });

  const isWanted = (name: string) => displayItems.includes(name);
  const { summary, badges = [], contests = [] } = source.data ?? {};
  const leaderboards = source.data?.leaderboards.filter(({ isVisible }) => isVisible) ?? [];

  const openLeaderboards = () => {
    const [leaderboard, ...others] = leaderboards;
    if (leaderboard && others.length === 0) navigation.navigate(Screen.GAMIFICATION_ALL_PARTICIPANTS, { leaderboard });
    else navigation.navigate(Screen.GAMIFICATION_LEADERBOARDS, { leaderboards });
  };

  return (
    <WidgetFrame title={widgetTitle}>
      <LayoutColumn hasGround={source.data !== undefined}>
        <WidgetState source={source} isEmpty={!summary} outline={<ListLoader rows={4} rowHeight={ROW_HEIGHT} />}>
          {summary && (
            <GamificationLayout
              summary={summary}
              badges={isWanted('badges') ? badges : []}
              onBadgePress={openBadgeModal}
              onBadgeActionsPress={openBadgeActionSheet}
              onSeeAllBadgesPress={
                viewAllLink ? () => navigation.navigate(Screen.GAMIFICATION_ALL_BADGES, { badges }) : undefined
              }
              onLeaderboardsPress={isWanted('leaderboards') && leaderboards.length > 0 ? openLeaderboards : undefined}
              onContestsPress={
                isWanted('contests') && areContestsEnabled && contests.length > 0
                  ? () => navigation.navigate(Screen.GAMIFICATION_CONTESTS, { uidWidget })
                  : undefined
              }
            />
          )}
        </WidgetState>
      </LayoutColumn>
    </WidgetFrame>
  );
};
