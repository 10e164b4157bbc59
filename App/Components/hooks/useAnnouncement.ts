import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Has a text that has just come said aloud on iOS. Android and browsers do so by themselves for what is marked as live. */
export const useAnnouncement = (text = '') => {
  useEffect(() => {
    if (Platform.OS === 'ios' && text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
};
