import { useMemo, useState } from 'react';

import { Outline } from 'App/Components/Accessibility/Outline';
import type { ToolbarAction } from 'App/Components/Bars/Toolbar';
import type { LoItem } from 'App/Mappers/LearningObject/records';
import { ComingSoon } from 'App/Players/shared/ComingSoon';
import type { CoursePlayerProps } from 'App/Players/shared/CoursePlayer';
import { PlayerFrame } from 'App/Players/shared/PlayerFrame';
import { PlayerFailure, PlayerLoading } from 'App/Players/shared/PlayerNotice';
import { useOnOpen } from 'App/Players/shared/useOnOpen';
import { useLoad } from 'App/Requests/useLoad';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import type { AnyRequest } from 'App/Store/core/action';
import { useAppSelector } from 'App/Store/hooks';
import { LOReducerSelectors } from 'App/Store/LearningObject/selectors';

import { getPlayerKind } from './playerKinds';
import { useLastKnown } from './useLastKnown';
import { type Reports, useReports } from './useReports';

type ObjectPlayerProps = Omit<CoursePlayerProps, keyof Reports | 'launchParams' | 'embeddableLo'>;

/** Whether an object plays from the device or from the platform, and with which player. */
const planPlay = ({ type, currentResourceItem }: LoItem, isOfflineMode: boolean) => {
  const { Player, fetch, offlineOnly } = getPlayerKind(type);
  if (offlineOnly && isOfflineMode) return { Player: offlineOnly.Player, currentResourceItem };
  return { Player, fetch: currentResourceItem && !offlineOnly ? undefined : fetch, currentResourceItem };
};

const toDisabled = (action: ToolbarAction) => ({ ...action, disabled: true });

/** One object from its fetch to its player. The plan is made once: a download that ends meanwhile restarts nothing. */
export const ObjectPlayer = ({ item: listedItem, ...props }: ObjectPlayerProps) => {
  const { id } = listedItem;
  const isOfflineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const [{ Player, fetch, currentResourceItem }] = useState(() => planPlay(listedItem, isOfflineMode));
  const item = useMemo(() => ({ ...listedItem, currentResourceItem }), [listedItem, currentResourceItem]);
  const launchParams = useLastKnown(useAppSelector((state) => LOReducerSelectors.getLaunchParams(state, id)));
  const embeddableLo = useLastKnown(useAppSelector((state) => LOReducerSelectors.getEmbeddableLo(state, id)));
  const reports = useReports(listedItem);

  const [load, loadStatus] = useLoad((request: AnyRequest) => request);
  // What shows would be out of date.
  const isOutdated = useAppSelector((state) => LOReducerSelectors.getRefresh(state, id) === 'failed');
  const status = isOutdated && loadStatus === 'ready' ? 'failed' : loadStatus;
  useOnOpen(() => fetch && load(fetch(id)));

  if (!Player) return <ComingSoon {...props} />;
  if (!fetch) return <Player {...props} {...reports} item={item} />;
  if (status === 'ready')
    return <Player {...props} {...reports} item={item} launchParams={launchParams} embeddableLo={embeddableLo} />;
  const { title, onClose, headerActions } = props;
  if (status === 'failed')
    return (
      <PlayerFrame title={title} onClose={onClose} headerActions={headerActions}>
        <PlayerFailure onTryAgain={props.reload} />
      </PlayerFrame>
    );
  return (
    <Outline>
      <PlayerFrame title={title} onClose={onClose} headerActions={headerActions?.map(toDisabled)}>
        <PlayerLoading />
      </PlayerFrame>
    </Outline>
  );
};
