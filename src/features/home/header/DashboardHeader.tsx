import {useState} from 'react';
import {ImageBackground, Pressable, StyleSheet, Text, View} from 'react-native';

import searchIcon from '@/Assets/Images/DashboardIcon/Search.png';
import backIcon from '@/Assets/Images/back-white.png';
import menuIcon from '@/Assets/Images/menu-icon.png';
import bellIcon from '@/Assets/Images/notification-bell-icon.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {UserPhoto} from '@/components/lists/UserPhoto';
import {usePagesBeneath} from '@/components/states/usePagesBeneath';
import {isUnsent} from '@/navigation/heldPages';
import type {AppNavigation} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {useCurrentTheme} from '@/styling/theme';
import {Colors, FontFamily} from '@/styling/variables';

import {badgeText} from './badge';
import {MenuSheet, type MenuActions} from './MenuSheet';
import {StudentLine} from './StudentLine';

type Props = MenuActions & {navigation: AppNavigation};

/** Who is signed in, and the ways to the account menu, the feature search and the notifications. */
export const DashboardHeader = ({navigation, ...actions}: Props) => {
  const {Images} = useCurrentTheme();
  const student = useStudent();
  const badge = useAppSelector(state => badgeText(state.notification.notifications.length));
  const [isMenuOpen, setIsMenuOpen] = useState<boolean>();
  const isOverForm = usePagesBeneath()().some(isUnsent);
  const openProfile = () => navigation.navigate('EditUserProfile');
  return (
    <ImageBackground
      source={Images.dbHeaderBg1}
      resizeMode="cover"
      imageStyle={styles.background}
      style={styles.header}
    >
      <View style={styles.bar}>
        {isOverForm && <PictureButton name="Back" source={backIcon} onPress={navigation.goBack} />}
        <PictureButton name="Menu" source={menuIcon} onPress={() => setIsMenuOpen(true)} />
        <View style={styles.space} />
        <PictureButton
          name="Search"
          source={searchIcon}
          onPress={() => navigation.navigate('DashBoardSearch')}
        />
        <View>
          <PictureButton
            name="Notifications"
            source={bellIcon}
            onPress={() => navigation.navigate('NotificationScreen')}
          />
          {badge && (
            <View style={styles.badge}>
              <Text allowFontScaling={false} style={styles.count}>
                {badge}
              </Text>
            </View>
          )}
        </View>
      </View>
      <StudentLine student={student} greeting="Hello, ">
        <Pressable accessibilityRole="button" accessibilityLabel="My profile" onPress={openProfile}>
          <UserPhoto photo={student.studentimage} size={45} />
        </Pressable>
      </StudentLine>
      {isMenuOpen !== undefined && (
        <MenuSheet
          {...actions}
          isOpen={isMenuOpen}
          onClose={() => setIsMenuOpen(false)}
          onPressProfile={openProfile}
        />
      )}
    </ImageBackground>
  );
};

const styles = StyleSheet.create({
  // a browser would take the picture's own size
  background: {width: '100%', height: '100%'},
  header: {
    paddingTop: 14,
    paddingBottom: 40,
    paddingHorizontal: 20,
    gap: 14,
    backgroundColor: Colors.themeNavyBlue,
  },
  bar: {flexDirection: 'row', alignItems: 'center', gap: 24},
  space: {flex: 1},
  badge: {
    position: 'absolute',
    top: -7,
    left: 12,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#E02020',
    pointerEvents: 'none',
  },
  count: {fontFamily: FontFamily.pfBold, fontSize: 10, lineHeight: 13, color: Colors.white},
});
