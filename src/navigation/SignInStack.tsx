/*
 * Turns each entry of `signInRoutes` into a screen whose loader goes through `screenOf`.
 */
import {createNativeStackNavigator} from '@react-navigation/native-stack';

import {firstTapCounts} from './firstTapCounts';
import {signInRoutes} from './routes';
import {screenOf} from './screens';

const Stack = createNativeStackNavigator();

/**
 * No initial route is named, so the table's first entry opens first.
 */
export const SignInStack = () => (
  <Stack.Navigator
    UNSTABLE_router={firstTapCounts}
    screenOptions={{headerShown: false, animation: 'none', fullScreenGestureEnabled: false}}
  >
    {Object.entries(signInRoutes).map(([name, load]) => (
      <Stack.Screen key={name} name={name} component={screenOf(load)} />
    ))}
  </Stack.Navigator>
);
