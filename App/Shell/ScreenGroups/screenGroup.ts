import type { ComponentType } from 'react';

import type { RouteName, ScreenProps } from 'App/Navigation/RouteInputs';

/** The screen of each route. A function, so that a screen's code runs when the screen first opens. */
export type ScreenGroup = {
  readonly [Name in RouteName]?: () => ComponentType<ScreenProps<Name>> | ComponentType;
};

/** Checks that each screen takes what its route gives. */
export const screenGroup = <Group extends ScreenGroup>(group: Group): Group => group;
