import { useSteady } from 'App/Components/hooks/useSteady';
import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { t } from 'App/I18n/i18n';
import type { PlaylistItem } from 'App/Mappers/Playlist/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { toOwnersEntry } from 'App/Pages/Curation/useOwnTextMenu';
import { useTextLinks } from 'App/Pages/Links/useTextLinks';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { TYPE_ASSET, TYPE_PLAYLIST } from 'App/Utils/Constants/content';

import { useDeletion } from '../shared/useDeletion';
import { useLeavePlaylist } from '../shared/useLeavePlaylist';
import { PlaylistView } from './PlaylistView';
import { usePlaylistRead } from './usePlaylistRead';

type Props = ScreenProps<typeof Screen.PLAYLIST>;

const Playlist = ({
  navigation,
  route: {
    params: { playlistId },
  },
}: Props) => {
  const leave = useLeavePlaylist(playlistId);
  const read = usePlaylistRead(playlistId, leave);
  const [askToDelete, isDeleting] = useDeletion(playlistId, leave);
  const { openActionSheet } = useActionSheetContext();
  const { onLinkPress } = useTextLinks();
  const userId = useAppSelector(SessionReducerSelectors.getLoggedUserId);
  const isMyPlaylist = read.playlist !== undefined && String(read.playlist.owner.id) === userId;

  const openMenu = () =>
    openActionSheet([
      toOwnersEntry('edit', t('standard.Edit'), () =>
        navigation.navigate(Screen.PLAYLIST_EDIT, { transition: MODAL_TRANSITION, playlistId }),
      ),
      toOwnersEntry('delete', t('standard.Delete'), askToDelete),
    ]);

  const onPressContent = useSteady(({ type, id }: PlaylistItem) => {
    // The second press of a double one.
    if (!navigation.isFocused()) return;
    if (type === TYPE_ASSET) navigation.push(Screen.ASSET, { assetId: String(id) });
    else if (type === TYPE_PLAYLIST) navigation.push(Screen.PLAYLIST, { playlistId: String(id) });
    else navigation.push(Screen.COURSE_SCREEN, { courseId: String(id) });
  });

  return (
    <PlaylistView
      {...read}
      isDeleting={isDeleting}
      onBackAction={leave}
      onPressMenu={isMyPlaylist ? openMenu : undefined}
      onPressContent={onPressContent}
      onLinkPress={onLinkPress}
    />
  );
};

/** A link may give the open screen another id, which is another visit. */
export const PlaylistScreen = (props: Props) => <Playlist key={props.route.params.playlistId} {...props} />;
