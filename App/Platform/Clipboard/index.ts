import { getStringAsync, setStringAsync } from 'expo-clipboard';

import type { Clipboard as Contract } from './types';

export const Clipboard: Contract = {
  getText: () => getStringAsync(),
  async setText(text) {
    await setStringAsync(text);
  },
};
