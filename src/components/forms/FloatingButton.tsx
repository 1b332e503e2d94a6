import {StyleSheet, type ImageSourcePropType} from 'react-native';

import {shadowColours} from '@/styling/colours';
import {Colors} from '@/styling/variables';

import {PictureButton} from './PictureButton';

type Props = {name: string; source: ImageSourcePropType; onPress: () => void};

/** The round button over the lower right corner of a list; a white picture stands on it. */
export const FloatingButton = (props: Props) => <PictureButton {...props} style={styles.button} />;

/** For the list's content: its last row can be scrolled above the button. */
export const roomForButton = {paddingBottom: 90};

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 16,
    bottom: 20,
    // a button of its own, not a picture among others
    marginTop: 0,
    marginRight: 0,
    marginBottom: 0,
    marginLeft: 0,
    padding: 12,
    borderRadius: 24,
    backgroundColor: Colors.primary,
    boxShadow: `0px 4px 12px ${shadowColours.floating}`,
  },
});
