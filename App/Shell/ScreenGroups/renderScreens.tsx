import type { ComponentType } from 'react';

import type { RouteInputs, RouteName } from 'App/Navigation/RouteInputs';

import type { StackOf } from '../createStackNavigator';
import type { ScreenGroup } from './screenGroup';

type RegisteredScreen = StackOf<RouteInputs>['Screen'];

/** Registers a group's screens with a stack, in the group's order. */
export const renderScreens = (
  Route: RegisteredScreen,
  group: ScreenGroup,
  hasSwipeBack: (routeName: string) => boolean,
) =>
  Object.entries(group).map(([name, getComponent]) => (
    <Route
      key={name}
      name={name as RouteName}
      // The group's type has checked that each screen fits its route.
      getComponent={getComponent as () => ComponentType}
      initialParams={{}}
      options={{ gestureEnabled: hasSwipeBack(name) }}
    />
  ));
