import { NavigationBar } from 'expo-navigation-bar';
import { Platform, StatusBar } from 'react-native';

import type { SystemBars as Contract } from './types';

export const SystemBars: Contract = {
  setStatusBar: (icons) => StatusBar.setBarStyle(`${icons}-content`, true),
  setStatusBarHidden: (isHidden) => StatusBar.setHidden(isHidden, 'fade'),
  setNavigationBar(icons) {
    if (Platform.OS === 'android') NavigationBar.setStyle(icons);
  },
  setNavigationBarHidden(isHidden) {
    if (Platform.OS === 'android') NavigationBar.setHidden(isHidden);
  },
};
