import { StackName } from 'App/Navigation/Screens';
import { WithoutAnimationTransitionConfiguration } from 'App/Navigation/TransitionConfiguration';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';

import { createStackNavigator } from './createStackNavigator';
import { LearnerStack } from './LearnerStack';
import { OnBoardingStack } from './OnBoardingStack';

const Root = createStackNavigator();

/** Holds one stack at a time: that of the signed-in learner, or that of everybody else. */
export const RootStack = () => {
  const isUserLoggedIn = useAppSelector(SessionReducerSelectors.isUserLoggedIn);
  return (
    <Root.Navigator
      screenOptions={{ headerShown: false, gestureEnabled: false, ...WithoutAnimationTransitionConfiguration }}
    >
      {isUserLoggedIn ? (
        <Root.Screen name={StackName.PAGE_STACK} component={LearnerStack} />
      ) : (
        <Root.Screen name={StackName.ON_BOARDING_STACK} component={OnBoardingStack} />
      )}
    </Root.Navigator>
  );
};
