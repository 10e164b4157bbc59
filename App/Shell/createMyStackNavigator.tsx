import { createNavigatorFactory } from '@react-navigation/native';
import type { NativeStackNavigatorProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import type { RouteInputs } from 'App/Navigation/RouteInputs';
import { SideSheetProvider } from 'App/Pages/SideSheet/SideSheetProvider';
import { DrawerProvider } from 'App/Screens/PostLogin/Pages/Drawer/DrawerProvider';
import { getHomePage } from 'App/Store/getHomePage';
import { useAppStore } from 'App/Store/hooks';

import { type FrameProps, type StackOf, useStack } from './createStackNavigator';
import { createMyStackRouter } from './myStackRouter';

/** The drawer lies above an open side sheet, both above all screens. */
const Overlays = ({ screenKey, children }: FrameProps) => {
  const { closeActionSheet } = useActionSheetContext();
  // oxlint-disable-next-line react/exhaustive-effect-dependencies -- like the side sheet, it belongs to the screen that opened it
  useEffect(() => closeActionSheet, [closeActionSheet, screenKey]);
  return (
    <DrawerProvider>
      <SideSheetProvider screenKey={screenKey}>{children}</SideSheetProvider>
    </DrawerProvider>
  );
};

const MyStackNavigator = (props: NativeStackNavigatorProps) => {
  const store = useAppStore();
  return useStack(
    createMyStackRouter(() => getHomePage(store.getState())),
    props,
    Overlays,
  );
};

/** The stack of the signed-in learner, which opens on the home page. */
export const createMyStackNavigator = (): StackOf<RouteInputs> => createNavigatorFactory(MyStackNavigator)();
