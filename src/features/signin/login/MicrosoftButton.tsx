import {Image, Platform, Pressable, StyleSheet, Text, View} from 'react-native';

import microsoftLogo from '@/Assets/Images/microsoft.png';
import {showDialog} from '@/platform/alert';
import {buildSettings} from '@/settings';
import {useAppSelector} from '@/Store/hooks';
import {shadowColours} from '@/styling/colours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

const signInWithMicrosoft = async () => {
  try {
    // Its SDK is fetched by those who use it.
    const {readMicrosoftProfile} = await import('@/platform/microsoftProfile');
    await readMicrosoftProfile();
  } catch {
    // Cancelled or refused: the user still sees the sign-in form.
    return;
  }
  // No school server takes such a profile yet. What completes the sign-in belongs here.
  showDialog({
    message: 'Your school cannot sign you in with Microsoft yet. Please use your user id.',
  });
};

/** Shown where the build and the school both offer it. */
export const MicrosoftButton = () => {
  const school = useAppSelector(state => state.school.selectedSchool);
  const onThisPhone =
    Platform.OS === 'ios' ? school?.microsoft_enabled_ios : school?.microsoft_enabled_android;
  if (!buildSettings.offersMicrosoftSignIn || !school?.microsoft_enabled || !onThisPhone) {
    return null;
  }
  return (
    <Pressable accessibilityRole="button" onPress={signInWithMicrosoft} style={styles.card}>
      <View style={styles.logo}>
        <Image source={microsoftLogo} style={styles.picture} />
      </View>
      <Text style={styles.label}>Log in With Microsoft</Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    padding: 2,
    borderRadius: 4,
    backgroundColor: 'rgb(67, 133, 244)',
    boxShadow: `0px 2px 6px ${shadowColours.strong}`,
  },
  logo: {padding: 10, borderRadius: 3, backgroundColor: Colors.white},
  picture: {width: 24, height: 24},
  label: {...texts.name, paddingHorizontal: 18, textTransform: 'capitalize', color: Colors.white},
});
