import {Image, ScrollView, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import defaultPicture from '@/Assets/Images/CommonIcon/no_syllabus_found.png';
import {texts} from '@/styling/texts';

export type NoDataProps = {message: string; icon?: ImageSourcePropType; longMsg?: string};

/** The same on a page that scrolls by itself. */
export const NoDataTexts = ({
  message,
  icon = defaultPicture,
  longMsg = 'What are you looking for that has not added yet, So Check back soon.',
}: NoDataProps) => (
  <View style={styles.page}>
    <Image source={icon} resizeMode="contain" style={styles.picture} />
    <Text accessibilityRole="header" style={styles.message}>
      {message}
    </Text>
    <Text style={styles.long}>{longMsg}</Text>
  </View>
);

/** The empty state of the staff lists, with texts of its own for a list that only names its message. */
export const NoDataFound = (props: NoDataProps) => (
  <ScrollView contentContainerStyle={styles.whole}>
    <NoDataTexts {...props} />
  </ScrollView>
);

const styles = StyleSheet.create({
  whole: {flexGrow: 1},
  page: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', marginHorizontal: 50},
  picture: {width: 200, height: 200},
  message: {...texts.heading, marginTop: 25, textAlign: 'center'},
  long: {...texts.body, marginTop: 11, textAlign: 'center'},
});
