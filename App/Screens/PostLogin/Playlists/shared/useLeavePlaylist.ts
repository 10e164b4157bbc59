import { useSteady } from 'App/Components/hooks/useSteady';
import { useLeave } from 'App/Skeleton/useLeave';
import { useAppDispatch } from 'App/Store/hooks';
import { clearPlaylistData, getPlaylistCancel } from 'App/Store/Playlist/actions';

/** Drops the screen's entry before it goes: later, a screen of the same playlist below has begun a read of its own. */
export const useLeavePlaylist = (playlistId: string) => {
  const dispatch = useAppDispatch();
  const leave = useLeave();
  return useSteady(() => {
    dispatch(getPlaylistCancel(playlistId));
    dispatch(clearPlaylistData(playlistId));
    leave();
  });
};
