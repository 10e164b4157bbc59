/*
 * Plays touch feedback through expo-haptics by looking up the kind in a table of players.
 */
import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from 'expo-haptics';

import type { Haptics as Contract } from './types';

/**
 * Typed by the contract's kinds, so a kind without a player does not compile. The calls are
 * wrapped in functions to run on `play`, not on loading.
 */
const players: Record<Parameters<Contract['play']>[0], () => Promise<void>> = {
  selection: selectionAsync,
  light: () => impactAsync(ImpactFeedbackStyle.Light),
  medium: () => impactAsync(ImpactFeedbackStyle.Medium),
  heavy: () => impactAsync(ImpactFeedbackStyle.Heavy),
  success: () => notificationAsync(NotificationFeedbackType.Success),
  warning: () => notificationAsync(NotificationFeedbackType.Warning),
  error: () => notificationAsync(NotificationFeedbackType.Error),
};

export const Haptics: Contract = {
  // Nobody waits for the feedback, and a failure of it is swallowed.
  play: (kind) => void players[kind]().catch(() => undefined),
};
