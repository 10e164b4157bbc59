import * as AssetApi from 'App/Api/AssetApi';
import { useSteady } from 'App/Components/hooks/useSteady';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import type { ContentExclusion } from 'App/Mappers/Asset/records';
import type { ExternalContentItem } from 'App/Mappers/Channels/records';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { platformCall } from 'App/Store/core/platformCall';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { toExcludedNotice } from './excludedNotice';
import { useAct } from './useAct';
import type { CardMenuInput } from './useCardMenu';

const exclude = platformCall(AssetApi.markKestruneContentNotInteresting);
const undoExclusion = platformCall(AssetApi.undoMarkKestruneContentNotInteresting);

/** What the menu of a curated article does. */
export const useArticleActions = ({ navigation, reload }: CardMenuInput) => {
  const act = useAct();
  const { showSnackbar } = useSnackbarContext();

  const onUndone = () => {
    trackUserActivity('VD_UNDO_MARK_CONTENT_NOT_INTERESTING');
    reload();
  };
  const onExcluded = ({ id }: ContentExclusion) => {
    reload();
    showSnackbar(toExcludedNotice(() => act(undoExclusion({ exclusionId: id }, { onSuccess: onUndone }))));
    trackUserActivity('VD_BS_MARK_CONTENT_NOT_INTERESTING');
  };

  return {
    share: useSteady(({ uri, imageUrl, title, description }: ExternalContentItem) => {
      const kestrune = { url: uri, image: imageUrl, title, description };
      navigation.navigate(Screen.CONTRIBUTE_LINK_NEW, { transition: MODAL_TRANSITION, kestrune });
      trackUserActivity('VD_BS_OPEN_SHARE_CONTENT');
    }),
    exclude: useSteady(({ id, title, description, uri, areasOfImprovement }: ExternalContentItem) => {
      act(
        exclude(
          {
            assetId: id,
            title,
            description,
            linkUrl: uri,
            skill: areasOfImprovement[0]?.areaOfImprovementName ?? '',
          },
          { onSuccess: onExcluded },
        ),
      );
    }),
  };
};
