import { Platform, type TextStyle } from 'react-native';

/** Where a line breaks, its last blank goes: browsers would underline it in a link. Several blanks become one. */
export const ENDS_WITHOUT_BLANK = Platform.select<object>({ web: { whiteSpace: 'pre-line' } }) as TextStyle | undefined;
