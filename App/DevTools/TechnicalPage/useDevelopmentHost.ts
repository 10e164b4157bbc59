import { useState } from 'react';

import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { USE_FIREBASE_DEV } from 'App/Utils/Constants/storageKeys';

export interface DevelopmentHost {
  isOn: boolean;
  toggle: () => void;
}

/** The stored flag that sends the page's requests to the service's development host; each request reads it afresh. */
export const useDevelopmentHost = (): DevelopmentHost => {
  const [isOn, setIsOn] = useState(() => Boolean(KeyValueStorage.getItem(USE_FIREBASE_DEV)));
  const toggle = () => {
    if (isOn) KeyValueStorage.removeItem(USE_FIREBASE_DEV);
    else KeyValueStorage.setItem(USE_FIREBASE_DEV, 'true');
    setIsOn(!isOn);
  };
  return { isOn, toggle };
};
