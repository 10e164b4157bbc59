import { useAppDispatch } from 'App/Store/hooks';
import { refreshLaunchParams } from 'App/Store/LearningObject/actions';

/** Has the player below this screen, if there is one, show the new state of its object. */
export const useLaunchRefresh = (loId: string | undefined) => {
  const dispatch = useAppDispatch();
  return () => {
    if (loId) dispatch(refreshLaunchParams(loId));
  };
};
