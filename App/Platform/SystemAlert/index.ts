import { Alert } from 'react-native';

import type { SystemAlert as Contract } from './types';

export const SystemAlert: Contract = {
  show: ({ title, message, buttons }) => Alert.alert(title, message, buttons, { cancelable: false }),
};
