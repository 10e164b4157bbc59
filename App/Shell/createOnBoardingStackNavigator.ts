import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { RouteInputs } from 'App/Navigation/RouteInputs';

/** The plain stack of the screens before the sign-in. */
export const createOnBoardingStackNavigator = () => createNativeStackNavigator<RouteInputs>();
