import { Platform, type TextStyle } from 'react-native';

import { Locales } from 'App/Platform/Locales';

type TextAlign = TextStyle['textAlign'];

// Phones turn "left" and "right" round with the layout; browsers don't, and have words of their own.
export const TEXT_START = Platform.select<string>({ web: 'start', default: 'left' }) as TextAlign;
export const TEXT_END = Platform.select<string>({ web: 'end', default: 'right' }) as TextAlign;

/** Of text fields, in which phones turn nothing round: without a side they begin where the phone does. */
export const FIELD_START = Platform.select<string>({ web: TEXT_START }) as TextAlign;

/** For a text whose author means that side of the screen, whichever way the client is read. */
export const toTextSide = (side: 'left' | 'right'): TextAlign =>
  (side === 'right') === Locales.isRightToLeft() ? TEXT_START : TEXT_END;
