import {Image, ImageBackground, ScrollView, StyleSheet, View} from 'react-native';

import landscape from '@/Assets/Images/bottomImageBox.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {useUserType} from '@/components/text/userType';
import {returnTo} from '@/navigation/container';
import {useEmployee, useStudent} from '@/Store/people';
import {useCurrentTheme} from '@/styling/theme';
import {Colors} from '@/styling/variables';

import {employeeFacts, studentFacts} from './profileFacts';
import {ProfileHeaderCard} from './ProfileHeaderCard';
import {ProfileTabs} from './ProfileTabs';

/** The way back always leads to the dashboard. */
const navigation = {goBack: () => returnTo('Dashboard')};

export default function Profile() {
  const {Images} = useCurrentTheme();
  const student = useStudent();
  const employee = useEmployee();
  const isEmployee = useUserType();
  const profile = isEmployee ? employeeFacts(employee) : studentFacts(student);
  return (
    <View style={styles.page}>
      <ImageBackground
        source={Images.dbHeaderBg1}
        resizeMode="cover"
        imageStyle={styles.background}
        style={styles.header}
      >
        <ActionHeader heading="Profile" navigation={navigation} style={styles.bar} />
      </ImageBackground>
      <ScrollView contentContainerStyle={styles.content}>
        <ProfileHeaderCard profile={profile} />
        <ProfileTabs tabs={profile.tabs} />
        <Image source={landscape} resizeMode="cover" style={styles.landscape} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  // a browser would take the picture's own size
  background: {width: '100%', height: '100%'},
  header: {
    overflow: 'hidden',
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: Colors.themeNavyBlue,
  },
  bar: {backgroundColor: 'transparent'},
  content: {flexGrow: 1},
  landscape: {width: '100%', height: 120, marginTop: 'auto'},
});
