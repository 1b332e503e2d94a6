import {
  Image,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {texts} from '@/styling/texts';
import {Colors, FontSize, MetricsSizes} from '@/styling/variables';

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
}: Message & {btnOnPress?: () => void}) => {
  // On a small phone the button would lie below the edge.
  const size = useWindowDimensions().height < 700 ? 100 : 200;
  return (
    <View style={styles.page}>
      <Image
        source={imgSource}
        resizeMode="contain"
        style={[styles.picture, {width: size, height: size}]}
      />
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
};

const {tiny, regular, large} = MetricsSizes;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: regular,
    backgroundColor: Colors.white,
  },
  picture: {marginBottom: large},
  heading: {...texts.title, marginBottom: tiny, textAlign: 'center'},
  subheading: {
    ...texts.body,
    maxWidth: '70%',
    marginBottom: large,
    textAlign: 'center',
    color: Colors.quietText,
  },
  button: {height: 48},
  buttonText: {fontSize: FontSize.xRegular, textTransform: 'uppercase'},
});
