import { CommonActions } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useSteady } from 'App/Components/hooks/useSteady';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { Choice } from 'App/Mappers/Playlist/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { useRequest } from 'App/Requests/useRequest';
import { useUnsentWork } from 'App/Skeleton/useUnsentWork';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { createPlaylist } from 'App/Store/Playlist/actions';

import { areFilled, type PlaylistTexts } from '../shared/fields';
import { useChannelsAhead } from '../shared/useChannelsAhead';
import { useLeavePlaylist } from '../shared/useLeavePlaylist';
import { PlaylistCreateView, type Visibility } from './PlaylistCreateView';

export const PlaylistCreateScreen = ({ navigation, route }: ScreenProps<typeof Screen.PLAYLIST_CREATE>) => {
  const { contentId, contentType } = route.params;
  const mayBePublic = useAppSelector(AppConfigReducerSelectors.isPlaylistVisibilityPublic);
  const [texts, setTexts] = useState<PlaylistTexts>({ title: '', description: '' });
  const [visibility, onSelectVisibility] = useState<Visibility>('public');
  // Ticked again when the choice is opened after a creation that failed.
  const [lastChannels, setLastChannels] = useState<Choice[]>([]);
  const isPublic = mayBePublic && visibility === 'public';
  const tell = useTell();
  const leave = useLeavePlaylist(contentId);
  const [create, isLoading] = useRequest(createPlaylist, {
    onDone: () => tell(t('mobile.The playlist has been created successfully')),
  });
  useChannelsAhead();
  const askFirst = useUnsentWork(texts.title !== '' || texts.description !== '', { isSending: isLoading });

  /** It takes the place of the form, its channel choice and the screen that led here, unless that is the first one. */
  const showNewPlaylist = (playlistId: string) => {
    const state = navigation.getState();
    const { routes } = state;
    const place = routes.findIndex(({ key }) => key === route.key);
    if (place < 0) return;
    const next = [
      ...routes.slice(0, Math.max(1, place - 1)),
      { name: Screen.PLAYLIST, params: { playlistId } },
      ...routes.slice(place + 1).filter(({ name }) => name !== Screen.PLAYLIST_CHANNELS),
    ];
    navigation.dispatch(CommonActions.reset({ ...state, index: next.length - 1, routes: next }));
  };

  const onCreate = useSteady((channels: Choice[]) => {
    Keyboard.dismiss();
    create({
      playlistId: contentId,
      contentType,
      details: { ...texts, isPrivate: !isPublic },
      channels: channels.map(({ key }) => key),
      callbacks: { onSuccess: showNewPlaylist },
    });
  });
  const onNext = () => {
    Keyboard.dismiss();
    navigation.navigate(Screen.PLAYLIST_CHANNELS, {
      contentId,
      selectedItems: lastChannels,
      isNewPlaylist: true,
      onSubmit: (channels) => {
        setLastChannels(channels);
        onCreate(channels);
      },
    });
  };

  return (
    <PlaylistCreateView
      texts={texts}
      onChange={(change) => setTexts((last) => ({ ...last, ...change }))}
      visibility={mayBePublic ? visibility : undefined}
      onSelectVisibility={onSelectVisibility}
      isLoading={isLoading}
      action={{
        label: t(isPublic ? 'standard.Next' : 'standard.Create'),
        disabled: isLoading || !areFilled(texts),
        onPress: isPublic ? onNext : () => onCreate([]),
      }}
      onBackPress={() => {
        Keyboard.dismiss();
        askFirst(leave);
      }}
    />
  );
};
