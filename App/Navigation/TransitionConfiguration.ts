import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { MODAL_TRANSITION } from './ScreenTransitions';

interface TransitionRoute {
  params?: object | undefined;
}

/**
 * How a route comes into view: up from the bottom when its inputs say so, else in from the side. It is no `presentation`
 * of iOS, which would make a sheet of every screen that opens above it.
 */
export const TransitionConfiguration = ({ route }: { route: TransitionRoute }): NativeStackNavigationOptions => {
  const { transition, animationEnabled } = (route.params ?? {}) as { transition?: unknown; animationEnabled?: unknown };
  return {
    ...(transition === MODAL_TRANSITION && { animation: 'slide_from_bottom' }),
    ...(animationEnabled === false && WithoutAnimationTransitionConfiguration),
  };
};

export const WithoutAnimationTransitionConfiguration: NativeStackNavigationOptions = { animation: 'none' };
