import {
  createNavigatorFactory,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import type {
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
  NativeStackTypeBag,
} from '@react-navigation/native-stack';
import type { ComponentType, PropsWithChildren } from 'react';

import type { RouteInputs } from 'App/Navigation/RouteInputs';

import { ScreenBoundary } from './ScreenBoundary';
import { StackView } from './StackView';

type CreateRouter = (options: StackRouterOptions) => ReturnType<typeof StackRouter>;

export type FrameProps = PropsWithChildren<{ screenKey: string | undefined }>;

const NoFrame = ({ children }: FrameProps) => children;

/** A stack's screens by the rules of a router; `createRouter` is called once. What `Frame` draws lies over all of them. */
export const useStack = (
  createRouter: CreateRouter,
  props: NativeStackNavigatorProps,
  Frame: ComponentType<FrameProps> = NoFrame,
) => {
  const { state, describe, descriptors, navigation, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(createRouter, { screenLayout: ScreenBoundary, ...props });
  return render(
    <Frame screenKey={state.routes[state.index]?.key}>
      <StackView state={state} describe={describe} descriptors={descriptors} navigation={navigation} />
    </Frame>,
  );
};

const StackNavigator = (props: NativeStackNavigatorProps) => useStack(StackRouter, props);

export type StackOf<Inputs extends ParamListBase> = TypedNavigator<NativeStackTypeBag<Inputs>>;

/** A plain stack. */
export const createStackNavigator = <Inputs extends ParamListBase = ParamListBase>(): StackOf<Inputs> =>
  createNavigatorFactory(StackNavigator)();

/** The stack of the screens before the sign-in. */
export const createOnBoardingStackNavigator = () => createStackNavigator<RouteInputs>();
