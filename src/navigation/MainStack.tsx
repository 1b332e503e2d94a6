import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {useState} from 'react';

import {store} from '@/Store/store';

import {mainRoutes} from './routes';
import {screenOf} from './screens';

const Stack = createNativeStackNavigator();

/** Opens at the dashboard, or at the password form when the session asks for a new password. */
const orderedRoutes = (passwordFirst: boolean) => {
  const {Dashboard, ChangePassword, Menu, ...others} = mainRoutes;
  return Object.entries(
    passwordFirst
      ? {ChangePassword, Dashboard, ...others}
      : {Dashboard, ChangePassword, Menu, ...others},
  );
};

export const MainStack = () => {
  const [routes] = useState(() => orderedRoutes(store.getState().auth.navigateToChangePassword));
  return (
    <Stack.Navigator screenOptions={{headerShown: false, animation: 'none', gestureEnabled: true}}>
      {routes.map(([name, load]) => (
        <Stack.Screen key={name} name={name} component={screenOf(load)} />
      ))}
    </Stack.Navigator>
  );
};
