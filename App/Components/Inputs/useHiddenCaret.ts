import { useState } from 'react';

import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { BRANDS_NEEDING_WORKAROUND } from 'App/Utils/Constants/platform';

const LAST_SOUND_API_LEVEL = 28;

const needsXiaomiWorkaround = () =>
  BRANDS_NEEDING_WORKAROUND.includes(DeviceInfo.brand?.toLowerCase() ?? '') &&
  (DeviceInfo.apiLevel ?? 0) > LAST_SOUND_API_LEVEL;

/** For a text control that takes the focus by itself: some phones fail on the caret of one that has never had it. */
export const useHiddenCaret = () => {
  const [caretHidden, setCaretHidden] = useState(needsXiaomiWorkaround);
  return { caretHidden, onFocus: () => setCaretHidden(false) };
};
