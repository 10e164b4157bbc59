import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ScreenMetrics } from 'App/Theme/Metrics';

/** Height of the toolbar with the system's bar above it. */
export const useNavbarHeight = (): number => ScreenMetrics.NAVIGATION_BAR_HEIGHT + useSafeAreaInsets().top;
