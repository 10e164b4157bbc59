import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { ComingSoon } from 'App/Players/shared/ComingSoon';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { usePlayerScreen } from '../usePlayerScreen';
import { getAssetKind } from './assetKinds';

/** Plays one asset, the photos of a post or a place, or a webinar's recording. */
export const InformalContentPlayer = ({ route }: ScreenProps<typeof Screen.INFORMAL_CONTENT_PLAYER>) => {
  const { item, initialItemIndex = 0, localMode = false } = route.params;
  const close = usePlayerScreen();
  const { Player = ComingSoon, LocalPlayer = Player, event } = getAssetKind(item.type);
  const Chosen = localMode ? LocalPlayer : Player;
  return (
    <Skeleton
      type="Hidden"
      safeAreaDisable
      disableLockOrientation
      onHomePress={close}
      onDidFocus={() => event && trackUserActivity(event)}
    >
      <Chosen item={item} title={item.title ?? ''} initialItemIndex={initialItemIndex} onClose={close} />
    </Skeleton>
  );
};
