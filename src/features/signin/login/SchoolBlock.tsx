import {Image, StyleSheet, Text, View} from 'react-native';

import {overHttps} from '@/lib/requestAddress';
import {useAppSelector} from '@/Store/hooks';
import {texts} from '@/styling/texts';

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
        source={{uri: overHttps(school.schoollogoimageuniversalurl)}}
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
  name: {...texts.name, textAlign: 'center', textTransform: 'uppercase'},
  address: {...texts.detail, textAlign: 'center'},
});
