import { Platform } from 'react-native';

/**
 * For a list below a field: the keyboard goes when the learner scrolls. In a browser it stays, since whatever moves there counts
 * as scrolling: a search that shortens the list, a field that comes into view, a screen that closes.
 */
export const DISMISS_ON_DRAG = Platform.OS === 'web' ? 'none' : 'on-drag';
