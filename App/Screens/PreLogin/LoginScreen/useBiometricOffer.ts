import { useEffect, useEffectEvent, useState } from 'react';

import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { BiometricAuth } from 'App/Store/Session/BiometricAuth';

interface BiometricOffer {
  biometry?: string;
  /** A finger or a face signs this learner in. */
  username?: string;
  /** The next sign-in with a password asks whether the device may do so from then on. */
  shouldPrompt?: boolean;
}

const findOffer = async (originalDomain: string): Promise<BiometricOffer> => {
  const [isSensorAvailable, status, biometry, username] = await Promise.all([
    BiometricAuth.isSensorAvailable(),
    BiometricAuth.getStatusAsync(),
    BiometricAuth.getBiometryType(),
    BiometricAuth.getUsername(originalDomain),
  ]);
  if (!isSensorAvailable || !biometry) {
    if (status !== 'not_found') await BiometricAuth.clearStatusAsync();
    return {};
  }
  if (status === 'enabled') return { biometry, ...(username && { username }) };
  return { biometry, shouldPrompt: status !== 'disabled' };
};

/** What the device's sensor can do for the sign-in, asked when the screen opens and when the learner comes back online. */
export const useBiometricOffer = (onUsernameFound: (username: string) => void): BiometricOffer => {
  const isEnabled = useAppSelector(AppConfigReducerSelectors.isBiometricLoginEnabled);
  const originalDomain = useAppSelector(AppConfigReducerSelectors.getOriginalDomain);
  const isOfflineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const [offer, setOffer] = useState<BiometricOffer>({});
  const tellUsername = useEffectEvent(onUsernameFound);
  const domain = isEnabled && !isOfflineMode ? originalDomain : undefined;

  useEffect(() => {
    if (!domain) return undefined;
    let isCurrent = true;
    void findOffer(domain)
      .catch((): BiometricOffer => ({}))
      .then((found) => {
        if (!isCurrent) return;
        setOffer(found);
        if (found.username) tellUsername(found.username);
      });
    return () => {
      isCurrent = false;
      setOffer({});
    };
  }, [domain]);

  return offer;
};
