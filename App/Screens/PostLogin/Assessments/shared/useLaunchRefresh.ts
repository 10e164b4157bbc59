import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { useAppDispatch } from 'App/Store/hooks';
import { fetchLaunchParams } from 'App/Store/LearningObject/actions';

/** Has the player below this screen, if there is one, show the new state of its object. */
export const useLaunchRefresh = (loId: string | undefined) => {
  const dispatch = useAppDispatch();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  return () => {
    if (loId) dispatch(fetchLaunchParams(loId, { onError: showGenericErrorSnackbar }));
  };
};
