import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { useSteady } from 'App/Components/hooks/useSteady';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t, toCapitals } from 'App/I18n/i18n';
import type { PlaylistDetail } from 'App/Mappers/Playlist/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { useGuardedWork } from 'App/Navigation/unfinishedWork';
import { useLoad } from 'App/Requests/useLoad';
import { useRequest } from 'App/Requests/useRequest';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { editPlaylist, getPlaylist } from 'App/Store/Playlist/actions';

import { areFilled } from '../shared/fields';
import { useChannelsAhead } from '../shared/useChannelsAhead';
import { useDeletion } from '../shared/useDeletion';
import { useLeavePlaylist } from '../shared/useLeavePlaylist';
import { type Draft, isPlaylistEdited, toChange, toDraft } from './draft';
import { DETAILS_TAB, PlaylistEditView } from './PlaylistEditView';

/** The playlist as it was read, and what has been made of it since. */
const useDraft = (playlistId: string) => {
  const [edit, setEdit] = useState<{ playlist: PlaylistDetail; draft: Draft }>();
  const [load, status] = useLoad(getPlaylist);
  const reload = useSteady(() =>
    load(playlistId, { onSuccess: (playlist) => setEdit({ playlist, draft: toDraft(playlist) }) }),
  );
  useEffect(reload, [reload]);
  const onChange = useSteady((change: Partial<Draft>) =>
    setEdit((last) => last && { ...last, draft: { ...last.draft, ...change } }),
  );
  return { edit, hasFailed: status === 'failed', reload, onChange };
};

const useAskBeforeLeaving = () => {
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  const answer = (action?: () => void) => () => {
    hideModalDialog(true);
    action?.();
  };
  return (onDiscard: () => void, onSave: () => void) => {
    Keyboard.dismiss();
    showModalDialog({
      type: 'default',
      title: t('mobile.You are leaving without saving changes'),
      content: t(
        'mobile.Do you want to save changes before leaving the page? Otherwise, all unsaved changes will be lost',
      ),
      dismissable: true,
      onClose: answer(),
      buttons: [
        { type: 'text', theme: 'primary', text: toCapitals(t('standard.Discard changes')), action: answer(onDiscard) },
        { type: 'text', theme: 'secondary', text: toCapitals(t('standard.Save Changes')), action: answer(onSave) },
      ],
    });
  };
};

export const PlaylistEditScreen = ({ navigation, route }: ScreenProps<typeof Screen.PLAYLIST_EDIT>) => {
  const { playlistId } = route.params;
  const { edit, ...form } = useDraft(playlistId);
  const [tab, onChangeTab] = useState(DETAILS_TAB);
  const isPlaylistVisibilityPublic = useAppSelector(AppConfigReducerSelectors.isPlaylistVisibilityPublic);
  const tell = useTell();
  const askBeforeLeaving = useAskBeforeLeaving();
  const leave = useLeavePlaylist(playlistId);
  useChannelsAhead();

  const [save, isEditing] = useRequest(editPlaylist, {
    onDone: () => tell(t('mobile.The playlist has been edited successfully')),
  });
  // Any screen below may still show the playlist.
  const [askToDelete, isDeleting] = useDeletion(playlistId, () =>
    navigation.isFocused() ? navigation.popToTop() : leave(),
  );
  const isSaving = isEditing || isDeleting;
  const isComplete = edit !== undefined && areFilled(edit.draft);

  const saveAndLeave = (goOn = leave) => {
    Keyboard.dismiss();
    if (!isComplete) return onChangeTab(DETAILS_TAB);
    save({ ...toChange(edit.draft, edit.playlist), callbacks: { onSuccess: goOn } });
  };
  const isEdited = edit !== undefined && isPlaylistEdited(edit.draft, edit.playlist);
  const askFirst = useGuardedWork(isEdited, (goOn) => askBeforeLeaving(goOn, () => saveAndLeave(goOn)), isSaving);
  const onPressDelete = () => {
    Keyboard.dismiss();
    askToDelete();
  };
  const onPressAssign = () =>
    navigation.navigate(Screen.PLAYLIST_CHANNELS, {
      transition: MODAL_TRANSITION,
      contentId: playlistId,
      selectedItems: edit?.draft.channels ?? [],
      onSubmit: (channels) => form.onChange({ channels }),
      isNewPlaylist: false,
    });

  return (
    <PlaylistEditView
      {...form}
      draft={edit?.draft}
      tab={tab}
      onChangeTab={onChangeTab}
      isSaving={isSaving}
      action={{ label: t('standard.Save'), disabled: !isComplete || isSaving, onPress: () => saveAndLeave() }}
      onBackPress={() => !isSaving && askFirst(leave)}
      onPressDelete={onPressDelete}
      onPressAssign={isPlaylistVisibilityPublic ? onPressAssign : undefined}
    />
  );
};
