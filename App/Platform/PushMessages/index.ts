import type { NotificationRequest } from 'expo-notifications';

import { BuildSettings } from '../BuildSettings';
import type { PushMessage, PushMessages as Contract } from './types';

/** Loaded at first use: the module starts to work as soon as it is there, and not every edition wants it. */
const load = () => import('expo-notifications');

/** On iOS the fields of a message stand beside the system's own, and the module looks for them elsewhere. */
const getData = ({ trigger, content }: NotificationRequest) =>
  (trigger && 'payload' in trigger && trigger.payload) || content.data;

const toPushMessage = (request: NotificationRequest): PushMessage => ({
  title: request.content.title ?? undefined,
  body: request.content.body ?? undefined,
  data: Object.fromEntries(Object.entries(getData(request) ?? {}).map(([key, value]) => [key, String(value)])),
});

const isAvailable = () => !BuildSettings.DISABLE_FIREBASE;

/** Listens as soon as the module is loaded, unless the caller has lost interest by then. */
const listen = (subscribe: (notifications: Awaited<ReturnType<typeof load>>) => { remove: () => void }) => {
  if (!isAvailable()) return () => undefined;
  let hasEnded = false;
  let subscription: { remove: () => void } | undefined;
  const start = async () => {
    const notifications = await load();
    if (!hasEnded) subscription = subscribe(notifications);
  };
  void start();
  return () => {
    hasEnded = true;
    subscription?.remove();
  };
};

export const PushMessages: Contract = {
  isAvailable,
  requestPermission: async () => isAvailable() && (await (await load()).requestPermissionsAsync()).granted,
  async getToken() {
    if (!isAvailable()) return null;
    const { data } = await (await load()).getDevicePushTokenAsync();
    return String(data);
  },
  async getInitialMessage() {
    if (!isAvailable()) return null;
    const response = (await load()).getLastNotificationResponse();
    return response ? toPushMessage(response.notification.request) : null;
  },
  addMessageListener: (listener) =>
    listen((notifications) =>
      notifications.addNotificationReceivedListener(({ request }) => listener(toPushMessage(request))),
    ),
  addOpenedListener: (listener) =>
    listen((notifications) =>
      notifications.addNotificationResponseReceivedListener(({ notification }) =>
        listener(toPushMessage(notification.request)),
      ),
    ),
};
