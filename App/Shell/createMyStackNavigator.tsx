import {
  createNavigatorFactory,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  type StackRouterOptions,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import {
  type NativeStackNavigationEventMap,
  type NativeStackNavigationOptions,
  type NativeStackNavigatorProps,
  type NativeStackTypeBag,
  NativeStackView,
} from '@react-navigation/native-stack';

import type { RouteInputs } from 'App/Navigation/RouteInputs';
import { useAppStore } from 'App/Store/hooks';

import { getHomePage } from './getHomePage';
import { createMyStackRouter } from './myStackRouter';

const MyStackNavigator = (props: NativeStackNavigatorProps) => {
  const store = useAppStore();
  const { state, describe, descriptors, navigation, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(createMyStackRouter(() => getHomePage(store.getState())), props);
  return render(<NativeStackView state={state} describe={describe} descriptors={descriptors} navigation={navigation} />);
};

/** The stack of the signed-in learner, which opens on the home page. */
export const createMyStackNavigator = (): TypedNavigator<NativeStackTypeBag<RouteInputs>> =>
  createNavigatorFactory(MyStackNavigator)();
