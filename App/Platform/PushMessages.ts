import type { NotificationContent } from 'expo-notifications';

import { BuildSettings } from './BuildSettings';
import type { PushMessage, PushMessages as Contract } from './PushMessages.types';

/** Loaded at first use: the module starts to work as soon as it is there, and not every edition wants it. */
const load = () => import('expo-notifications');

const toPushMessage = ({ title, body, data }: NotificationContent): PushMessage => ({
  title: title ?? undefined,
  body: body ?? undefined,
  data: Object.fromEntries(Object.entries(data ?? {}).map(([key, value]) => [key, String(value)])),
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
    return response ? toPushMessage(response.notification.request.content) : null;
  },
  addMessageListener: (listener) =>
    listen((notifications) =>
      notifications.addNotificationReceivedListener(({ request }) => listener(toPushMessage(request.content))),
    ),
  addOpenedListener: (listener) =>
    listen((notifications) =>
      notifications.addNotificationResponseReceivedListener(({ notification }) =>
        listener(toPushMessage(notification.request.content)),
      ),
    ),
};
