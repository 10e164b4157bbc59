import {
  authenticateAsync,
  AuthenticationType,
  getEnrolledLevelAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { Platform } from 'react-native';

import { CancelledByUserError, FacilityUnavailableError } from '../shared/PlatformErrors';
import type { Biometrics as Contract } from './types';

const getSensorType: Contract['getSensorType'] = async () => {
  // Many Android phones also know faces that a photo can stand in for; `authenticate` takes none of these.
  if (Platform.OS !== 'ios')
    return (await getEnrolledLevelAsync()) === SecurityLevel.BIOMETRIC_STRONG ? 'Biometrics' : null;
  if (!(await hasHardwareAsync()) || !(await isEnrolledAsync())) return null;
  const types = await supportedAuthenticationTypesAsync();
  return types.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'Face ID' : 'Touch ID';
};

export const Biometrics: Contract = {
  getSensorType,
  async authenticate({ title, description, cancelLabel }) {
    if (!(await getSensorType())) throw new FacilityUnavailableError('Biometrics');
    const result = await authenticateAsync({
      promptMessage: title,
      promptDescription: description,
      cancelLabel,
      fallbackLabel: '',
      disableDeviceFallback: true,
      biometricsSecurityLevel: 'strong',
    });
    if (!result.success) throw new CancelledByUserError('Biometrics');
  },
};
