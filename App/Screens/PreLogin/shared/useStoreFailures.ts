import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { setNetworkError } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';

interface StoreFailureHandlers {
  onNetworkIssue: () => void;
  onMaintenance?: () => void;
}

/**
 * Two kinds of failure go to the store and never to `onError`: a lost connection and a platform under maintenance.
 * A screen that waits for its own request learns of them here.
 */
export const useStoreFailures = ({ onNetworkIssue, onMaintenance }: StoreFailureHandlers): void => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const haveNetworkIssue = useAppSelector((state) => AppConfigReducerSelectors.getSlice(state).haveNetworkIssue);
  const isInMaintenance = useAppSelector(AppConfigReducerSelectors.isMaintenanceModeEnabled);
  // What was there when the screen opened belongs to somebody else's request.
  const isFirstLook = useRef(true);
  const tellNetworkIssue = useEffectEvent(() => onNetworkIssue());
  const tellMaintenance = useEffectEvent(() => onMaintenance?.());

  useEffect(() => {
    if (!isFocused || !haveNetworkIssue) return;
    if (!isFirstLook.current) tellNetworkIssue();
    dispatch(setNetworkError(false));
  }, [dispatch, haveNetworkIssue, isFocused]);

  useEffect(() => {
    if (isFocused && isInMaintenance && !isFirstLook.current) tellMaintenance();
  }, [isFocused, isInMaintenance]);

  useEffect(() => {
    isFirstLook.current = false;
  }, []);
};
