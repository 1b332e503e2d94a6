import {
  Image,
  StyleSheet,
  Text,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import {hpx, screenHeight, wpx} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

export type EmptyStateProps = {
  imgSource: ImageSourcePropType;
  heading: string;
  subheading?: string;
  searchNotFoundPageStyle?: StyleProp<ViewStyle>;
};

const EmptyTexts = ({heading, subheading}: EmptyStateProps) => (
  <>
    <Text accessibilityRole="header" style={styles.heading}>
      {heading}
    </Text>
    {subheading ? <Text style={styles.subheading}>{subheading}</Text> : null}
  </>
);

/** The empty state of a list or of a search: as high as a page, and higher where its texts need it. */
export const SearchNotFoundView = (props: EmptyStateProps) => (
  <View style={[styles.page, props.searchNotFoundPageStyle]}>
    <Image source={props.imgSource} resizeMode="contain" style={styles.wide} />
    <View style={styles.texts}>
      <EmptyTexts {...props} />
    </View>
  </View>
);

/** The same without the page: as high as its content. */
export const EmptyStateView = (props: EmptyStateProps) => (
  <View style={[styles.block, props.searchNotFoundPageStyle]}>
    <Image source={props.imgSource} resizeMode="contain" style={styles.square} />
    <EmptyTexts {...props} />
  </View>
);

const styles = StyleSheet.create({
  block: {width: '100%', alignItems: 'center', justifyContent: 'center'},
  page: {
    width: '100%',
    minHeight: screenHeight * 0.75,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  wide: {width: wpx(306), height: hpx(200)},
  square: {width: 200, height: 200},
  texts: {marginVertical: hpx(15)},
  heading: {
    ...texts.heading,
    marginTop: 10,
    marginBottom: 15,
    marginHorizontal: 16,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  subheading: {...texts.body, marginHorizontal: 60, textAlign: 'center', color: Colors.quietText},
});
