import { useEffect } from 'react';
import { Platform } from 'react-native';

import { announce } from '../Accessibility/announce';

/** Has a text that has just come said aloud. Only iOS needs to be told of one that has the role of an alert. */
export const useAnnouncement = (text = '', isAlert = false) => {
  useEffect(() => {
    if (text && (!isAlert || Platform.OS === 'ios')) announce(text);
  }, [text, isAlert]);
};
