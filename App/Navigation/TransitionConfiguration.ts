import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { MODAL_TRANSITION } from './ScreenTransitions';

interface TransitionRoute {
  params?: object | undefined;
}

/** How a route comes into view: as a modal when its inputs say so, else pushed in from the side. */
export const TransitionConfiguration = ({ route }: { route: TransitionRoute }): NativeStackNavigationOptions => {
  const { transition, animationEnabled } = (route.params ?? {}) as { transition?: unknown; animationEnabled?: unknown };
  return {
    ...(transition === MODAL_TRANSITION && { presentation: 'fullScreenModal', animation: 'slide_from_bottom' }),
    ...(animationEnabled === false && WithoutAnimationTransitionConfiguration),
  };
};

export const WithoutAnimationTransitionConfiguration: NativeStackNavigationOptions = { animation: 'none' };
