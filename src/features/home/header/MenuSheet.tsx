import {useState} from 'react';
import {
  Image,
  ImageBackground,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import aboutIcon from '@/Assets/Images/DashboardIcon/SidebarIcon/AboutUs.png';
import addUserIcon from '@/Assets/Images/DashboardIcon/SidebarIcon/addUserIcon.png';
import passwordIcon from '@/Assets/Images/DashboardIcon/SidebarIcon/ChangePassword.png';
import forwardIcon from '@/Assets/Images/DashboardIcon/SidebarIcon/forWordIcon.png';
import logoutIcon from '@/Assets/Images/DashboardIcon/SidebarIcon/logOut.png';
import contactsIcon from '@/Assets/Images/DashboardIcon/SidebarIcon/ParentDesk.png';
import ownPicture from '@/Assets/Images/DashboardIcon/SidebarIcon/Profile.png';
import rateIcon from '@/Assets/Images/DashboardIcon/SidebarIcon/rateUs.png';
import refreshIcon from '@/Assets/Images/DashboardIcon/SidebarIcon/Refresh.png';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {UserPhoto} from '@/components/lists/UserPhoto';
import {buildSettings} from '@/settings';
import {useAppSelector} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {identityOf} from '@/Store/linkedProfile';
import {useCurrentTheme} from '@/styling/theme';
import {texts} from '@/styling/texts';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

import {AccountModals, type AccountModal} from '../modals/AccountModals';
import {openStorePage} from './openStorePage';
import {SidebarMenuItem} from './SidebarMenuItem';
import {SlideUp} from './SlideUp';
import {StudentLine} from './StudentLine';

export type MenuActions = {
  onPressAddUser: () => void;
  onScrollRefresh: () => void;
  onPressChangePassword: () => void;
  onPressSchoolSupport: () => void;
  onPressAbout: () => void;
};

type Props = MenuActions & {isOpen: boolean; onClose: () => void; onPressProfile: () => void};

const rateUs = () =>
  openStorePage(
    Platform.OS === 'ios' ? '' : buildSettings.playStorePageUrl,
    'Review under process',
  );

/** The dashboard's menu: the students saved on this phone and what belongs to the account. */
export const MenuSheet = ({isOpen, onClose, ...actions}: Props) => {
  const {Images} = useCurrentTheme();
  const {bottom} = useSafeAreaInsets();
  const student = useStudent();
  const profiles = useAppSelector(state => state.dashboard.userList);
  const [openModal, setOpenModal] = useState<AccountModal>();
  const closing = (action: () => void) => () => {
    onClose();
    action();
  };
  const manageUsers = closing(actions.onPressAddUser);
  const rows = [
    {
      menuName: 'Refresh',
      menuIconSource: refreshIcon,
      onPress: closing(actions.onScrollRefresh),
    },
    {
      menuName: 'Change Password',
      menuIconSource: passwordIcon,
      onPress: closing(actions.onPressChangePassword),
    },
    {
      menuName: 'School Contacts',
      menuIconSource: contactsIcon,
      onPress: closing(actions.onPressSchoolSupport),
    },
    {menuName: 'About', menuIconSource: aboutIcon, onPress: closing(actions.onPressAbout)},
    {menuName: 'Rate Us', menuIconSource: rateIcon, onPress: rateUs},
    {menuName: 'Logout', menuIconSource: logoutIcon, onPress: () => setOpenModal('logout')},
  ];
  return (
    <SlideUp isOpen={isOpen} onClose={onClose} label="Menu">
      <View style={styles.sheet}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close menu"
          hitSlop={10}
          onPress={onClose}
          style={styles.handle}
        >
          <View style={styles.bar} />
        </Pressable>
        <Text accessibilityRole="header" style={styles.heading}>
          SWITCH USER
        </Text>
        <View style={styles.users}>
          <View style={styles.pictures}>
            {profiles.map(profile => (
              <Pressable
                key={identityOf(profile)}
                accessibilityRole="button"
                accessibilityLabel={
                  profile.isActiveUser ? `${profile.studentname}, in use` : profile.studentname
                }
                onPress={manageUsers}
                style={[styles.ring, profile.isActiveUser && styles.activeRing]}
              >
                <UserPhoto photo={profile.studentimage} size={50} />
              </Pressable>
            ))}
          </View>
          <Pressable accessibilityRole="button" onPress={manageUsers} style={styles.manage}>
            <Image source={addUserIcon} style={styles.manageIcon} />
            <Text style={styles.manageText}>Manage User</Text>
          </Pressable>
        </View>
        <ScrollView style={styles.list}>
          {rows.map((row, index) => (
            <View key={row.menuName} style={index > 0 && styles.line}>
              <SidebarMenuItem {...row} />
            </View>
          ))}
        </ScrollView>
        <ImageBackground
          source={Images.dbHeaderBg1}
          resizeMode="cover"
          imageStyle={styles.background}
          style={[styles.student, {paddingBottom: 14 + bottom}]}
        >
          <StudentLine student={student}>
            {student.studentimage ? (
              <ProfileImageView
                image_url={student.studentimage}
                imageWidth={45}
                imageHeight={45}
                borderRadius={23}
              />
            ) : (
              <Image source={ownPicture} style={styles.picture} />
            )}
          </StudentLine>
          <Pressable
            accessibilityRole="button"
            onPress={closing(actions.onPressProfile)}
            style={styles.profile}
          >
            <Text style={styles.profileText}>Profile</Text>
            <Image source={forwardIcon} style={styles.forward} />
          </Pressable>
        </ImageBackground>
      </View>
      <AccountModals open={openModal} onClose={() => setOpenModal(undefined)} />
    </SlideUp>
  );
};

const ring = 56;

const styles = StyleSheet.create({
  // a browser would take the picture's own size
  background: {width: '100%', height: '100%'},
  sheet: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 26,
    borderTopRightRadius: 26,
    backgroundColor: Colors.white,
  },
  handle: {alignSelf: 'center', paddingVertical: 12, paddingHorizontal: 30},
  bar: {width: 50, height: 5, borderRadius: 3, backgroundColor: '#CBD5E1'},
  heading: {...texts.value, paddingHorizontal: 24, letterSpacing: 0.6},
  users: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingHorizontal: 24,
    paddingVertical: 12,
  },
  pictures: {flexDirection: 'row', paddingRight: 14},
  ring: {
    width: ring,
    height: ring,
    marginRight: -14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ring / 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.text,
    backgroundColor: Colors.white,
  },
  activeRing: {borderWidth: 2, borderColor: Colors.primaryLight, zIndex: 1},
  manage: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 44,
    marginLeft: 'auto',
  },
  manageIcon: {width: 24, height: 24},
  manageText: {
    fontFamily: FontFamily.pfSemiBold,
    fontSize: FontSize.small,
    color: Colors.secondary,
  },
  list: {flexGrow: 0, flexShrink: 1, paddingHorizontal: 24},
  line: {borderTopWidth: 1, borderTopColor: Colors.line},
  student: {
    backgroundColor: Colors.themeNavyBlue,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 6,
    paddingTop: 14,
    paddingHorizontal: 24,
  },
  picture: {width: 45, height: 45, borderRadius: 23},
  profile: {flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44},
  profileText: {...texts.value, color: Colors.white},
  forward: {width: 16, height: 16},
});
