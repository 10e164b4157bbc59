import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the reader has told the device that motion disturbs them. */
export const useReducedMotion = (): boolean => {
  const [isReduced, setIsReduced] = useState(false);
  useEffect(() => {
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', setIsReduced);
    void AccessibilityInfo.isReduceMotionEnabled().then(setIsReduced);
    return () => subscription.remove();
  }, []);
  return isReduced;
};
