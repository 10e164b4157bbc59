import * as CardApi from 'App/Api/CardApi';
import { useSteady } from 'App/Components/hooks/useSteady';
import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { MyAssetItem } from 'App/Mappers/Asset/records';
import type { CourseAndLP } from 'App/Mappers/MyCourses/records';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import * as Looks from 'App/Pages/Cards/cardMenuLabels';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { platformCall } from 'App/Store/core/platformCall';
import { downloadAssetRequest, removeInformalContent } from 'App/Store/Download/actions';
import { DownloadReducerSelectors } from 'App/Store/Download/selectors';
import { useAppStore } from 'App/Store/hooks';
import { deletePlaylist } from 'App/Store/Playlist/actions';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { CardType } from 'App/Utils/Constants/CardType';
import { ADD_TO_PLAYLIST, HIDE, MARK_AS_OUTDATED, UNHIDE } from 'App/Utils/Constants/courses';
import { ActionType } from 'App/Utils/Overlays/ActionType';
import type { ActionSheetItem } from 'App/Utils/Overlays/Overlays.types';

import { CardItemHelper } from '../Cards/CardItemHelper';
import { toDeletePlaylistQuestion } from './deletePlaylistQuestion';
import { toRemoveDownloadQuestion } from './removeDownloadQuestion';
import { useAct } from './useAct';
import type { CardNavigation } from './useCardPress';

type Item = CourseAndLP | MyAssetItem;
type Look = Pick<ActionSheetItem, 'title' | 'icon'>;

export interface CardMenuInput {
  navigation: CardNavigation;
  /** Loads the list again. */
  reload: () => void;
  /** The menu begins with what can be done for offline use. */
  offersDownload?: boolean;
  offersOutdated?: boolean;
}

const hide = platformCall(CardApi.hideCard);
const unhide = platformCall(CardApi.unhideCard);
const mark = platformCall(CardApi.markCardOutdated);

const toOneCard = (item: Item): CardApi.OneCard => {
  const kind =
    item._type === CardType.MY_ASSET ? 'asset' : CardItemHelper.isLearningPlan(item) ? 'learningPlan' : 'course';
  return { kind, id: item.id };
};

const toEntry = (id: string, look: Look, onPress?: () => void): ActionSheetItem => ({
  id: `action::${id}`,
  type: ActionType.SIMPLE_ACTION,
  disabled: !onPress,
  ...look,
  onPress,
});

/** Opens what the learner may do with a course, a learning plan, an asset or a playlist. */
export const useCardMenu = ({ navigation, reload, offersDownload = false, offersOutdated = true }: CardMenuInput) => {
  const store = useAppStore();
  const act = useAct();
  const { openActionSheet } = useActionSheetContext();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const confirm = useConfirm();
  const tell = useTell();

  const reloadAndTell = (message: string) => {
    reload();
    tell(message);
  };
  const toCallbacks = <Result = void>(getMessage: (result: Result) => string) => ({
    onSuccess: (result: Result) => reloadAndTell(getMessage(result)),
    onError: () => {
      reload();
      showGenericErrorSnackbar();
    },
  });

  const getOfflineEntries = (item: Item): ActionSheetItem[] => {
    const { id, title } = item;
    const state = store.getState();
    const callbacks = { onSuccess: ({ message }: { message: string }) => tell(message) };
    if (item._type === CardType.MY_ASSET && DownloadReducerSelectors.getSlice(state).assetsDownloaded.includes(id)) {
      const look = Looks.getRemoveDownloadLabelAndIcon();
      const remove = () => act(removeInformalContent(id, title, callbacks));
      return [toEntry('delete', look, () => confirm(toRemoveDownloadQuestion(title, remove)))];
    }
    if (!AppConfigReducerSelectors.isOfflineEnabled(state)) return [];
    // Not through `act`: a download outlasts its list, and its end is still told.
    const request = downloadAssetRequest(id, { ...callbacks, onError: showGenericErrorSnackbar });
    return CardItemHelper.isAssetDownloadable(item)
      ? [toEntry('download', Looks.getDownloadLabelAndIcon(), () => void store.dispatch(request))]
      : [toEntry('download_not_available', Looks.getNoDownloadLabelAndIcon())];
  };

  const addToPlaylist = ({ id, type }: Item) => {
    const input = { transition: MODAL_TRANSITION, contentId: id, contentType: type } as const;
    openActionSheet([
      toEntry('playlist_add_item', Looks.getSelectPlaylistLabelAndIcon(), () =>
        navigation.navigate(Screen.PLAYLIST_ADD_ITEM, input),
      ),
      toEntry('playlist_create', Looks.getCreatePlaylistLabelAndIcon(), () =>
        navigation.navigate(Screen.PLAYLIST_CREATE, input),
      ),
    ]);
  };

  const getActionEntries = (item: Item, action: string): ActionSheetItem[] => {
    const card = toOneCard(item);
    if (action === HIDE) {
      const callbacks = toCallbacks(() =>
        t(
          'mobile.The item has been successfully hidden, use the "Hidden items" filters to restore the item visibility',
        ),
      );
      return [toEntry('hide', Looks.getHideLabelAndIcon(), () => act(hide(card, callbacks)))];
    }
    if (action === UNHIDE) {
      const callbacks = toCallbacks(() => t('mobile.The item has been successfully made visible again'));
      return [toEntry('unhide', Looks.getUnhideLabelAndIcon(), () => act(unhide(card, callbacks)))];
    }
    if (action === MARK_AS_OUTDATED && card.kind !== 'learningPlan' && offersOutdated) {
      const callbacks = toCallbacks(({ alreadyMarked }: { alreadyMarked: boolean }) =>
        alreadyMarked
          ? t('standard.You have already marked this content as outdated')
          : t('mobile.The content has been marked as outdated, the content owner will be notified'),
      );
      return [toEntry('mark_as_outdated', Looks.getMarkOutdatedLabelAndIcon(), () => act(mark(card, callbacks)))];
    }
    return action === ADD_TO_PLAYLIST
      ? [toEntry('playlist_add', Looks.getAddToPlaylistLabelAndIcon(), () => addToPlaylist(item))]
      : [];
  };

  const getOwnersEntries = (playlistId: string): ActionSheetItem[] => {
    const callbacks = { onSuccess: () => reloadAndTell(t('mobile.The playlist has been deleted successfully')) };
    return [
      toEntry('playlist_edit', Looks.getEditPlaylistLabelAndIcon(), () =>
        navigation.navigate(Screen.PLAYLIST_EDIT, { transition: MODAL_TRANSITION, playlistId }),
      ),
      toEntry('playlist_delete', Looks.getDeletePlaylistLabelAndIcon(), () =>
        confirm(toDeletePlaylistQuestion(() => act(deletePlaylist(playlistId, callbacks)))),
      ),
    ];
  };

  return useSteady((item: Item) => {
    const isMine =
      String(CardItemHelper.getOwnerId(item)) === SessionReducerSelectors.getLoggedUserId(store.getState());
    openActionSheet([
      ...(offersDownload ? getOfflineEntries(item) : []),
      ...item.actions.flatMap((action) => getActionEntries(item, action)),
      ...(isMine && CardItemHelper.isPlaylist(item) ? getOwnersEntries(item.id) : []),
    ]);
  });
};
