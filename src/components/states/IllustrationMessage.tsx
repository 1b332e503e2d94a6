import {Image, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {Colors, FontFamily, FontSize, MetricsSizes} from '@/styling/variables';

export type Message = {
  imgSource: ImageSourcePropType;
  heading: string;
  subheading: string;
  buttonTitle: string;
};

/** A full page that says what happened and offers one way on. */
export const IllustrationMessage = ({
  imgSource,
  heading,
  subheading,
  buttonTitle,
  btnOnPress,
}: Message & {btnOnPress?: () => void}) => (
  <View style={styles.page}>
    <Image source={imgSource} resizeMode="contain" style={styles.picture} />
    <Text accessibilityRole="header" style={styles.heading}>
      {heading}
    </Text>
    <Text style={styles.subheading}>{subheading}</Text>
    <PrimaryButton
      buttonTitle={buttonTitle}
      buttonStyle={styles.button}
      buttonTextStyle={styles.buttonText}
      onPress={btnOnPress}
    />
  </View>
);

const {tiny, regular, large} = MetricsSizes;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: regular,
    backgroundColor: Colors.white,
  },
  picture: {width: 200, height: 200, marginBottom: large},
  heading: {
    marginBottom: tiny,
    fontFamily: FontFamily.pfBold,
    fontSize: FontSize.xLarge,
    textAlign: 'center',
    color: Colors.text,
    opacity: 0.7,
  },
  subheading: {
    maxWidth: '70%',
    marginBottom: large,
    fontFamily: FontFamily.sfRegular,
    fontSize: FontSize.xRegular,
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.text,
    opacity: 0.7,
  },
  button: {height: 48},
  buttonText: {fontSize: FontSize.xRegular, textTransform: 'uppercase'},
});
