import { t } from 'App/I18n/i18n';
import { Biometrics } from 'App/Platform/Biometrics';
import type { BiometricPrompt } from 'App/Platform/Biometrics/types';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { keepFlag } from 'App/Platform/shared/keepFlag';
import { BIOMETRIC_LOGIN } from 'App/Utils/Constants/storageKeys';

import { SecureStorage } from './SecureStorage';

/** Whether this device signs in with a finger or a face. One value for all platforms and learners. */
const BiometricValues = {
  enabled: 'enabled',
  disabled: 'disabled',
  /** The learner asked in the profile; the next sign-in with a password offers it. */
  request_on_next_login: 'request_on_next_login',
  /** Never decided. */
  not_found: 'not_found',
} as const;
type BiometricStatus = keyof typeof BiometricValues;
type BiometricReason = 'enable' | 'unlock' | 'disable';

const isStatus = (text: string | null): text is BiometricStatus =>
  text !== null && Object.hasOwn(BiometricValues, text);

const getPrompt = (reason: BiometricReason): BiometricPrompt => {
  const cancelLabel = t('standard.Cancel');
  const isDisabling = reason === 'disable';
  if (DeviceInfo.system === 'ios') {
    const title = isDisabling
      ? t('mobile.Deactivate biometric login with your fingerprint')
      : t('mobile.Unlock the app with your fingerprint');
    return { title, cancelLabel };
  }
  if (isDisabling) return { title: t('mobile.Authenticate in order to disable biometric login'), cancelLabel };
  return {
    title: t('mobile.App Authentication'),
    description: t('mobile.Sign in with biometric credentials'),
    cancelLabel,
  };
};

interface BiometricOffer {
  title: string;
  description: string;
}

/** The question before a sign-in with a password. `biometryType` is what `getBiometryType` answers. */
const getDefaultModalContent = (biometryType: string | null | undefined): BiometricOffer => {
  if (DeviceInfo.system !== 'ios') {
    return {
      title: t('mobile.Do you want to allow the app to use biometric credentials?'),
      description: t('mobile.Use biometric credentials to authenticate on the app'),
    };
  }
  return biometryType === 'Touch ID'
    ? {
        title: t('mobile.Do you want to allow the app to use Touch ID?'),
        description: t('mobile.Use Touch ID to authenticate on the app'),
      }
    : {
        title: t('mobile.Do you want to allow the app to use Face ID?'),
        description: t('mobile.Use Face ID to authenticate on the app'),
      };
};

/** The question of the profile's switch; `enabled` is what the switch says now. */
const getMyProfileModalContent = (enabled: boolean): BiometricOffer =>
  enabled
    ? {
        title: t('mobile.Disable Biometric Login'),
        description: t(
          'mobile.You are disabling biometric login, so you will no longer be able to authenticate on the app using biometric credentials',
        ),
      }
    : {
        title: t('mobile.Enable Biometric Login'),
        description: t(
          'mobile.You are enabling biometric login to authenticate on the app using biometric credentials',
        ),
      };

const getBiometryType = async (): Promise<string | null> => Biometrics.getSensorType().catch(() => null);

export const BiometricAuth = {
  isSensorAvailable: async (): Promise<boolean> => (await getBiometryType()) !== null,
  /** "Touch ID", "Face ID" or "Biometrics"; nothing without a sensor. */
  getBiometryType,
  /** Resolves when the learner passed, and rejects otherwise. */
  requestBiometricAuth: (reason: BiometricReason): Promise<void> => Biometrics.authenticate(getPrompt(reason)),
  getStatusAsync: async (): Promise<BiometricStatus> => {
    const text = KeyValueStorage.getItem(BIOMETRIC_LOGIN);
    return isStatus(text) ? text : BiometricValues.not_found;
  },
  /** One of `BiometricValues`; any other text reads as "never decided". */
  setStatusAsync: async (status: string): Promise<void> => keepFlag(BIOMETRIC_LOGIN, status),
  clearStatusAsync: async (): Promise<void> => KeyValueStorage.removeItem(BIOMETRIC_LOGIN),
  /** Whom the biometric sign-in would sign in on this platform. */
  getUsername: async (originalDomain: string): Promise<string | undefined> =>
    (await SecureStorage.getBiometricData(originalDomain)).username,
  getDefaultModalContent,
  getMyProfileModalContent,
};
