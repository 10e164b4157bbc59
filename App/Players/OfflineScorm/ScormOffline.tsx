import { useImperativeHandle, useRef, useState } from 'react';

import { RaisedButton } from 'App/Components/Buttons/Button';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { t } from 'App/I18n/i18n';
import { extractScoId } from 'App/Mappers/LearningObject/loIds';
import type { LoItem } from 'App/Mappers/LearningObject/records';
import type { User } from 'App/Mappers/Session/records';
import { useOnOpen } from 'App/Players/shared/useOnOpen';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';

import type { CoursePlayerProps } from '../shared/CoursePlayer';
import { PlayerFrame } from '../shared/PlayerFrame';
import { PlayerFailure, PlayerLoading, PlayerNotice } from '../shared/PlayerNotice';
import type { PlayerURLHandle } from '../shared/PlayerURL';
import type { LauncherOrder } from './messages';
import { ScormOfflineView } from './ScormOfflineView';
import { type StoredPackage, usePackage } from './usePackage';

type PackagePlayerProps = CoursePlayerProps & { stored: StoredPackage };

const toStoredPackage = (item: LoItem, user: User | undefined): StoredPackage | undefined => {
  const { courseId, currentResourceItem: resource, currentTrackingItem: trackingKey } = item;
  if (!user || !resource || !trackingKey) return undefined;
  const name = [user.lastname, user.firstname].filter(Boolean).join(', ') || user.username;
  return { courseId, resource, trackingKey, learner: { id: user.userId, name }, scoId: extractScoId(item.id) };
};

/** After Finish the content can save nothing more, so it makes room for this. */
const Saved = ({ isCompleted, onClose }: { isCompleted: boolean; onClose: () => void }) => (
  <PlayerNotice>
    <BlankSlate
      type="svg"
      svg={isCompleted ? 'WellDone' : 'TakeABreak'}
      title={t(isCompleted ? 'standard.Completed' : 'standard.In progress')}
      subtitle={t('standard.Automatically saved')}
    />
    <RaisedButton label={t('standard.Close')} textStyle="uppercase" onPress={onClose} />
  </PlayerNotice>
);

const ToNextChapter = ({ play }: { play: () => void }) => {
  useOnOpen(play);
  return <PlayerLoading />;
};

const PackagePlayer = (props: PackagePlayerProps) => {
  const { ref, item, stored, title, onClose, onTrackDB, reload, playNextChapter } = props;
  const { phase, fail, finish } = usePackage(stored);
  const page = useRef<PlayerURLHandle>(null);
  const isLeaving = useRef(false);
  const unload = () => {
    isLeaving.current = true;
    page.current?.postWebViewMessage({ type: 'UNLOAD' } satisfies LauncherOrder);
  };
  useImperativeHandle(ref, () => (phase.name === 'running' ? { unload } : {}));

  if (phase.name === 'finished') {
    if (phase.isCompleted && playNextChapter) return <ToNextChapter play={playNextChapter} />;
    return <Saved isCompleted={phase.isCompleted} onClose={onClose} />;
  }
  if (phase.name === 'running')
    return (
      <ScormOfflineView
        ref={page}
        item={item}
        title={title}
        launch={phase.launch}
        onTrackDB={onTrackDB}
        onFinish={(isCompleted) => {
          if (!isLeaving.current) finish(isCompleted);
        }}
        onFailure={fail}
      />
    );
  if (phase.name === 'loading') return <PlayerLoading />;
  return <PlayerFailure onTryAgain={reload} />;
};

/** A chapter of a downloaded SCORM package in offline mode. */
export const ScormOffline = (props: CoursePlayerProps) => {
  const { item, title, onClose, headerActions } = props;
  const user = useAppSelector(SessionReducerSelectors.getLoggedUser);
  const [stored] = useState(() => toStoredPackage(item, user));
  return (
    <PlayerFrame title={title} onClose={onClose} headerActions={headerActions} toolbar="upright">
      {stored ? <PackagePlayer {...props} stored={stored} /> : <PlayerFailure />}
    </PlayerFrame>
  );
};
