import {
  AuthorizationStatus,
  getInitialNotification,
  getMessaging,
  getToken,
  type Messaging,
  onMessage,
  onNotificationOpenedApp,
  type RemoteMessage,
  requestPermission,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';

import { hasFirebase } from '../shared/firebase';
import type { PushMessage, PushMessages as Contract } from './types';

let service: Messaging | undefined;

const getService = () => {
  if (!service) {
    service = getMessaging();
    // What comes while the app is out of view is shown by the system, and there is nothing else to do.
    setBackgroundMessageHandler(service, async () => undefined);
  }
  return service;
};

const toPushMessage = ({ notification, data = {} }: RemoteMessage): PushMessage => ({
  title: notification?.title,
  body: notification?.body,
  data: Object.fromEntries(
    Object.entries(data).map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)]),
  ),
});

/** Before this version Android shows the messages of every app unasked. */
const FIRST_ASKING_ANDROID = 33;

const mayShowMessages = async () => {
  if (Platform.OS === 'android') {
    if (Platform.Version < FIRST_ASKING_ANDROID) return true;
    return (await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS)) === 'granted';
  }
  const status = await requestPermission(getService());
  return status === AuthorizationStatus.AUTHORIZED || status === AuthorizationStatus.PROVISIONAL;
};

const ignore = () => undefined;

export const PushMessages: Contract = {
  isAvailable: hasFirebase,
  requestPermission: async () => hasFirebase() && mayShowMessages(),
  getToken: async () => (hasFirebase() ? getToken(getService()) : null),
  async getInitialMessage() {
    const message = hasFirebase() ? await getInitialNotification(getService()) : null;
    return message && toPushMessage(message);
  },
  addMessageListener: (listener) =>
    hasFirebase() ? onMessage(getService(), (message) => listener(toPushMessage(message))) : ignore,
  addOpenedListener: (listener) =>
    hasFirebase() ? onNotificationOpenedApp(getService(), (message) => listener(toPushMessage(message))) : ignore,
};
