import { useEffect, useLayoutEffect, useState } from 'react';

import type { ToolbarAction } from 'App/Components/Bars/Toolbar';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { t } from 'App/I18n/i18n';
import type { LoItem } from 'App/Mappers/LearningObject/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { AppActivity } from 'App/Platform/AppActivity';
import type { ActivityState } from 'App/Platform/AppActivity/types';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { Orientation } from 'App/Platform/Orientation';
import { PlayerFrame } from 'App/Players/shared/PlayerFrame';
import { PlayerFailure } from 'App/Players/shared/PlayerNotice';
import { useOnOpen } from 'App/Players/shared/useOnOpen';
import { useRecordHold } from 'App/Requests/useRecordHold';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { none } from 'App/Store/core/none';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { resetReducer } from 'App/Store/LearningObject/actions';
import { LOReducerSelectors } from 'App/Store/LearningObject/selectors';
import { startKeepAlive, stopKeepAlive } from 'App/Store/Session/actions';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { usePlayerScreen } from '../usePlayerScreen';
import { getChapterToPlay, getNeighbours } from './neighbours';
import { ObjectPlayer } from './ObjectPlayer';
import { getPlayerKind } from './playerKinds';
import { useDeparture } from './useDeparture';
import { useLastKnown } from './useLastKnown';

/** The list that the opener has asked for, and its rebuilds; another course's list is not taken. */
const useItems = () => {
  const listed = useAppSelector(LOReducerSelectors.getItems);
  const [courseId] = useState(listed[0]?.courseId);
  // A link in a page or a question can open a second player, which must not end a test in the first.
  useRecordHold(resetReducer, 'player');
  return useLastKnown<readonly LoItem[]>(listed[0]?.courseId === courseId ? listed : undefined) ?? none;
};

/** A package can keep the learner busy for longer than a session lasts without a request. */
const useKeepAlive = (courseId: string | undefined) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!courseId) return undefined;
    const follow = (state: ActivityState) => dispatch(state === 'active' ? startKeepAlive(courseId) : stopKeepAlive());
    follow(AppActivity.getCurrent());
    const stopListening = AppActivity.addListener(follow);
    return () => {
      stopListening();
      dispatch(stopKeepAlive());
    };
  }, [courseId, dispatch]);
};

/** The screen on which the learning objects of a course are played, one after another. */
export const FormalContentPlayer = ({ route }: ScreenProps<typeof Screen.FORMAL_CONTENT_PLAYER>) => {
  const { initialItemIndex, statusCourse, showToast } = route.params;
  const isOfflineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const mayStep = useAppSelector(AppConfigReducerSelectors.isLoNavigationAndCompletionEnabled);
  const items = useItems();
  // Online the platform chooses a package's chapter.
  const toPlayedId = (chosen: LoItem | undefined) =>
    chosen && (isOfflineMode ? getChapterToPlay(items, chosen) : chosen).id;
  // Every visit mounts a player of its own.
  const [visit, setVisit] = useState({ count: 0, loId: toPlayedId(items[initialItemIndex]) });
  const item = items.find(({ id }) => id === visit.loId);
  const { player, isUnloading, depart, close } = useDeparture(usePlayerScreen());
  useKeepAlive(item?.courseId);

  const isUpright = getPlayerKind(item?.type).isUpright === true && !DeviceInfo.isTablet;
  // Before the player's own effects, which may want another side; the player before may have left its own lock.
  useLayoutEffect(() => {
    if (!visit.loId) return;
    if (isUpright) Orientation.lockToPortrait();
    else Orientation.unlockAll();
  }, [isUpright, visit.loId]);

  const reportKind = ({ type }: LoItem) => {
    const { event, offlineEvent = event } = getPlayerKind(type);
    const name = isOfflineMode ? offlineEvent : event;
    if (name) trackUserActivity(name);
  };
  useOnOpen(() => {
    if (!item) return;
    reportKind(item);
    trackUserActivity('STARTED_LO', { type: item.type });
  });

  const open = (target: LoItem) => setVisit(({ count }) => ({ count: count + 1, loId: toPlayedId(target) }));
  const stepTo = (target: LoItem) =>
    depart(() => {
      reportKind(target);
      open(target);
    });
  const toStep = (label: string, target: LoItem | undefined): ToolbarAction => ({
    type: ToolbarActionType.SIMPLE_ACTION,
    label,
    disabled: !target || isUnloading,
    onPress: () => target && stepTo(target),
  });
  const { previous, next, nextChapter } = getNeighbours(items, visit.loId);
  const headerActions =
    mayStep && items.length > 1 ? [toStep(t('standard._PREV'), previous), toStep(t('standard._NEXT'), next)] : none;

  return (
    <Skeleton type="Hidden" safeAreaDisable disableLockOrientation={!isUpright} onHomePress={close}>
      {item ? (
        <ObjectPlayer
          key={visit.count}
          ref={player}
          item={item}
          title={item.title}
          onClose={close}
          headerActions={headerActions}
          reload={() => open(item)}
          playNextChapter={nextChapter && (() => stepTo(nextChapter))}
          statusCourse={statusCourse}
          showToast={showToast}
        />
      ) : (
        <PlayerFrame title="" onClose={close}>
          <PlayerFailure />
        </PlayerFrame>
      )}
    </Skeleton>
  );
};
