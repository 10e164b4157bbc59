import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Screen, StackName } from 'App/Navigation/Screens';

const RootStack = createNativeStackNavigator();
const OnBoarding = createNativeStackNavigator();

const PreLoginPlaceholder = () => <Text>The sign-in is not there yet.</Text>;

const OnBoardingStack = () => (
  <OnBoarding.Navigator screenOptions={{ headerShown: false }}>
    <OnBoarding.Screen name={Screen.PRE_LOGIN} component={PreLoginPlaceholder} />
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
