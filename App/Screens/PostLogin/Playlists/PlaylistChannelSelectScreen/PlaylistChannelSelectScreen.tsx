import { useEffect, useState } from 'react';

import { LoadState } from 'App/Components/Feedback/LoadState';
import { useSteady } from 'App/Components/hooks/useSteady';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useLoad } from 'App/Requests/useLoad';
import { useLeave } from 'App/Skeleton/useLeave';
import { getChannels } from 'App/Store/Contribute/actions';
import { ContributeReducerSelectors } from 'App/Store/Contribute/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { PlaylistReducerSelectors } from 'App/Store/Playlist/selectors';

import { FormFrame } from '../shared/FormFrame';
import { getSelectedKeys, ItemSearch } from '../shared/ItemSearch';

/** The screen before this one has asked for them; when they have not come by now, they are asked for again. */
const useChannels = () => {
  const channels = useAppSelector(ContributeReducerSelectors.getChannelList);
  const [load, status] = useLoad(getChannels);
  const loadIfMissing = useSteady(() => {
    if (channels.length === 0) load();
  });
  useEffect(loadIfMissing, [loadIfMissing]);
  return { channels, status, loadIfMissing };
};

/** The channels of a playlist: chosen anew for one that is being edited, or as the last step of creating one. */
export const PlaylistChannelSelectScreen = ({ route }: ScreenProps<typeof Screen.PLAYLIST_CHANNELS>) => {
  const { contentId, selectedItems, onSubmit, isNewPlaylist } = route.params;
  const leave = useLeave();
  const { channels, status, loadIfMissing } = useChannels();
  const isSending = useAppSelector((state) =>
    PlaylistReducerSelectors.getSendingRequest(state, { playlistId: contentId }),
  );
  const givenKeys = selectedItems.map(({ key }) => key);
  const [tickedKeys, setTickedKeys] = useState(givenKeys);

  const items = channels.map((channel) => ({ ...channel, selected: tickedKeys.includes(channel.key) }));
  const chosen = items.filter(({ selected }) => selected).map(({ key, value }) => ({ key, value }));
  const canSubmit = isNewPlaylist
    ? chosen.length > 0
    : items.some(({ key, selected }) => selected !== givenKeys.includes(key));

  const submit = () => {
    if (isNewPlaylist) return onSubmit(chosen);
    // The playlist stays in the channels that its owner may not publish in, and so can't tick.
    const notOffered = selectedItems.filter(({ key }) => !channels.some((channel) => channel.key === key));
    onSubmit([...notOffered, ...chosen]);
    leave();
  };

  return (
    <FormFrame
      title={t('standard.Assign to Channels')}
      homeIcon={isNewPlaylist ? 'arrow-left' : 'close'}
      onHomePress={leave}
      onLoading={isSending}
      action={{
        label: t(isNewPlaylist ? 'standard.Create' : 'standard._ASSIGN'),
        disabled: !canSubmit || isSending,
        onPress: submit,
      }}
    >
      <LoadState
        status={status}
        isEmpty={items.length === 0}
        outline={<ListLoader rowHeight={56} />}
        onTryAgain={loadIfMissing}
      >
        <ItemSearch
          items={items}
          onChangeSelectedItems={(changed) => setTickedKeys(getSelectedKeys(changed))}
          disabled={isSending}
        />
      </LoadState>
    </FormFrame>
  );
};
