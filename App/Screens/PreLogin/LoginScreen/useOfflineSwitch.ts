import { useCallback, useEffect, useState } from 'react';

import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { SecureStorage } from 'App/Store/Session/SecureStorage';
import { removeUrlProtocol } from 'App/Utils/Urls/UrlHelpers';

/** Whether somebody who signed in here with a password could do so without a connection. */
export const useOfflineSwitch = () => {
  const originalDomain = useAppSelector(AppConfigReducerSelectors.getOriginalDomain) ?? '';
  const isOfflineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const isOfflineEnabled = useAppSelector(AppConfigReducerSelectors.isOfflineEnabled);
  const isSignInFormEnabled = useAppSelector(AppConfigReducerSelectors.isSignInFormEnabled);
  const [entryNames, setEntryNames] = useState<readonly string[]>([]);

  const updateOfflineSwitch = useCallback(() => {
    SecureStorage.getAllDataWithPassword().then(setEntryNames, () => setEntryNames([]));
  }, []);
  useEffect(updateOfflineSwitch, [updateOfflineSwitch]);

  const isKnown = entryNames.some((name) => name.startsWith(`${removeUrlProtocol(originalDomain).toLowerCase()}/`));
  // Whoever is offline can always come back.
  return {
    switchOfflineEnabled: isOfflineMode || (isKnown && isOfflineEnabled && isSignInFormEnabled),
    updateOfflineSwitch,
  };
};
