/*
 * Wraps the stack of pages in a drawer as its single screen, so the side menu can slide over
 * whichever page is open. The menu's content follows the drawer's status and is drawn only while
 * that is "open".
 */
import {
  createDrawerNavigator,
  useDrawerStatus,
  type DrawerContentComponentProps,
} from '@react-navigation/drawer';

import {MainStack} from './MainStack';
import {mainRoutes} from './routes';
import {screenOf} from './screens';

const Drawer = createDrawerNavigator();
/**
 * Made once, outside of rendering: a new component type at each render would make React mount the
 * menu afresh.
 */
const Sidebar = screenOf(mainRoutes.Sidebar);

/** The side menu costs nothing until the drawer opens. */
const DrawerContent = (props: DrawerContentComponentProps) =>
  useDrawerStatus() === 'open' ? <Sidebar {...props} /> : null;

export default function MainDrawer() {
  return (
    <Drawer.Navigator
      drawerContent={props => <DrawerContent {...props} />}
      screenOptions={{headerShown: false}}
    >
      <Drawer.Screen name="Drawer" component={MainStack} />
    </Drawer.Navigator>
  );
}
