import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { CourseAndLP } from 'App/Mappers/MyCourses/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import {
  getAddToPlaylistLabelAndIcon,
  getCreatePlaylistLabelAndIcon,
  getDeletePlaylistLabelAndIcon,
  getEditPlaylistLabelAndIcon,
  getHideLabelAndIcon,
  getMarkOutdatedLabelAndIcon,
  getSelectPlaylistLabelAndIcon,
  getUnhideLabelAndIcon,
} from 'App/Pages/Cards/cardMenuLabels';
import { hideCourseRequest, markCourseOutdated, unhideCourseRequest } from 'App/Store/Course/actions';
import { useAppDispatch } from 'App/Store/hooks';
import { hideLearningPlanRequest, unhideLearningPlanRequest } from 'App/Store/LearningPlan/actions';
import { deletePlaylist } from 'App/Store/Playlist/actions';
import { TYPE_PLAYLIST } from 'App/Utils/Constants/content';
import { ADD_TO_PLAYLIST, HIDE, MARK_AS_OUTDATED, UNHIDE } from 'App/Utils/Constants/courses';
import type { ActionSheetItem } from 'App/Utils/Overlays/Overlays.types';

interface CardMenuInput extends Pick<ScreenProps<typeof Screen.PAGE_SCREEN>, 'navigation'> {
  userId: string;
  /** Loads the list again. */
  reload: () => void;
}

const toEntry = (id: string, look: Pick<ActionSheetItem, 'title' | 'icon'>, onPress: () => void): ActionSheetItem => ({
  id: `action::${id}`,
  type: 'SIMPLE_ACTION',
  disabled: false,
  ...look,
  onPress,
});

/** Opens what the learner may do with a course, a learning plan or an own playlist. */
export const useCardMenu = ({ navigation, userId, reload }: CardMenuInput) => {
  const dispatch = useAppDispatch();
  const { openActionSheet, closeActionSheet } = useActionSheetContext();
  const confirm = useConfirm();
  const tell = useTell();
  const { showGenericErrorSnackbar } = useSnackbarContext();

  const reloadAfterCurationAction = () => {
    closeActionSheet();
    reload();
  };
  const getCallbacks = <Result = void>(getMessage: (result: Result) => string) => ({
    onSuccess: (result: Result) => {
      reloadAfterCurationAction();
      tell(getMessage(result));
    },
    onError: () => {
      reloadAfterCurationAction();
      showGenericErrorSnackbar();
    },
  });

  const hide = ({ id, isLearningPlan }: CourseAndLP) =>
    dispatch(
      (isLearningPlan ? hideLearningPlanRequest : hideCourseRequest)(
        id,
        getCallbacks(() =>
          t(
            'mobile.The item has been successfully hidden, use the "Hidden items" filters to restore the item visibility',
          ),
        ),
      ),
    );
  const unhide = ({ id, isLearningPlan }: CourseAndLP) =>
    dispatch(
      (isLearningPlan ? unhideLearningPlanRequest : unhideCourseRequest)(
        id,
        getCallbacks(() => t('mobile.The item has been successfully made visible again')),
      ),
    );
  const markAsOutdated = ({ id, isLearningPlan }: CourseAndLP) => {
    // Learning plans can't be marked.
    if (isLearningPlan) return;
    dispatch(
      markCourseOutdated(
        id,
        getCallbacks(({ alreadyMarked }) =>
          alreadyMarked
            ? t('standard.You have already marked this content as outdated')
            : t('mobile.The content has been marked as outdated, the content owner will be notified'),
        ),
      ),
    );
  };

  const addToPlaylist = ({ id, type }: CourseAndLP) => {
    const input = { transition: MODAL_TRANSITION, contentId: id, contentType: type } as const;
    const select = () => {
      closeActionSheet();
      navigation.navigate(Screen.PLAYLIST_ADD_ITEM, input);
    };
    const create = () => {
      closeActionSheet();
      navigation.navigate(Screen.PLAYLIST_CREATE, input);
    };
    openActionSheet([
      toEntry('playlist_add_item', getSelectPlaylistLabelAndIcon(), select),
      toEntry('playlist_create', getCreatePlaylistLabelAndIcon(), create),
    ]);
  };

  const editPlaylist = (playlistId: string) => {
    closeActionSheet();
    navigation.navigate(Screen.PLAYLIST_EDIT, { transition: MODAL_TRANSITION, playlistId });
  };
  const onPlaylistDeleted = () => {
    reload();
    tell(t('mobile.The playlist has been deleted successfully'));
  };
  const askToDeletePlaylist = (id: string) => {
    closeActionSheet();
    confirm({
      title: t('app5813.Delete Playlist'),
      content: t(
        'mobile.If you delete the selected playlist, it will be removed from the platform and you will no longer be able to access it, Do you want to proceed?',
      ),
      label: t('standard.Delete'),
      isDestructive: true,
      action: () =>
        dispatch(deletePlaylist(id, { onSuccess: onPlaylistDeleted, onError: () => showGenericErrorSnackbar() })),
    });
  };

  const toEntries = (item: CourseAndLP, action: string): ActionSheetItem[] => {
    switch (action) {
      case HIDE:
        return [toEntry('hide', getHideLabelAndIcon(), () => hide(item))];
      case UNHIDE:
        return [toEntry('unhide', getUnhideLabelAndIcon(), () => unhide(item))];
      case MARK_AS_OUTDATED:
        return [toEntry('mark_as_outdated', getMarkOutdatedLabelAndIcon(), () => markAsOutdated(item))];
      case ADD_TO_PLAYLIST:
        return [toEntry('playlist_add', getAddToPlaylistLabelAndIcon(), () => addToPlaylist(item))];
      default:
        return [];
    }
  };

  return (item: CourseAndLP) => {
    const entries = item.actions.flatMap((action) => toEntries(item, action));
    if (item.type === TYPE_PLAYLIST && String(item.owner?.id) === userId) {
      entries.push(
        toEntry('playlist_edit', getEditPlaylistLabelAndIcon(), () => editPlaylist(item.id)),
        toEntry('playlist_delete', getDeletePlaylistLabelAndIcon(), () => askToDeletePlaylist(item.id)),
      );
    }
    openActionSheet(entries);
  };
};
