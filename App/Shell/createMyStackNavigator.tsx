import { createNavigatorFactory } from '@react-navigation/native';
import type { NativeStackNavigatorProps } from '@react-navigation/native-stack';

import type { RouteInputs } from 'App/Navigation/RouteInputs';
import { DrawerProvider } from 'App/Pages/Drawer/DrawerProvider';
import { getHomePage } from 'App/Store/getHomePage';
import { useAppStore } from 'App/Store/hooks';

import { type StackOf, useStack } from './createStackNavigator';
import { createMyStackRouter } from './myStackRouter';

const MyStackNavigator = (props: NativeStackNavigatorProps) => {
  const store = useAppStore();
  return useStack(
    createMyStackRouter(() => getHomePage(store.getState())),
    props,
    DrawerProvider,
  );
};

/** The stack of the signed-in learner, which opens on the home page. */
export const createMyStackNavigator = (): StackOf<RouteInputs> => createNavigatorFactory(MyStackNavigator)();
