import { useCallback, useEffect, useState } from 'react';

import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { t } from 'App/I18n/i18n';
import { disableBiometricLogin, enableBiometricLogin } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import type { RootState } from 'App/Store/rootReducer';
import { BiometricAuth } from 'App/Store/Session/BiometricAuth';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';

/** The sensor replays a password, which a learner of a single sign-on or a demonstration doesn't have. */
const mayUseSensor = (state: RootState) =>
  AppConfigReducerSelectors.isBiometricLoginEnabled(state) &&
  !SessionReducerSelectors.isUserLoggedInViaSSO(state) &&
  !SessionReducerSelectors.isDemoMode(state);

const readDevice = async () => {
  const [hasSensor, status] = await Promise.all([BiometricAuth.isSensorAvailable(), BiometricAuth.getStatusAsync()]);
  return { hasSensor, isOn: status === 'enabled' || status === 'request_on_next_login' };
};

/** The switch shows what the device has stored, so it moves only once a change has gone through. */
export const useBiometricSwitch = () => {
  const dispatch = useAppDispatch();
  const confirm = useConfirm();
  const isAllowed = useAppSelector(mayUseSensor);
  const [device, setDevice] = useState<Awaited<ReturnType<typeof readDevice>>>();
  const refresh = useCallback(() => void readDevice().then(setDevice), []);
  useEffect(refresh, [refresh]);

  const isOn = device?.isOn ?? false;
  const onPress = () => {
    const { title, description } = BiometricAuth.getMyProfileModalContent(isOn);
    const change = isOn ? disableBiometricLogin : enableBiometricLogin;
    confirm({
      title,
      content: description,
      label: t('app5813.Ok,Got it'),
      action: () => dispatch(change({ onSuccess: refresh })),
    });
  };
  return { isLoading: isAllowed && !device, isOffered: isAllowed && !!device?.hasSensor, isOn, onPress };
};
