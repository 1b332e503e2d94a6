import {createNativeStackNavigator} from '@react-navigation/native-stack';

import {signInRoutes} from './routes';
import {screenOf} from './screens';

const Stack = createNativeStackNavigator();

export const SignInStack = () => (
  <Stack.Navigator
    screenOptions={{headerShown: false, animation: 'none', fullScreenGestureEnabled: false}}
  >
    {Object.entries(signInRoutes).map(([name, load]) => (
      <Stack.Screen key={name} name={name} component={screenOf(load)} />
    ))}
  </Stack.Navigator>
);
