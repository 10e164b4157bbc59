import { AccessibilityInfo } from 'react-native';

/** Has screen readers say a result that shows somewhere else than where the learner is. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
