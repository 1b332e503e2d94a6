import {StyleSheet, Text} from 'react-native';

import {texts} from '@/styling/texts';

/** What a part of a notice's or a homework's page is called. */
export const NoticeHeading = ({children}: {children: string}) => (
  <Text accessibilityRole="header" style={styles.heading}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  heading: {...texts.name, marginTop: 22, marginBottom: 10},
});
