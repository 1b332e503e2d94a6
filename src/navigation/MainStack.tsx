import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {useState} from 'react';

import {store} from '@/Store/store';

import {firstTapCounts} from './firstTapCounts';
import {mainRoutes} from './routes';
import {screenOf} from './screens';
import {usePaymentReports} from './usePaymentReports';

const Stack = createNativeStackNavigator();

const routes = Object.entries(mainRoutes);

/** Opens at the dashboard, or at the password form when the session asks for a new password. */
export const MainStack = () => {
  const [first] = useState(() =>
    store.getState().auth.navigateToChangePassword ? 'ChangePassword' : 'Dashboard',
  );
  usePaymentReports();
  return (
    <Stack.Navigator
      initialRouteName={first}
      UNSTABLE_router={firstTapCounts}
      screenOptions={{
        headerShown: false,
        animation: 'none',
        gestureEnabled: true,
        fullScreenGestureEnabled: false, // newer iPhones would leave a page by a swipe anywhere
      }}
    >
      {routes.map(([name, load]) => (
        <Stack.Screen key={name} name={name} component={screenOf(load)} />
      ))}
    </Stack.Navigator>
  );
};
