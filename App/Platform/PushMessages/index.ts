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

interface Service {
  messaging: Messaging;
  /** The message whose press started the app. */
  launchMessage: Promise<RemoteMessage | null>;
}

let service: Service | undefined;

const startService = (): Service => {
  const messaging = getMessaging();
  // What comes while the app is out of view is shown by the system, and there is nothing else to do.
  setBackgroundMessageHandler(messaging, async () => undefined);
  return { messaging, launchMessage: getInitialNotification(messaging).catch(() => null) };
};

const getService = () => {
  service ??= startService();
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
  const status = await requestPermission(getService().messaging);
  return status === AuthorizationStatus.AUTHORIZED || status === AuthorizationStatus.PROVISIONAL;
};

const ignore = () => undefined;

export const PushMessages: Contract = {
  isAvailable: hasFirebase,
  requestPermission: async () => hasFirebase() && mayShowMessages(),
  getToken: async () => (hasFirebase() ? getToken(getService().messaging) : null),
  async getInitialMessage() {
    const message = hasFirebase() ? await getService().launchMessage : null;
    return message && toPushMessage(message);
  },
  addMessageListener: (listener) =>
    hasFirebase() ? onMessage(getService().messaging, (message) => listener(toPushMessage(message))) : ignore,
  addOpenedListener(listener) {
    if (!hasFirebase()) return ignore;
    const { messaging, launchMessage } = getService();
    return onNotificationOpenedApp(messaging, async (message) => {
      // iPhones tell of the message that started the app in both ways.
      if ((await launchMessage)?.messageId !== message.messageId) listener(toPushMessage(message));
    });
  },
};
