/*
 * Draws the menu across the full width and, on a strip at its right, the left edge of a live
 * dashboard that can be seen but not touched. A tap in the menu either goes to a route, opens one
 * of the account modals or reloads the data behind a loading modal. The same component serves in
 * an open drawer and as a page of its own, and the drawer status decides how it is left. The strip
 * is covered by one invisible button, so a tap there closes the menu and never reaches the
 * dashboard.
 */
import {useDrawerStatus} from '@react-navigation/drawer';
import {DrawerActions} from '@react-navigation/native';
import {useState} from 'react';
import {ImageBackground, Pressable, StyleSheet, View} from 'react-native';

import {LoadingModal} from '@/components/states/LoadingModal';
import {useIsInFront} from '@/components/states/useIsInFront';
import {failureText} from '@/lib/failureText';
import {openRoute} from '@/navigation/container';
import type {AppNavigation, PlainRoute} from '@/navigation/params';
import {mainRoutes} from '@/navigation/routes';
import {screenOf} from '@/navigation/screens';
import {showToast} from '@/platform/toast';
import {veilColours} from '@/styling/colours';
import {screenWidth} from '@/styling/responsive';
import {useCurrentTheme} from '@/styling/theme';
import {Colors} from '@/styling/variables';

import {refreshAll} from '../dashboard/dashboardLoads';
import {AccountModals, type AccountModal} from '../modals/AccountModals';
import {SideMenu} from './SideMenu';

/**
 * Taken once outside the component, so its type can't change between renders, which would make
 * React mount the whole dashboard afresh.
 */
const Dashboard = screenOf(mainRoutes.Dashboard);

/** The full-width menu, with the edge of the dashboard at its right. It stands in the drawer and as a page. */
export default function Sidebar({navigation}: {navigation: AppNavigation}) {
  const {Images} = useCurrentTheme();
  const isDrawerOpen = useDrawerStatus() === 'open';
  const isInFront = useIsInFront();
  const [openModal, setOpenModal] = useState<AccountModal>();
  const [isRefreshing, setIsRefreshing] = useState(false);

  // An open drawer is closed by its action; as a page there is no open drawer, and going back
  // leaves the menu.
  const close = () =>
    isDrawerOpen ? navigation.dispatch(DrawerActions.closeDrawer()) : navigation.goBack();
  // Returns the handler instead of running it, so it can be called while rendering. An open drawer
  // closes before the route opens; as a page, the menu isn't closed first.
  const opening = (route: PlainRoute) => () => {
    if (isDrawerOpen) {
      close();
    }
    openRoute(route);
  };

  // A failure comes back as a value here, not as an exception. Where failureText has no words for
  // it, no toast appears.
  const refresh = async () => {
    setIsRefreshing(true);
    const {failure} = await refreshAll();
    setIsRefreshing(false);
    const text = failure ? failureText(failure) : undefined;
    if (text) {
      showToast({text, kind: 'danger'});
    }
  };

  return (
    <ImageBackground
      source={Images.sidebarBg}
      resizeMode="cover"
      imageStyle={styles.background}
      style={styles.page}
    >
      <SideMenu
        onPressProfile={opening('Profile')}
        onPressRefresh={() => void refresh()}
        onPressChangePassword={opening('ChangePassword')}
        onPressParentDesk={opening('SupportDesk')}
        onPressQRCode={() => setOpenModal('qrCode')}
        onPressAbout={opening('About')}
        onPressAddUser={opening('UserManagement')}
        onPressLogOut={() => setOpenModal('logout')}
      />
      <View style={styles.shadow} />
      <View style={styles.panel}>
        {isInFront && (
          <View aria-hidden style={styles.dashboard}>
            <Dashboard navigation={navigation} isDrawerOpen />
          </View>
        )}
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close menu"
          onPress={close}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <LoadingModal title="Refresh" isModalVisible={isRefreshing} />
      <AccountModals open={openModal} onClose={() => setOpenModal(undefined)} />
    </ImageBackground>
  );
}

/**
 * Both the strip's width and the shadow's distance from the right edge, so the shadow ends where
 * the strip begins and covers 80 to 110 from the right.
 */
const panel = 80;

/**
 * The dashboard keeps the whole screen's width inside the narrow panel, whose hidden overflow cuts
 * it off. Without that width it would be laid out anew for 80 points.
 */
const styles = StyleSheet.create({
  page: {flex: 1, overflow: 'hidden', backgroundColor: Colors.themeNavyBlue},
  // a browser would take the picture's own size
  background: {width: '100%', height: '100%'},
  shadow: {
    position: 'absolute',
    top: 80,
    bottom: 80,
    right: panel,
    width: 30,
    borderTopLeftRadius: 20,
    borderBottomLeftRadius: 20,
    backgroundColor: veilColours.menu,
  },
  panel: {
    position: 'absolute',
    top: 35,
    bottom: 35,
    right: 0,
    width: panel,
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderBottomLeftRadius: 20,
    backgroundColor: Colors.white,
  },
  dashboard: {width: screenWidth, height: '100%'},
});
