import {Image, Platform, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import aboutIcon from '@/Assets/Images/sidebar-menu-icon/aboutUsIcon.png';
import lockIcon from '@/Assets/Images/sidebar-menu-icon/lockIcon.png';
import logoutIcon from '@/Assets/Images/sidebar-menu-icon/logoutIcon.png';
import qrCodeIcon from '@/Assets/Images/sidebar-menu-icon/QRCodeIcon.png';
import rateIcon from '@/Assets/Images/sidebar-menu-icon/rateUsIcon.png';
import refreshIcon from '@/Assets/Images/sidebar-menu-icon/refreshIcon.png';
import socialIcon from '@/Assets/Images/sidebar-menu-icon/socialIcon.png';
import supportIcon from '@/Assets/Images/sidebar-menu-icon/supportIcon.png';
import {UserPhoto} from '@/components/lists/UserPhoto';
import {useUserType} from '@/components/text/userType';
import {buildSettings} from '@/settings';
import {useEmployee, useStudent} from '@/Store/people';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {openStorePage} from '../header/openStorePage';
import {SidebarMenuItem} from '../header/SidebarMenuItem';
import {ExpandableMenuItem} from './ExpandableMenuItem';
import {SocialLinks} from './SocialLinks';
import {SwitchUser} from './SwitchUser';

type Props = {
  onPressProfile: () => void;
  onPressRefresh: () => void;
  onPressChangePassword: () => void;
  onPressParentDesk: () => void;
  onPressQRCode: () => void;
  onPressAbout: () => void;
  onPressAddUser: () => void;
  onPressLogOut: () => void;
};

const rateUs = () =>
  openStorePage(
    Platform.OS === 'ios' ? buildSettings.appStorePageUrl : buildSettings.playStorePageUrl,
    'Review Under Process',
  );

/** Who is signed in, the other accounts on this phone, and what belongs to account and school. */
export const SideMenu = (actions: Props) => {
  const student = useStudent();
  const employee = useEmployee();
  const isEmployee = useUserType();
  const number = isEmployee ? employee.employeeId : student.enrollmentno;
  return (
    <View style={styles.menu}>
      <Pressable
        accessibilityRole="button"
        onPress={actions.onPressProfile}
        style={({pressed}) => [styles.profile, pressed && styles.pressed]}
      >
        <UserPhoto
          photo={isEmployee ? employee.image_path : student.studentimage}
          size={64}
          radius={14}
        />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {isEmployee ? employee.name : student.studentname}
          </Text>
          {number ? (
            <Text numberOfLines={1} style={styles.number}>
              {isEmployee ? 'Emp code.' : 'Admission No.'} {number}
            </Text>
          ) : null}
        </View>
      </Pressable>
      {!isEmployee && <SwitchUser onPressAddUser={actions.onPressAddUser} />}
      <ScrollView style={styles.list} showsVerticalScrollIndicator={false}>
        <SidebarMenuItem
          isOnDark
          menuName="Refresh"
          menuIconSource={refreshIcon}
          onPress={actions.onPressRefresh}
        />
        <SidebarMenuItem
          isOnDark
          menuName="Change Password"
          menuIconSource={lockIcon}
          onPress={actions.onPressChangePassword}
        />
        <ExpandableMenuItem menuName="Social Connect" menuIconSource={socialIcon}>
          <SocialLinks />
        </ExpandableMenuItem>
        {buildSettings.isPoweredBy && (
          <SidebarMenuItem
            isOnDark
            menuName="Parent Desk"
            menuIconSource={supportIcon}
            onPress={actions.onPressParentDesk}
          />
        )}
        <SidebarMenuItem
          isOnDark
          menuName="QR Code"
          menuIconSource={qrCodeIcon}
          onPress={actions.onPressQRCode}
        />
        <SidebarMenuItem isOnDark menuName="Rate Us" menuIconSource={rateIcon} onPress={rateUs} />
        <SidebarMenuItem
          isOnDark
          menuName="About Us"
          menuIconSource={aboutIcon}
          onPress={actions.onPressAbout}
        />
      </ScrollView>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Logout"
        onPress={actions.onPressLogOut}
        style={({pressed}) => [styles.logout, pressed && styles.pressed]}
      >
        <Image source={logoutIcon} style={styles.logoutIcon} />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  menu: {flex: 1, paddingTop: 28, paddingBottom: 24, paddingLeft: 20, paddingRight: 122},
  profile: {gap: 10},
  pressed: {opacity: 0.6},
  texts: {gap: 2},
  name: {...texts.title, color: Colors.white},
  number: {...texts.fact, opacity: 0.8, color: Colors.white},
  list: {flex: 1, marginVertical: 12},
  logout: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    backgroundColor: 'rgb(235, 113, 109)',
  },
  logoutIcon: {width: 24, height: 24},
});
