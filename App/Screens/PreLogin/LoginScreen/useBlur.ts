import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Calls `onBlur` whenever another screen takes this one's place. */
export const useBlur = (onBlur: () => void): void => {
  const navigation = useNavigation();
  const blur = useEffectEvent(onBlur);
  useEffect(() => navigation.addListener('blur', () => blur()), [navigation]);
};
