import { useEffect, useState } from 'react';

import * as PlaylistApi from 'App/Api/PlaylistApi';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { LoadState } from 'App/Components/Feedback/LoadState';
import { useSteady } from 'App/Components/hooks/useSteady';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useLoad } from 'App/Requests/useLoad';
import { useRequest } from 'App/Requests/useRequest';
import { platformCall } from 'App/Store/core/platformCall';
import { useAppSelector } from 'App/Store/hooks';
import { getAllPlaylists } from 'App/Store/Playlist/actions';
import { PlaylistReducerSelectors } from 'App/Store/Playlist/selectors';
import { TYPE_ASSET } from 'App/Utils/Constants/content';

import { FormFrame } from '../shared/FormFrame';
import { getSelectedKeys, ItemSearch } from '../shared/ItemSearch';
import { useLeavePlaylist } from '../shared/useLeavePlaylist';

/** The screen has closed by the time a lost connection is back, and the ticks are gone with it. */
const addToPlaylists = platformCall(PlaylistApi.addContentToPlaylist, { isRepeatable: true });

const messages = {
  asset: {
    one: 'mobile.The asset has been added to the playlist successfully',
    several: 'mobile.The asset has been added to the playlists successfully',
  },
  course: {
    one: 'mobile.The course has been added to the playlist successfully',
    several: 'mobile.The course has been added to the playlists successfully',
  },
} as const;

const NoPlaylists = () => (
  <BlankSlate
    type="svg"
    svg="DifferentContentFiles"
    title={t('mobile.No playlists yet')}
    subtitle={t('mobile.Use the Create button to add a new playlist')}
  />
);

/** Puts an asset or a course into some of the learner's playlists. The screen closes without waiting for the answer. */
export const PlaylistAddItemScreen = ({ route }: ScreenProps<typeof Screen.PLAYLIST_ADD_ITEM>) => {
  const { contentId, contentType } = route.params;
  const tell = useTell();
  const leave = useLeavePlaylist(contentId);
  const [load, status] = useLoad(getAllPlaylists);
  const reload = useSteady(() => load(contentId, contentType));
  useEffect(reload, [reload]);

  const playlists = useAppSelector((state) =>
    PlaylistReducerSelectors.getListOfAvailablePlaylists(state, { playlistId: contentId }),
  );
  const [tickedKeys, setTickedKeys] = useState<string[]>();
  const items = playlists.map(({ id, title, selected }) => ({
    key: String(id),
    value: title,
    selected: tickedKeys?.includes(String(id)) ?? selected,
  }));
  const chosenIds = playlists.filter((_, index) => items[index]?.selected).map(({ id }) => id);
  const isChanged = playlists.some(({ selected }, index) => selected !== items[index]?.selected);

  const [add] = useRequest(addToPlaylists, {
    onDone: () =>
      tell(t(messages[contentType === TYPE_ASSET ? 'asset' : 'course'][chosenIds.length > 1 ? 'several' : 'one'])),
  });
  const submit = () => {
    add({ contentId, contentType, playlists: chosenIds });
    leave();
  };

  return (
    <FormFrame
      title={t('mobile.Select Playlists')}
      onHomePress={leave}
      action={{ label: t('app5813.Add'), disabled: !isChanged || chosenIds.length === 0, onPress: submit }}
    >
      <LoadState
        status={status}
        // What an earlier visit left may be about another content with the same id.
        isEmpty={status !== 'ready' || items.length === 0}
        outline={<ListLoader rowHeight={56} />}
        empty={<NoPlaylists />}
        onTryAgain={reload}
      >
        <ItemSearch items={items} onChangeSelectedItems={(changed) => setTickedKeys(getSelectedKeys(changed))} />
      </LoadState>
    </FormFrame>
  );
};
