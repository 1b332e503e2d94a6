import {Image, ScrollView, StyleSheet, Text, type ImageSourcePropType} from 'react-native';

import defaultPicture from '@/Assets/Images/CommonIcon/no_syllabus_found.png';
import {texts} from '@/styling/texts';

type Props = {message: string; icon?: ImageSourcePropType; longMsg?: string};

/** The empty state of the staff lists. */
export const NoDataFound = ({
  message,
  icon = defaultPicture,
  longMsg = 'What are you looking for that has not added yet, So Check back soon.',
}: Props) => (
  <ScrollView contentContainerStyle={styles.page}>
    <Image source={icon} resizeMode="contain" style={styles.picture} />
    <Text accessibilityRole="header" style={styles.message}>
      {message}
    </Text>
    <Text style={styles.long}>{longMsg}</Text>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', marginHorizontal: 50},
  picture: {width: 200, height: 200},
  message: {...texts.heading, marginTop: 25, textAlign: 'center'},
  long: {...texts.body, marginTop: 11, textAlign: 'center'},
});
