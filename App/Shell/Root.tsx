import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Screen, StackName } from 'App/Navigation/Screens';
import { NotBuiltYetScreen } from 'App/Screens/NotBuiltYetScreen';

const RootStack = createNativeStackNavigator();
const OnBoarding = createNativeStackNavigator();

const OnBoardingStack = () => (
  <OnBoarding.Navigator screenOptions={{ headerShown: false }}>
    <OnBoarding.Screen name={Screen.PRE_LOGIN} component={NotBuiltYetScreen} />
  </OnBoarding.Navigator>
);

export const Root = () => (
  <SafeAreaProvider>
    <NavigationContainer>
      <RootStack.Navigator screenOptions={{ headerShown: false }}>
        <RootStack.Screen name={StackName.ON_BOARDING_STACK} component={OnBoardingStack} />
      </RootStack.Navigator>
    </NavigationContainer>
  </SafeAreaProvider>
);
