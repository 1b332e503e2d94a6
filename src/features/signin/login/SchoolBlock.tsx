import {Image, StyleSheet, Text, View} from 'react-native';

import {useAppSelector} from '@/Store/hooks';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

/** The chosen school, so that everybody sees where they are about to sign in. */
export const SchoolBlock = () => {
  const school = useAppSelector(state => state.school.selectedSchool);
  if (!school) {
    return null;
  }
  return (
    <View style={styles.block}>
      <Image
        accessible={false}
        source={{uri: school.schoollogoimageuniversalurl}}
        resizeMode="contain"
        style={styles.logo}
      />
      <Text style={styles.name}>{school.school_detail?.school_name}</Text>
      <Text style={styles.address}>{school.school_detail?.address}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  block: {alignItems: 'center', gap: 4, paddingTop: 20, paddingHorizontal: 15},
  logo: {width: 72, height: 72, marginBottom: 6},
  name: {
    fontFamily: FontFamily.pfBold,
    fontSize: FontSize.xRegular,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: Colors.text,
  },
  address: {
    fontFamily: FontFamily.sfRegular,
    fontSize: FontSize.regular,
    textAlign: 'center',
    color: Colors.text,
    opacity: 0.7,
  },
});
